/*
 * Puts the scrim and the message box inside one button that fills the screen, so a tap anywhere
 * can advance. The parts that change with each state go into the view's fields, where `Show` sets
 * them.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

[Template("ui/Tutorial")]
public partial class TutorialPV : ILayout<TutorialPV>
{
    public static Element Layout(TutorialPV v)
    {
        var hint = Ui.Text("Tap to go on", Look.Small);
        var box = Ui.Row(
            Parts.Tile("runners/wren", Palette.Sky, 96),
            Ui.Column(Ui.Text("", Look.Label with { LineHeight = 1.35f }).As(out v.message), hint).Gap(8).Flex()
        ).AlignTo(Align.Left).Back(Look.Card).Padding(20, 20).Gap(18).Size(500, 0).Place(Align.Bottom);
        (v.hint, v.box) = (hint.Object, box.Transform);
        var scrim = Ui.Shape(new(Color.White)).As(out v.scrim).Fill();
        // Reads `OnAdvance` at each click, because the controller assigns it only when the view
        // appears.
        return Ui.Layer(scrim, box).Fill().To<Button>().As(out v.tapArea).Set(button => button.OnClick.Bind(() => v.OnAdvance?.Invoke()));
    }
}
