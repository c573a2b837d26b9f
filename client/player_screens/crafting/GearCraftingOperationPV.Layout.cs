/*
 * Builds the crafting popup's element tree and registers its fades. Layout stacks a full
 * background, the frame and picture of the gear, the "New" tag and the result column, and stores
 * in the view's fields the parts that it later shows or hides. Awake then uses the group that
 * Layout set to fade the whole popup.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

[Template("ui/GearCraftingOperation")]
public partial class GearCraftingOperationPV : ILayout<GearCraftingOperationPV>
{
    private const float FadeSeconds = 0.2f;

    /// <summary>
    /// Covers the whole popup for the show and hide fades, while resultGroup covers only the result
    /// column, which pops in by itself.
    /// </summary>
    private CanvasGroup wholeGroup = null!;
    private CanvasGroup resultGroup = null!;

    public static Element Layout(GearCraftingOperationPV v)
    {
        // Each radius is half the side, 190 of 380 and 150 of 300, so the squares become circles.
        var frame = Ui.Layer(
            Ui.Shape(new(Color.White.WithAlpha(0.14f), 190)).Size(380, 380).Place(Align.Center),
            Ui.Shape(new(Color.White.WithAlpha(0.18f), 150)).Size(300, 300).Place(Align.Center)
        ).Size(380, 380).Place(Align.Center, 0, 120);
        var isNew = Parts.Tag("New", Palette.Berry).Place(Align.Center, 130, 260);
        var (crafted, elemental, go) = (Line("Made by hand. Yours."), Line("It came out with a will of its own."), Line("Tap to continue"));
        var share = Parts.Button("Share", v.OnClickShare, Look.QuietOnNight, "share").Size(220, 76);
        (v.GearFrame, v.NewGearIndicator, v.GearCraftedText, v.ElementalGearCraftedText) = (frame.Object, isNew.Object, crafted.Object, elemental.Object);
        (v.TapToContinueText, v.ShareButton) = (go.Object, share.Object);
        var result = Ui.Column(Parts.Name("", Look.Hero.On(Palette.Paper)).As(out v.GearNameText), crafted, elemental, Ui.Space(24), share, Ui.Space(24), go)
            .AlignTo(Align.Top).Gap(8).Size(500, 0).Place(Align.Top, 0, -690).With(out v.resultGroup);
        // The whole layer is the button, so a tap anywhere on it or the back key continues. It
        // changes no colour when pressed, as it has no look of its own.
        return Ui.Layer(
            Ui.Shape(new(Palette.Plum)).Fill(),
            Ui.Layer(frame, Ui.Image().As(out v.GearImage).Size(290, 290).Place(Align.Center, 0, 120), isNew, result).Fill()
                .OnClick(v.OnTapToContinue).OnBackKey().To<Button>().As(out v.TapToContinueButton).Set(button => button.Transition = SelectableTransition.None)
        ).Fill().With(out v.wholeGroup);
    }

    protected override void Awake()
    {
        // The zero-length step makes the popup transparent first, so the fade starts from 0
        // whatever the alpha was.
        RegisterShowTween(new Sequence().Append(wholeGroup.TweenAlpha(0, 0)).Append(wholeGroup.TweenAlpha(1, FadeSeconds)));
        RegisterHideTween(wholeGroup.TweenAlpha(0, FadeSeconds));
    }

    private static Element<Label> Line(string text) => Ui.Text(text, Look.Label.On(Palette.Paper).At(Align.Center));
}
