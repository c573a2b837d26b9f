/*
 * Shows a scoring task as a row with an icon, a prompt, points and a progress bar. Layout creates
 * the elements once, and Setup overwrites their content for each task.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>One way to score in an event, and the points that it has earned.</summary>
public class EventsTaskListItem : ListItem, ILayout<EventsTaskListItem>
{
    private const float Height = 86;

    internal Label ActionPrompt = null!;
    internal Image Icon = null!;
    internal Label PointsEach = null!;
    internal Image ProgressFill = null!;
    internal Label PointsTotal = null!;
    internal SceneObject Underline = null!;

    public static Element Layout(EventsTaskListItem v)
    {
        var underline = Parts.Divider().Fill(0, Height - 2);
        v.Underline = underline.Object;
        var texts = Ui.Column(
            Ui.Row(Parts.Name("").As(out v.ActionPrompt).Flex(), Ui.Text("", Look.Heading).As(out v.PointsTotal)).AlignTo(Align.Left).Gap(12),
            Ui.Row(Parts.Bar(Palette.Coral, out v.ProgressFill).Flex(), Ui.Text("", Look.Small with { Weight = FontWeight.Bold }).As(out v.PointsEach))
                .AlignTo(Align.Left).Gap(12)
        ).Gap(4).Flex();
        var icon = Ui.Layer(Ui.Image().As(out v.Icon).Size(28, 28).Place(Align.Center)).Back(Look.Well).Size(54, 54);
        return Ui.Layer(Ui.Row(icon, texts).AlignTo(Align.Left).Gap(16).Fill(), underline).Size(0, Height);
    }

    public void Setup(GameEventTaskDetail task, bool isLast)
    {
        var content = task.Content!;
        (ActionPrompt.Text, Icon.Sprite, Icon.Color) = (content.ActionPrompt, content.Icon, content.IconColor);
        (PointsTotal.Text, PointsEach.Text) = ($"{task.Points}", task.ScoreLabel ?? "");
        // The cast makes this a float division: 30 of 120 points fill 0.25, where integers would
        // give 0. Without a maximum the points are divided by themselves, so any score above 0
        // fills the bar.
        ProgressFill.FillAmount = (float)task.Points / (content.NoMaximumTaskPoints ? task.Points : content.MaximumTaskPoints); // 0 of 0 shows as empty
        // The last row has no other below it to be divided from.
        Underline.SetActive(!isLast);
    }
}
