/*
 * Builds the elements of a task row in its constructor and hands out the parts that change as
 * readonly fields, which an owner such as TaskListItem copies and fills later. The progress ring
 * and the checkmark share one square on the left, the description stands in the middle, and the
 * reward sits above the claim banner. Given a callback, the row as a whole also becomes a button.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>The look that the task rows of quests and of the daily tasks share: a ring, the task's text, and its reward.</summary>
internal sealed class TaskRowLayout
{
    public readonly Element Root;
    public readonly Label Description;

    /// <summary>Holds <see cref="ProgressWheel"/> and <see cref="ProgressAmount"/>.</summary>
    public readonly SceneObject ProgressRoot;
    public readonly Image ProgressWheel;
    public readonly Label ProgressAmount;
    public readonly SceneObject CompletedCheckmark;
    public readonly Image RewardIcon;
    public readonly Label RewardAmount;
    public readonly SceneObject ClaimBanner;
    public readonly Outline ClaimOutline;

    /// <summary>The whole row; null for a row without <c>onSelected</c>.</summary>
    public readonly Button? Button;

    public TaskRowLayout(Action? onSelected)
    {
        var figure = Look.Label with { Weight = FontWeight.Bold, TabularFigures = true };
        // The Sand arc is the full ring behind; the Sky arc starts at 0 and is the one handed out,
        // so its fill shows the progress.
        var progress = Ui.Layer(
            Parts.Arc(Palette.Sand, 1).Fill(),
            Parts.Arc(Palette.Sky, 0).As(out ProgressWheel).Fill(),
            Ui.Text("", figure.At(Align.Center)).Set(text => (text.AutoSize, text.MaxLines) = (new(15, figure.Size), 1)).As(out ProgressAmount).Fill(10, 0, 10)
        ).Fill();
        // Takes the same 72 by 72 square as the progress ring, so an owner has to show one and
        // hide the other, as TaskListHandler does by the claimed state.
        var completed = Ui.Layer(Parts.Arc(Palette.Teal, 1).Fill(), Parts.Icon("check", Palette.Teal, 30).Place(Align.Center)).Fill();
        var claim = Ui.Text("Claim", Look.Strong.At(Align.Center) with { Size = 21 })
            .Back(Look.Main with { Radius = 14, KerbHeight = 5 }).Size(100, 42).Inactive();
        (ProgressRoot, CompletedCheckmark, ClaimBanner) = (progress.Object, completed.Object, claim.Object);
        Root = Parts.Row(
            Ui.Layer(progress, completed).Size(72, 72),
            Parts.Name("").Set(text => text.MaxLines = 3).As(out Description).Size(0, 80),
            Ui.Column(
                Ui.Row(Ui.Image().As(out RewardIcon).Size(32, 32), Ui.Text("", figure).As(out RewardAmount)).AlignTo(Align.Center).Gap(8),
                claim
            ).AlignTo(Align.Center).Gap(2)
        ).Size(0, 104).ClaimOutline(out ClaimOutline);
        // Button stays null here. TaskListItem may use it without a check because it passes its
        // OnSelected.
        if (onSelected == null)
            return;
        Button = Root.OnClick(onSelected).Heard().To<Button>().Component;
        Button.TargetGraphic = ClaimBanner.GetComponent<Shape>(); // grey while a claim runs
    }
}
