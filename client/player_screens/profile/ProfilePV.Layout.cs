/*
 * Builds the element tree of the profile screen: a top bar, a header with level and gear, the
 * statistics grid and the player's own buttons. Hero, Level and Figures each build a section and
 * store its parts in the view's fields, which SetDisplay and the other methods rely on. Layout
 * also creates the statistic definitions and rank colours that are read later. Some button
 * handlers need components that exist only after their button, so they capture a local variable
 * that is assigned afterwards.
 */
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Social;
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

[Template("ui/Profile")]
public partial class ProfilePV : ILayout<ProfilePV>
{
    /// <summary>
    /// The insets of the level card and of the strip below the gear are worked out from this, so
    /// they follow when it changes.
    /// </summary>
    private const float HeroHeight = 352;

    public static Element Layout(ProfilePV v)
    {
        v.panelTypeRef = new(PlayerPanels.Profile);
        // At least one colour is needed, because ShowTopGear limits its index to Length - 1.
        v.colorScale = [Palette.StrikerTint, Palette.GuardTint, Palette.MenderTint];
        v.missionsDefinition = Figure("Missions", "check", NumericDisplay.Integer);
        v.enemiesDefeatedDefinition = Figure("Enemies defeated", "skull", NumericDisplay.Integer);
        v.distanceTraveledDefinition = Figure("{0}", "distance", NumericDisplay.Floating, isDistance: true);
        // The name is only a starting value: SetDisplay replaces it with one that contains the
        // player's pace unit.
        v.avgBaselinePaceDefinition = Figure("Baseline pace", "run", NumericDisplay.Pace, isDistance: true);

        // The top bar's handler captures this variable, but the popper is added to the finished
        // screen. It is therefore null while the tree is built and set before a press can come.
        PanelPopper popper = null!;
        var share = Parts.IconButton("share", v.OnClickShare, Look.QuietOnNight).Name("Share");
        var more = Parts.IconButton("more", v.OnOpenContextMenuButton, Look.QuietOnNight).Name("More");
        var gameCenter = Parts.IconButton("trophy", v.ShowGameCenter, Look.QuietOnNight).Inactive();
        (v.shareButton, v.contextMenuButton, v.gameCenterButton) = (share.Object, more.Object, gameCenter.Object);
        var content = Ui.Scroll(out _, Ui.Column(Hero(v), Figures(v)));
        var nobody = Parts.Empty("enemies/fogfox", "The fog has this one. Come back in a moment.").Inactive();
        (v.content, v.nobody) = (content.Object, nobody.Object);
        // Content and empty state share a layer because they take each other's place: SetDisplay
        // activates exactly one of them.
        var screen = Parts.Screen(Parts.TopBar(Parts.Title("").As(out v.playerName), () => popper.Pop(), gameCenter, share, more), Ui.Layer(content, nobody));
        popper = screen.Object.AddPopper(StackName.Main);

        // An empty layer that becomes the parent of each opened menu. The offset by the bar's
        // height keeps the menu clear of the top bar.
        var menu = Ui.Layer().Place(Align.TopRight, -20, -Parts.BarHeight);
        (v.contextMenuPrefab, v.contextMenuPlace) = (Ui.Template<RelationshipManagementContextMenu>(), menu.Transform);
        return Ui.Layer(screen, menu).Fill();
    }

    /// <summary>The header: the player's level above a podium of the top gear.</summary>
    private static Element Hero(ProfilePV v)
    {
        // The row is made ahead of the layer because FillWith needs both the list handler and its
        // element. It stays empty until ShowTopGear runs.
        var gear = Ui.Row().AlignTo(Align.Bottom).Gap(14).With(out v.topGearList);
        v.topGearList.FillWith<TopGearListItem>(gear);
        // The same 12 units are used three times: the background ends 12 above the bottom, the
        // gear is raised by 12, and the brown strip fills the space below. The level card is left
        // with 352 - 20 - (352 - 132) = 112 units of height.
        return Ui.Layer(
            Ui.Layer(Ui.Image("art/scenes/river-meadow").Size(540, 1170).Place(Align.Top, 0, 180)).Back(new(Palette.Sky)).Clip().Fill(0, 0, 0, 12),
            Level(v).Fill(20, 20, 20, HeroHeight - 132),
            gear.Place(Align.Bottom, 0, 12),
            Ui.Shape(new(new Color(0.55f, 0.38f, 0.22f), new Corners(0, 0, 8, 8))).Fill(20, HeroHeight - 12, 20)
        ).Size(0, HeroHeight);
    }

    private static Element Level(ProfilePV v)
    {
        var bar = PlayerLevelProgressBar.Layout(out v.playerLevelProgress);
        // The status shares a line with the experience text, but they don't appear together:
        // SetDisplay shows the text only to the local player, ShowRelationship the status only for
        // a friend.
        var status = Ui.Row(
            Ui.Shape(new(Palette.Off, 9, Palette.Paper, 2)).As(out v.onlineStatusImage).Size(18, 18),
            Ui.Text("", Look.Label.On(Palette.Paper)).As(out v.onlineStatusText)).AlignTo(Align.Left).Gap(10);
        (v.xpSection, v.onlineStatusSection) = (bar.Object, status.Object);
        return Ui.Row(
            Ui.Image("art/tokens/xp").Size(76, 76),
            Ui.Column(
                Ui.Row(
                    Ui.Text("LEVEL", Look.Cap.On(Palette.Mist)),
                    Ui.Text("", Look.Title.On(Palette.Paper)).As(out v.playerLevel).Flex(),
                    Ui.Text("", Look.Label.On(Palette.Paper) with { TabularFigures = true }).As(out v.playerExp),
                    status
                ).AlignTo(Align.Left).Gap(14),
                bar
            ).Gap(8).Flex()
        ).AlignTo(Align.Left).Back(Look.NightCard).Padding(22, 0).Gap(18);
    }

    private static Element Figures(ProfilePV v)
    {
        // ProfilePVC.KeyOf depends on the two columns: it treats the first two cards as the top
        // row and the last two as the bottom row.
        var figures = Ui.Grid(2, new(0, 116)).Gap(14).With(out v.statisticsListHandler);
        v.statisticsListHandler.ContentRoot = figures.Transform;
        // Created before the row because BaselinePaceVB, which sits on the other label, is handed
        // this one as its ownUnitLabel.
        var converted = Ui.Text("", Look.Note.On(Palette.Ink) with { Weight = FontWeight.Bold });
        var pace = Ui.Row(
            Ui.Text("", Look.Note).With<Element<Label>, BaselinePaceVB>(text =>
            {
                text.defaultPace = Assets.Get<FloatVariable>("variables/DefaultPace");
                (text.prependText, text.ownUnitLabel) = ("Baseline now: ", converted.Component);
            }),
            converted
        ).AlignTo(Align.Center).Gap(6).Size(0, 32);
        // Assigned by With on the next line; the handler reads the variable only when the button
        // is pressed.
        ChangeNameButton changeName = null!;
        var name = Parts.Button("Change name", () => changeName.OnChangeNameButtonPressed(), icon: "person").With(out changeName);
        // The pusher is added to the button's own object, so the button has to exist first and its
        // handler captures the variable.
        PanelPusher settingsPusher = null!;
        var settings = Parts.IconButton("settings", () => settingsPusher.Push()).Size(88, 76).Name("Settings");
        settingsPusher = settings.Object.AddPusher(StackName.Main, SettingsPanels.Settings);
        var own = Ui.Row(name.Flex(), settings).Gap(12);
        (v.paceLabel, v.changeNameButton, v.ownButtons) = (pace.Object, name.Object, own.Object);
        // Piece 0, "Recent", passes true for showLimited and piece 1 passes false. Changing the
        // order of the tabs means changing this test and the starting tab in
        // ProfilePVC.ViewWillAppear.
        return Ui.Column(
            Parts.Tabs(piece => v.OnSwitchShowTimePeriod(piece == 0), ("clock", "Recent"), ("star", "All time")).As(out v.timeSelector),
            figures,
            pace,
            own
        ).Padding(20, 18).Gap(16);
    }

    /// <summary>
    /// The icon is a name within art/icons. Baseline pace counts as a distance here too, since its
    /// value depends on the distance unit.
    /// </summary>
    private static StatisticDisplay Figure(string name, string icon, NumericDisplay style, bool isDistance = false) =>
        new() { Name = name, Image = Assets.Get<Sprite>($"art/icons/{icon}"), DisplayStyle = style, ConvertToPreferredDistanceUnit = isDistance };
}
