/*
 * Shows the popup after a successful upgrade, with the gear's picture, its level and buttons to
 * finish or share. Layout creates the parts, and OnEnable plays their entrance each time the popup
 * is enabled, while the controller supplies the upgrade's result and handles Done.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

[Template("ui/GearUpgraded")]
public class GearUpgradedPV : PanelViewSelfController<GearUpgradedPVC>, ILayout<GearUpgradedPV>
{
    private const float Seconds = 0.5f;

    internal Image Gear = null!;
    internal Label Level = null!;
    internal Label levelUp = null!;

    public static Element Layout(GearUpgradedPV v)
    {
        (v.panelType, v.provider) = (new(PlayerPanels.GearUpgraded), new(StackName.Main.ProviderId));
        return Parts.PopupFrame(Ui.Column(
            Ui.Layer(
                Ui.Shape(new(Color.White.WithAlpha(0.2f), 130)).Size(260, 260).Place(Align.Center),
                Ui.Image().As(out v.Gear).Size(240, 240).Place(Align.Center)
            ).Back(new(Palette.PineLight)).Size(0, 310),
            Ui.Column(
                Middle("", Look.Hero).As(out v.Level),
                Middle("Stronger than yesterday.", Look.Label).As(out v.levelUp),
                Ui.Space(8),
                Parts.MainButton("Done", v.OnDone).OnBackKey(),
                Parts.Button("Share", v.OnClickShare, icon: "share")
            ).Padding(28, 24).Gap(12)
        ).Back(Look.Popup).Clip(), out _);

        static Element<Label> Middle(string text, TextStyle style) => Ui.Text(text, style.At(Align.Center));
    }

    public void OnDone() => controller.Done();

    /// <summary>
    /// The Context is set by PreformUpgrade as it pushes the popup, so it is there before a tap.
    /// </summary>
    public void OnClickShare() => GearSharing.ShareUpgrade(controller.Context!.NewLevel);

    protected override void OnEnable()
    {
        // Join runs beside the tween appended last: the picture jumps to scale 0 and 45 degrees,
        // then grows and straightens together over half a second.
        Grow(Gear.Transform, 0)
            .Join(Gear.Transform.TweenRotation(45, 0))
            .Append(Gear.Transform.TweenScale(1, Seconds).SetEase(Ease.InOutQuad))
            .Join(Gear.Transform.TweenRotation(0, Seconds).SetEase(Ease.InOutQuad));
        // Starts as the picture finishes and ends at 1 second; the line below it follows from 0.6
        // to 1.1.
        Grow(Level.Transform, 0.5f).Append(Level.Transform.TweenScale(1, Seconds).SetEase(Ease.InOutQuad));
        Grow(levelUp.Transform, 0.6f).Append(levelUp.Transform.TweenScale(1, Seconds).SetEase(Ease.InOutQuad));
    }

    /// <summary>A sequence that scales the part to zero and then waits. The caller appends the growth.</summary>
    private static Sequence Grow(RectTransform part, float delay)
    {
        // A tween of zero length hides the part at once, so it isn't seen at full size during its
        // delay.
        var sequence = new Sequence().Append(part.TweenScale(0, 0));
        return delay > 0 ? sequence.AppendInterval(delay) : sequence;
    }
}
