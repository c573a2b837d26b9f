using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>The frames of screens, popups and toasts.</summary>
public static partial class Parts
{
    internal const float BarHeight = 112;

    private const float ToastTop = 108;

    /// <summary>A whole menu screen: the top bar, a page that fills the remaining height, and optional bottom tabs.</summary>
    public static Element Screen(Element bar, Element page, Element? bottom = null)
    {
        var sheet = Ui.Layer(Ui.Layer(page.Fill()).Name("Paper").Back(new(Palette.Paper)).Fill().With(out PanelMotion _)).Name("Page").Flex();
        Element?[] parts = [bar, sheet, bottom];
        return Ui.Layer(Ui.Shape(Look.NightBar).Fill(), Ui.Column([.. parts.OfType<Element>()]).Name("SafeArea").Fill()).Fill();
    }

    /// <param name="onBack">Null for a screen without a back button.</param>
    /// <param name="end">Icon buttons and chips for the right end of the bar.</param>
    public static Element TopBar(string title, Action? onBack, params Element[] end) => TopBar(Title(title), onBack, end);

    /// <inheritdoc cref="TopBar(string, Action?, Element[])"/>
    public static Element TopBar(Element title, Action? onBack, params Element[] end)
    {
        Element[] start = onBack == null ? [] :
            [IconButton("back", onBack, Look.QuietOnNight).Name("Back").OnBackKey()];
        return Ui.Row([.. start, title.Flex(), .. end]).AlignTo(Align.Left).Back(Look.NightBar).Padding(20, 0).Gap(16).Size(0, BarHeight);
    }

    /// <summary>A label styled as the title of a <see cref="TopBar(Element, Action?, Element[])"/>.</summary>
    public static Element<Label> Title(string text) => Name(text, Look.Title.On(Palette.Paper));

    /// <summary>The bottom navigation bar, with room for five tabs.</summary>
    public static Element BottomTabs(params Element<NavTab>[] tabs) => Ui.Row(tabs).Back(Look.NightBar).Padding(8, 10).Size(0, BarHeight);

    /// <param name="panelName">The name of the panel type that the tab opens; the tab is highlighted while that panel is current.</param>
    public static Element<NavTab> BottomTab(string icon, string text, string panelName, Action onClick)
    {
        var picture = Icon(icon, Color.White, 32);
        var label = Ui.Text(text, Look.Small.On(Color.White).At(Align.Center) with { Weight = FontWeight.Bold });
        var badge = Badge(Palette.Night).Place(Align.Top, 24, 0);
        var block = Ui.Shape(new(Palette.Sun, 18)).Fill().With(out CanvasGroup group).With<Element<Shape>, NavButtonAnimation>(motion =>
        {
            (motion.panelName, motion.image, motion.text) = (panelName, picture.Component, label.Component);
            motion.pink = motion.gray = Palette.Ink;
        });
        return Ui.Layer(
            Ui.Layer(block).Fill(4, NavTab.SlideDistance, 4, -NavTab.SlideDistance),
            Ui.Column(picture, label).AlignTo(Align.Center).Gap(6).Fill(),
            badge
        ).Flex().OnClick(onClick).Heard().To<NavTab>().Set(tab => tab.Build(badge.Component, group));
    }

    /// <summary>A popup over a dimmed screen. In a <see cref="TweenedPanelView"/> it animates both in and out.</summary>
    public static Element Popup(params Element[] content) =>
        PopupFrame(Ui.Column(content).Back(Look.Popup).Padding(28, 28).Gap(16), out _);

    /// <summary>A popup with an illustration above its content.</summary>
    /// <param name="picture">A path under art/.</param>
    public static Element Popup(string picture, Color ground, params Element[] content) => PopupFrame(Ui.Column(
        Ui.Layer(Ui.Image($"art/{picture}").Size(150, 150).Place(Align.Center)).Back(new(ground)).Size(0, 190),
        Ui.Column(content).Padding(28, 24).Gap(16)).Back(Look.Popup).Clip(), out _);

    /// <summary>An information popup whose only button, "Got it", pops it off the stack.</summary>
    public static Element Notice(StackName stack, string title, string text)
    {
        PanelPopper popper = null!;
        var popup = Popup(
            Ui.Text(title, Look.Title),
            Ui.Text(text, Look.Body),
            Button("Got it", () => popper.Pop(), Look.Main).OnBackKey());
        popper = popup.Object.AddPopper(stack);
        return popup;
    }

    /// <summary>The layout of a toast, which slides in below the top bar so as not to cover its controls.</summary>
    /// <param name="start">The progress ring or icon at the left.</param>
    public static Element Toast(ToastPV v, ShapeStyle look, Element start, Element text, params Element[] end)
    {
        var moving = Ui.Row([start, text.Flex(), .. end]).AlignTo(Align.Left).Back(look).Padding(16, 0).Gap(18)
            .Size(508, 104).Place(Align.Top, 0, -ToastTop);
        var (shown, hidden) = (Ui.Layer().Size(1, 1).Place(Align.Top, 0, -ToastTop), Ui.Layer().Size(1, 1).Place(Align.Top, 0, 140));
        (v.background, v.moveToPoint, v.moveOffPoint) = (moving.Transform, shown.Transform, hidden.Transform);
        v.ToastAppear = Sound("Toast");
        return Ui.Layer(shown, hidden, moving).Fill();
    }

    /// <summary>A toast's message: up to three lines, in a smaller font when it is long.</summary>
    public static Element<Label> ToastText(string text, Color color) =>
        Ui.Text(text, Look.Label.On(color)).Set(label => (label.AutoSize, label.MaxLines) = (new(16, 21), 3)).Size(0, 84);

    /// <summary>The icon at the left of a toast.</summary>
    public static Element ToastIcon(string icon, Color color, Color ground) =>
        Ui.Layer(Icon(icon, color, 36).Place(Align.Center)).Back(new(ground, 18)).Size(68, 68);

    /// <summary>A confetti effect that plays each time <paramref name="trigger"/> is set on the animator.</summary>
    public static Element Confetti(string trigger, out Animator animator)
    {
        var confetti = Ui.Layer().Size(1, 1).Place(Align.Center, 0, 160).With(out ParticleEffect papers).With(out animator);
        papers.Style = new([Palette.Sun, Palette.Coral, Palette.Sky, Palette.Mint], Size: 14, Burst: 70, Life: 1.8f, Speed: 620, Spread: 150, Gravity: -700);
        animator.Add(new(trigger, 0, _ => papers.Play()));
        return confetti;
    }

    internal static Element PopupFrame(Element body, out PopupMotion motion)
    {
        var scrim = Ui.Shape(Look.Dim).Fill();
        body.Size(492, 0).Place(Align.Center).With(out CanvasGroup group);
        var root = Ui.Layer(scrim, body).Fill().With(out motion)
            .With<Element, PlaySFXOnEnable>(sound => sound.SFX = Sound("Panel_Open"));
        (motion.Scrim, motion.Body) = (scrim.Component, group);
        return root;
    }
}
