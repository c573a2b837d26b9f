namespace Trailvex.Client;

[Template("ui/Home")]
public class FindRunScreenPV : PanelView, ILayout<FindRunScreenPV>
{
    private Label player = null!;

    public static Element Layout(FindRunScreenPV v) => Ui.Layer(
        Ui.Image("art/scenes/river-meadow").Fill(),
        Ui.Text("", Look.Title.On(Palette.Paper)).As(out v.player).Place(Align.Top, 0, -112)
    ).Fill().With<Element, ExitGameOnAndroidBackButtonPressed>(exit => exit.genericThreeButtonPromptPanel = new("panels/ThreeButtonPopup"));

    public void ShowPlayer(string? name) => player.Text = Label.Escape(name ?? "");
}
