/*
 * Draws an arc in a fixed 32 by 32 box and hands the arc's transform to LoadingWheel through
 * Wheel.
 */
namespace Trailvex.Client.UI;

/// <summary>The small spinner of a busy button.</summary>
internal sealed class BusyRing : LoadingWheel, ILayout<BusyRing>
{
    private const float Size = 32;

    public static Element Layout(BusyRing v)
    {
        var arc = Parts.Arc(Palette.Ink, 0.7f, 5);
        v.Wheel = arc.Transform;
        return Ui.Layer(arc.Size(Size, Size).Place(Align.Center)).Size(Size, Size);
    }
}
