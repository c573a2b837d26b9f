/*
 * Lays out the boot screen: title art at the top and, at the bottom, one column that holds every
 * loading, retry, developer and login control. Those controls and the menu button start inactive,
 * so at first only the artwork, title and tagline can be seen, and other code activates what the
 * current step needs. Layout stores each control in a field of the view, and the buttons call the
 * view's handlers or push a panel.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

public partial class BootstrapperPV : ILayout<BootstrapperPV>
{
    private const float Width = 460;

    /// <summary>
    /// Both pushers are assigned at the end of Layout, because they're added to the finished screen
    /// object.
    /// </summary>
    private PanelPusher existingUserPusher = null!;
    private PanelPusher menuPusher = null!;

    public static Element Layout(BootstrapperPV v)
    {
        var tips = Tips();
        // The progress text has a width of 92, so the bar flexes into what remains of the column,
        // at most 460 − 92 = 368, and keeps its length as the text changes.
        var bar = Ui.Row(
            Parts.Bar(Palette.Sun, out v.LoadingBarFill, 22, Palette.PineUp).Flex(),
            Ui.Text("", Look.Title.On(Palette.Paper).At(Align.Right)).As(out v.LoadingProgress).Size(92, 0)
        ).AlignTo(Align.Center).Inactive();
        // Kept in a local because LoadingSpinnerRoot needs the transform of the wheel itself, not
        // of the layer around it.
        var wheel = Parts.Arc(Palette.Sun, 0.7f, 6).Size(44, 44).Place(Align.Center);
        var spinner = Ui.Layer(wheel).Size(0, 44).Inactive().With<Element, LoadingSpinnerRoot>(root => root.LoadingWheel = wheel.Transform);
        var tools = Tools(v).Inactive();
        (v.LoadingScreenTipsPanel, v.LoadingBar, v.loadingSpinnerRoot, v.DevTools) = (tips.Object, bar.Object, spinner.Object, tools.Object);

        // The label starts empty and has to be set through PlayLabel before the button is shown.
        var play = Ui.Button(v.OnLogin,
            Parts.Icon("run", Palette.Ink, 30), Ui.Text("", Look.Heading with { Size = 28 }).As(out v.PlayLabel)
        ).As(out v.Play).Back(Look.Main).Gap(12).Size(0, 88).Inactive();
        // The tagline sits right below the title box: an offset of 108 plus a height of 130 gives
        // 238. The lambdas here read the pusher fields when clicked, not now, so they may refer to
        // pushers that are still null at this point.
        var screen = Ui.Layer(
            Ui.Image("art/scenes/dawn-ridge").Fill(),
            Ui.Shape(Look.Dusk).Fill(0, 600),
            Ui.Text("<color=#FFF6E5>trail</color><color=#FFC42E>vex</color>", Look.Display.At(Align.Center) with { Size = 99 })
                .Size(540, 130)
                .Place(Align.Top, 0, -108),
            Ui.Text("Keep the valley moving", Look.Label.On(Palette.Paper).At(Align.Center)).Place(Align.Top, 0, -238),
            Ui.Column(
                tips,
                spinner,
                Ui.Text("", Look.Body.On(Palette.Paper).At(Align.Center)).As(out v.LoadingMessage).Inactive(),
                bar,
                Ui.Text("", Look.Label.On(Palette.Paper).At(Align.Center)).As(out v.LoginRetryTime).Inactive(),
                tools,
                play,
                Parts.Button("I have an account", () => v.existingUserPusher.Push(), Look.QuietOnNight, "person").As(out v.ExistingUser).Inactive()
            ).Gap(16).Size(Width, 0).Place(Align.Bottom, 0, 122),
            Ui.Text("", Look.Small.On(Palette.Mist)).As(out v.ServerDetails).Place(Align.BottomLeft, 24, 20),
            Parts.IconButton("settings", () => v.menuPusher.Push(), Look.QuietOnNight).As(out v.Menu).Inactive().Place(Align.BottomRight, -20, 18)
        ).Fill();
        // Needs screen.Object, so it can't move above the tree. Without these two assignments, the
        // account and menu buttons would fail on a null pusher.
        v.existingUserPusher = screen.Object.AddPusher(StackName.Boot, BootPanels.LoginExistingUser);
        v.menuPusher = screen.Object.AddPusher(StackName.Boot, SettingsPanels.Settings);
        return screen;
    }

    private static Element Tips()
    {
        // Held in a local so that the tip panel can be given the component whose text it changes.
        // It stays empty until then.
        var text = Ui.Text("", Look.Label.On(Palette.Paper) with { Weight = FontWeight.Medium });
        return Ui.Row(
            Ui.Image("art/gear/fernflask").Size(84, 84),
            Ui.Column(Ui.Text("TIP", Look.Cap.On(Palette.Sun)), text).Gap(4).Flex()
        ).AlignTo(Align.Left).Back(Look.DarkCard).Padding(16, 18).Gap(16).Size(0, 138).Inactive().With<Element, LoadingScreenTipPanel>(panel =>
        {
            panel.tipTextReference = text.Component;
            panel.tips = Assets.Get<LoadingTips>("texts/LoadingTips");
        });
    }

    /// <summary>The developer controls for typing or generating a custom player id.</summary>
    private static Element Tools(BootstrapperPV v) => Ui.Column(
        Ui.Input(v.OnPlayerNameInputFieldChanged, "Custom player id", Look.Label).As(out v.DevCustomID).Back(Look.Field).Size(0, 72),
        Ui.Row(
            Parts.IconButton("up", v.OnHistoryUp, Look.QuietOnNight).As(out v.HistoryUp),
            Parts.IconButton("down", v.OnHistoryDown, Look.QuietOnNight).As(out v.HistoryDown),
            Parts.Button("Random", v.OnRandom, Look.QuietOnNight).Flex(),
            Parts.Button("+ 1", v.OnIncrement, Look.QuietOnNight).Flex()
        ).Gap(12)
    ).Gap(12);
}
