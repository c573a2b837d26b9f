/*
 * Builds the home screen's element tree and fills the view's fields on the way, so Layout has to
 * run before methods such as ShowLevel, ToggleEventBanner or ShowTimeLeft use them. Layout stacks
 * the top bar, the map and the tabs in a column, with the event banner and the buttons floating
 * over the map. TopBar, Banner and JoinTeam each build one region, using the view for its handlers
 * or to store the parts that change later.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Map;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

[Template("ui/Home")]
public partial class FindRunScreenPV : ILayout<FindRunScreenPV>
{
    private const float Edge = 16;

    public static Element Layout(FindRunScreenPV v)
    {
        (v.panelType, v.provider) = (new(HomePanels.Home), new(StackName.Main.ProviderId));
        // The banner, the daily buttons and the pace button are kept in locals because each is
        // needed twice: its object goes into the list hidden during the tutorial runs, and the
        // element itself is placed below.
        var banner = Banner(v);
        var dailyButtons = Ui.Make<DailyButtons>();
        var pace = Parts.Button("Pace", v.OpenChooseBaselineModal, Look.QuietOnNight).Size(124, 72);
        v.GameobjectsToDisableForFTUE = [pace.Object, banner.Object, dailyButtons.Object];
        // Offsets from the top and right edges are negative and those from the bottom are
        // positive. The button row is 540 - 2 * 16 = 508 wide; less 124 for "Join team" and the
        // gap of 12, that leaves 372 for "Find run".
        var floating = Ui.Layer(
            banner.Place(Align.Top, 0, -Edge),
            dailyButtons.Place(Align.TopRight, -Edge, -138),
            pace.Place(Align.BottomRight, -Edge, 138),
            Ui.Row(
                JoinTeam(v).As(out v.JoinButton),
                Parts.MainButton("Find run", v.OnFindRunDown, "run").Name("FindRun").Flex().As(out v.FindRun)
            ).Name("Buttons").Gap(12).Size(540 - 2 * Edge, 0).Place(Align.Bottom, 0, Edge));
        // Later children are drawn on top, so the map has to come before the floating layer.
        var map = Ui.Layer(Ui.Make<PathroverMapMainView>().As(out v.pathroverMapMainView).Fill(), floating.Name("Floating").Fill())
            .Name("Page").Back(Look.NightBar).Clip().Flex();
        return Ui.Layer(
            Ui.Shape(Look.NightBar).Fill(),
            Ui.Column(TopBar(v).Name("TopBar"), map, Ui.Make<MainTabs>()).Name("SafeArea").Fill()
        ).Fill()
            .With<Element, ExitGameOnAndroidBackButtonPressed>(exit => exit.genericThreeButtonPromptPanel = new(WidgetPanels.ThreeButtonPopup))
            .With<Element, GenericThreeButtonModalBehaviour>(prompt =>
            {
                // Kept because the prompt is opened later, by ShowEmailVerificationModalsAsync.
                v.verifyEmailPrompt = prompt;
                AskForVerification(prompt);
            });
    }

    private static void AskForVerification(GenericThreeButtonModalBehaviour prompt)
    {
        prompt.buttons = GenericThreeButtonModalBehaviour.VisibleButtons.Button1 | GenericThreeButtonModalBehaviour.VisibleButtons.FooterButton;
        prompt.headerText = "Is this your address?";
        prompt.bodyMessageText = "We have sent you an e-mail. The link in it makes your account safe.";
        (prompt.button1Text, prompt.footerButtonText) = ("Send it again", "Later");
        prompt.onButton1Pressed =
        [
            new()
            {
                // The action finds its method by type and member name, so
                // SendVerificationEmailAgain can look unused. It handles RequestErrorException
                // itself; other errors fall to the handling mode below.
                nameOfTypeThatContainsMethod = typeof(FindRunScreenPV).AssemblyQualifiedName,
                nameOfMemberToInvoke = nameof(SendVerificationEmailAgain),
                errorHandlingMode = AnyAction.ErrorHandlingMode.LogAndIgnore,
            },
        ];
    }

    /// <summary>The "Join team" button, whose badge counts invitations from friends.</summary>
    private static Element<Button> JoinTeam(FindRunScreenPV v)
    {
        var badge = Parts.Badge(Palette.PineEdge);
        var text = Ui.Text("Join team", Look.Small.On(Palette.Paper) with { Weight = FontWeight.Bold });
        return Ui.Button(
            v.OnJoinTeam,
            Ui.Layer(
                Ui.Column(Parts.Icon("join-team", Palette.Paper, 40), text).AlignTo(Align.Center).Gap(6).Fill(),
                badge.Place(Align.TopRight, 12, 12))
        ).Back(Look.QuietOnNight).Size(124, 104).Heard().Counts(badge, DataPaths.MissionInviteCount);
    }

    private static Element TopBar(FindRunScreenPV v)
    {
        var level = Ui.Row(
            Ui.Text("LEVEL", Look.Cap.On(Palette.Mist)),
            Ui.Text("", Look.Heading.On(Palette.Paper) with { Size = 30 }).As(out v.playerLevelLabel)
        ).AlignTo(Align.Left).Gap(10);
        var bar = PlayerLevelProgressBar.Layout(out v.playerLevelProgress, height: 12).Size(128, 0);
        // The count label is created while the chip's arguments are evaluated, so it already
        // exists when the callback hands it to the meter.
        var coins = Parts.Chip("tokens/coin", Parts.ChipText().As(out var coinCount)).With<Element, CurrencyMeter>(meter =>
        {
            v.CoinsMeter = meter;
            (meter.currencyAssetRef, meter.countLabel) = (new("currencies/Coins"), coinCount);
        });
        var pulses = Parts.Chip("tokens/pulse", Parts.ChipText().As(out var pulseCount)).With<Element, ItemCountMeter>(meter =>
        {
            v.PulsesMeter = meter;
            (meter.itemAssetRef, meter.countLabel) = (new("items/Pulse"), pulseCount);
        });
        return Ui.Row(
            Parts.IconButton("person", null, Look.Main).As(out v.profile),
            Ui.Column(level, bar).Gap(4),
            Ui.Space(),
            coins,
            pulses.Name("Pulses").OpensPulseInfo()
        ).AlignTo(Align.Left).Padding(20, 0).Gap(14).Size(0, Parts.BarHeight);
    }

    private static Element Banner(FindRunScreenPV v)
    {
        // The lock starts inactive and lies over the forward arrow. ShowLock switches it on for
        // players below the required level.
        var sign = Ui.Layer(Parts.Icon("lock", Palette.Ink, 32).Place(Align.Center)).Back(Look.Well).Size(68, 68).Inactive();
        v.eventLock = sign.Object;
        var card = Ui.Row(
            Ui.Layer(Ui.Image().As(out v.eventObjective).Fill()).Back(Look.Well).Clip().Size(68, 68),
            Ui.Text("", Look.Heading).As(out v.eventHeader).Flex(),
            Ui.Layer(Parts.Icon("forward", Palette.InkSoft, 32).Place(Align.Center), sign).Size(68, 68)
        ).AlignTo(Align.Left).Back(new(Palette.Card, 18)).Padding(10, 10).Gap(16).Fill(4, 4, 4, 4);
        // The kerb gets the border's colour, darkened by the shade on top of it.
        var (border, kerb) = (Ui.Image().Set(image => image.Corners = 22).Fill(), Ui.Image().Set(image => image.Corners = 22).Fill(0, 6, 0, -6));
        var shade = Ui.Shape(new(Palette.Night with { A = 0.35f }, 22)).Fill(0, 6, 0, -6);
        // ShowTimeLeft recolours these two together. The shade is left out, so the kerb stays a
        // darker tone of whichever swatch is used.
        v.eventBorderComponents = [border.Component, kerb.Component];
        var badge = Parts.Badge(Palette.Card);
        var banner = Ui.Layer(kerb, shade, border, card, badge.Place(Align.TopRight, 8, 12)).Name("EventBanner").With(out v.eventBanner)
            .Counts(badge, DataPaths.HasClaimableEventRewards)
            // no disabled tint: the lock icon shows that state
            .To<MultiImageButton>().As(out v.selectEvent).Set(button => button.Colors = ColorBlock.Default with { Disabled = Color.White });
        v.selectEvent.OnClick.Bind(banner.Heard().Object.AddPusher(StackName.Main, LiveEventPanels.Events).Push);
        // Shares the banner's place and is drawn over it. ToggleEventBanner shows one of the two,
        // and the hidden one stops blocking raycasts, so the event banner below can still be
        // clicked. The text is read once here: changing missionHeader later has no effect on it.
        var noBanner = Ui.Text(v.missionHeader, Look.Label.On(Palette.Paper))
            .Back(Look.NightChip).Padding(18, 10).With(out v.noEventBanner);
        return Ui.Layer(banner, noBanner.Place(Align.Top)).Size(540 - 2 * Edge, 96);
    }
}
