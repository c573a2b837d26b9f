/*
 * Draws a dimmed layer with a centred arc, whose transform Layout keeps so that OnEnable can turn
 * it.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/Loading")]
public class LoadingPV : PanelView, ILayout<LoadingPV>
{
    internal RectTransform LoadingWheel = null!;

    private Tween? spin;

    public static Element Layout(LoadingPV v)
    {
        var wheel = Parts.Arc(Palette.Sun, 0.7f, 10).Size(96, 96).Place(Align.Center);
        v.LoadingWheel = wheel.Transform;
        return Ui.Layer(Ui.Shape(Look.Dim).Fill(), wheel).Fill();
    }

    protected override void OnEnable() => spin = UI.LoadingWheel.Turn(LoadingWheel);
    /// <summary>
    /// Ends the tween that OnEnable started, as each enable creates a new one.
    /// </summary>
    protected override void OnDisable() => spin?.Kill();
}
