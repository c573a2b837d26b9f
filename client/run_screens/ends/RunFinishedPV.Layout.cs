/*
 * Builds the run-finished screen and fills the view's fields with the elements that other code
 * needs. Title and tip start empty, and RunFinishedPVC writes them when the view is about to
 * appear. The button and the back key both go through OnContinue to that controller, which decides
 * where to go next.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

[Template("ui/RunFinished")]
public partial class RunFinishedPV : ILayout<RunFinishedPV>
{
    private const float TipHeight = 422;

    public static Element Layout(RunFinishedPV v)
    {
        // FindRunSummaryPvcAsync looks up the controller by this reference, so it has to be set
        // before the first lookup.
        v.runFinishedPanel = new(RunScreenPanels.RunFinished);
        var screen = Ui.Layer(
            Ui.Image("art/scenes/dawn-ridge").Fill(),
            Ui.Layer(
                Parts.Name("", Look.Display.On(Palette.Paper).At(Align.Center) with { Size = 78 }).As(out v.TitleDisplay).Size(500, 0).Place(Align.Top, 0, -96),
                Parts.RoundPicture(Palette.Teal, out var runner, 12).Size(320, 320).Place(Align.Top, 0, -272),
                Ui.Image("art/tokens/medal").Size(84, 84).Place(Align.Top, 0, -546),
                Ui.Column(
                    Ui.Row(Parts.Icon("info", Palette.Sun, 28), Ui.Text("TIP", Look.Cap.On(Palette.Sun))).AlignTo(Align.Left).Gap(8),
                    Ui.Text("", Look.Label.On(Palette.Paper) with { Size = 26, LineHeight = 1.35f }).As(out v.TipDisplay),
                    Ui.Space(),
                    Parts.MainButton("Continue", v.OnContinue).OnBackKey()
                ).Gap(18).Padding(24, 36).Back(new(Palette.Night, new Corners(32, 32, 0, 0))).Size(540, TipHeight).Place(Align.Bottom).With(out PanelMotion _)
            ).Name("SafeArea").Fill()
        ).Fill();
        runner.Sprite = Assets.Get<Sprite>("art/runners/wren");
        runner.SceneObject.SetActive(true);
        // The pusher is attached to the finished screen's object, so the tree must be built first.
        // The controller uses it to open the summary.
        v.panelPusher = screen.Object.AddPusher(StackName.Main, RunScreenPanels.RunSummary);
        return screen;
    }
}
