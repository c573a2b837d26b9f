/*
 * Builds the lobby's element tree and stores the controls that change later in fields of the view,
 * which is why many texts start empty. Layout puts a column over the background picture: the top
 * bar, a stage that takes the free height, and the footer. The parts of the stage overlap in one
 * layer and are placed by offsets from its top or bottom edge. Buttons call methods of the view or
 * push another panel.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

[Template("ui/Lobby")]
public partial class LobbyPV : ILayout<LobbyPV>
{
    /// <summary>
    /// The offsets of the stage's upper parts add up from these two. The code and status boxes
    /// start at 24, the objectives at 24 + 92 + 36 = 152 and the tips at 24 + 92 + 204 = 320. The
    /// objectives are 160 high and so end at 312, 8 short of the tips; a change of their height
    /// must keep that in mind.
    /// </summary>
    private const float BoxTop = 24;
    private const float BoxHeight = 92;

    public static Element Layout(LobbyPV v)
    {
        v.panelType = new(MatchmakingPanels.Lobby);
        v.provider = new(StackName.Main.ProviderId);
        return Ui.Layer(
            Ui.Image("art/scenes/river-meadow").Fill(),
            Ui.Column(
                TopBar(v), Ui.Layer(Code(v), Info(v), Objectives(v), Tips(), Places(v).Name("Team")).Name("Stage").Flex(), Footer(v)
            ).Name("SafeArea").Fill()
        ).Fill();
    }

    /// <summary>
    /// The title's side insets of 126 keep it clear of the Pace button, which takes 96 plus a
    /// margin of 20, or 116.
    /// </summary>
    private static Element TopBar(LobbyPV v) => Ui.Layer(
        StepsModeBanner(v).Place(Align.Left, 20),
        Parts.Name("", Look.Title.On(Palette.Paper).At(Align.Center)).As(out v.runHeader).Fill(126, 0, 126),
        Parts.Button("Pace", v.OpenManualCalibrationModal, Look.QuietOnNight).Size(96, 72).Place(Align.Right, -20)
    ).Back(Look.NightBar).Size(0, 112);

    /// <summary>
    /// Starts inactive; the view keeps the object so that it can be switched on.
    /// </summary>
    private static Element StepsModeBanner(LobbyPV v)
    {
        var banner = Ui.Column(Parts.Icon("steps", Palette.Mint, 32), Ui.Text("INDOOR", Look.Cap.On(Palette.Mint))).AlignTo(Align.Center).Gap(4).Inactive();
        v.stepsModeBanner = banner.Object;
        return banner;
    }

    private static Element Tips()
    {
        // The text stays empty here; the panel component receives this label together with the
        // loaded tips.
        var tip = Ui.Text("", Look.Small.On(Palette.Paper).At(Align.Center)).Fill(16, 4, 16, 4);
        return Ui.Layer(tip).Back(new(Palette.Night.WithAlpha(0.8f), 18)).Size(500, 60).Place(Align.Top, 0, -BoxTop - BoxHeight - 204)
            .With<Element, LoadingScreenTipPanel>(panel =>
                (panel.tipTextReference, panel.tips) = (tip.Component, Assets.Get<LoadingTips>("texts/LoadingTips")));
    }

    private static Element Code(LobbyPV v)
    {
        var box = Ui.Row(
            Ui.Text("", Look.Title.On(Palette.Paper)).As(out v.partyCode).OnClick(v.OnPartyCodePressed).Flex(),
            Parts.Button("Copy", v.CopyPartyCode, icon: "copy").Size(0, 66).As(out v.copy)
        ).AlignTo(Align.Left).Back(Look.NightCard).Padding(24, 8).Size(500, BoxHeight).Place(Align.Top, 0, -BoxTop);
        // Holds the code and its Copy button, so switching this object off hides both.
        v.teamCodeContainer = box.Object;
        return box;
    }

    /// <summary>The status line. It replaces the party code once the player is ready.</summary>
    private static Element Info(LobbyPV v) => Ui.Text("", Look.Title.On(Palette.Paper).At(Align.Center))
        .Set(text => (text.AutoSize, text.MaxLines) = (new(20, 36), 1)).Back(Look.NightCard).Padding(20, 0).As(out v.lobbyInfo)
        .Size(500, BoxHeight).Place(Align.Top, 0, -BoxTop);

    /// <summary>
    /// The widths and gaps add up to 150 + 10 + 170 + 10 + 150 = 490, just within the 500 of the
    /// boxes above.
    /// </summary>
    private static Element Objectives(LobbyPV v) => Ui.Row(
        Ui.Image().As(out v.objective1).Size(150, 160), Ui.Image().As(out v.objective2).Size(170, 160), Ui.Image().As(out v.objective3).Size(150, 160)
    ).AlignTo(Align.Bottom).Gap(10).Place(Align.Top, 0, -BoxTop - BoxHeight - 36);

    /// <summary>
    /// The row starts without cards. The handler gets the row's own transform as its content root,
    /// and the template for an item.
    /// </summary>
    private static Element Places(LobbyPV v) => Ui.Row().AlignTo(Align.Bottom).Gap(10).Place(Align.Bottom, 0, 36)
        .With<Element, RunningPlayerListHandler>(list =>
        {
            (list.ContentRoot, list.template, list.OwnCardLead) = (list.Transform, Ui.Template<RunningPlayerListItem>(), 36);
            v.playersList = list;
        });

    private static Element Footer(LobbyPV v)
    {
        var ready = Parts.MainButton("", v.OnToggleReadiness, "check").Flex().As(out v.ready);
        // The search includes inactive children, so the label is found even if it is hidden at
        // this point.
        v.StartMatchButtonLabel = ready.Object.GetComponentInChildren<Label>(includeInactive: true)!;
        // Both pushers sit on the ready button's object, although Exit and Join team use them, so
        // removing that button would take them along. They must exist before the row below, which
        // binds their Push methods. Exit only opens the confirmation, whose Leave button does the
        // leaving.
        var (exitPusher, joinPusher) =
            (ready.Object.AddPusher(StackName.Main, MatchmakingPanels.ConfirmExitLobby), ready.Object.AddPusher(StackName.Main, MatchmakingPanels.JoinTeam));
        return Ui.Column(
            Ui.Row(
                Parts.Icon("heart", Palette.Mint, 36),
                Ui.Text("TEAM HEALTH", Look.Cap.On(Palette.Mist)).Flex(),
                Ui.Text("", Look.Hero.On(Palette.Paper)).As(out v.teamHealthValue)
            ).AlignTo(Align.Left).Gap(14).Padding(12, 0).Size(0, 64),
            Ui.Row(
                Parts.Button("Exit", exitPusher.Push, Look.QuietOnNight).Size(170, 104).OnBackKey().As(out v.exit),
                ready,
                Parts.Button("Cancel", v.OnCancel).Size(0, 104).Flex().As(out v.cancel),
                Parts.Button("Join team", joinPusher.Push, Look.QuietOnNight).Size(0, 104).Flex().As(out v.join)
            ).Gap(12),
            Ui.Text("", Look.Small.On(Palette.Mist).At(Align.Center)).As(out v.ConnectedServerValue)
        ).Gap(16).Padding(20, 20).Back(new(Palette.Night, new Corners(32, 32, 0, 0)));
    }
}
