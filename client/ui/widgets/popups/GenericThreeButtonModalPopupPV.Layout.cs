/*
 * Builds the controls of the three-button popup and stores them in the view's fields, with empty
 * texts and no choice yet of what is visible. Setup in the other part of the class fills and
 * toggles them on each show, so the fields assigned here must exist before it runs. The header,
 * the body and the popup as a whole have separate backgrounds, which lets each be coloured on its
 * own.
 */
namespace Trailvex.Client.UI;

[Template("ui/ThreeButtonPopup")]
public partial class GenericThreeButtonModalPopupPV : ILayout<GenericThreeButtonModalPopupPV>
{
    private const float Edge = 8;

    private static readonly TextStyle words = Look.Label with { Weight = FontWeight.Medium, LineHeight = 1.45f };

    private PopupMotion motion = null!;

    public static Element Layout(GenericThreeButtonModalPopupPV v)
    {
        // The layer around the button is kept as FooterContainer, so that Setup can switch the
        // whole footer row as well as the button in it.
        var footer = Ui.Layer(
            Ui.Button(v.OnFooterButtonPressed, Ui.Text("", Look.Label).As(out v.FooterButtonLabel)).Size(0, 72).Heard()
                .As(out v.FooterTextButton).With(out v.TriggerFooterButton));
        v.FooterContainer = footer.Object;
        // The action text has a label on either side of the message; SetupActionText fills at most
        // one of them.
        var question = Ui.Column(
            Ui.Text("", words with { Weight = FontWeight.Bold }).As(out v.ActionBeforeMessage),
            Ui.Text("", words).As(out v.Message),
            Ui.Text("", words with { Weight = FontWeight.Bold }).As(out v.ActionAfterMessage),
            Ui.Space(4),
            Answer(v.OnButton1Pressed, Look.Main, out v.Button1Label).Size(0, 92).As(out v.Button1).With(out v.TriggerButton1),
            Answer(v.OnButton2Pressed, Look.QuietOnColor, out v.Button2Label).As(out v.Button2).With(out v.TriggerButton2),
            Answer(v.OnButton3Pressed, Look.QuietOnColor, out v.Button3Label).As(out v.Button3).With(out v.TriggerButton3),
            footer
        ).Gap(16).Padding(22, 28);
        var box = Ui.Column(
            Ui.Layer(
                Ground(new(34, 34, 0, 0)).As(out v.HeaderBackgroundImage),
                Ui.Text("", Look.Title.On(Color.White)).As(out v.Header)
            ).Padding(32, 30),
            Ui.Layer(Ui.Layer(Ground(28).As(out v.BodyImage), question)).Padding(Edge, 0),
            Ui.Space(Edge));
        var popup = Parts.PopupFrame(Ui.Layer(Ground(34).As(out v.BackgroundImage), box), out v.motion);
        // Goes together with the ShowBody call in OnShowPopup, which follows once Setup has filled
        // the controls.
        v.motion.WaitsForContent = true;
        return popup;
    }

    private static Element<Image> Ground(Corners corners) => Ui.Image().Set(image => image.Corners = corners).Fill();

    /// <summary>
    /// Shared shape of the three answer buttons. Button1 calls Size again with 92 in place of the
    /// 84 set here.
    /// </summary>
    private static Element<Button> Answer(Action onClick, ShapeStyle look, out Label label)
    {
        var text = Ui.Text("", Look.Heading with { Size = 28 }).As(out label);
        return Ui.Button(onClick, text).Back(look).Size(0, 84).Heard();
    }
}
