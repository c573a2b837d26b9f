/*
 * Builds the battle's help popup from three columns, for skills, team and checkpoints, with a
 * single button to close it. Layout creates all three at once and keeps their scene objects in
 * fields, so that the controller can switch between them by activating one and deactivating the
 * others. The player list starts empty here and is filled when the view is enabled.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

[Template("ui/MissionInfo")]
public partial class RunBattleMissionInfoPV : ILayout<RunBattleMissionInfoPV>
{
    public static Element Layout(RunBattleMissionInfoPV v)
    {
        v.panelType = new(RunScreenPanels.MissionInfo);
        v.provider = new(StackName.Main.ProviderId);
        var skills = Ui.Column(
            Ui.Text("Three paces, three skills", Look.Title),
            Line("pace-fast", Palette.Coral, "Speed up: the top one wakes."),
            Line("pace-base", Palette.Sun, "Settle in: the middle one."),
            Line("pace-slow", Palette.Sky, "Slow down: the bottom one. Walking counts.")).Gap(20);
        var team = Ui.Column(
            Ui.Text("One heart for three", Look.Title),
            Ui.Make<PooledBattleRoleListHandler>().As(out v.roleList),
            Line("heart", Palette.Mint, "All of you share the bar with the heart."),
            Line("shield", Palette.Sun, "A shield: somebody holds the hits back."),
            Line("bolt", Palette.Coral, "A bright place: that skill is at work.")).Gap(20);
        var checkpoint = Ui.Column(
            Ui.Text("One every 50 meters", Look.Title),
            Line("pin", Palette.Sun, "The bar shows how far it is to the next."),
            Line("friends", Palette.Mint, "What anybody finds counts for all.")).Gap(20);
        (v.skillViewInfoReference, v.teamViewInfoReference, v.collectionViewInfoReference) = (skills.Object, team.Object, checkpoint.Object);

        // Declared before the button because the button's lambda captures the variable, while its
        // value can only come from the finished popup. The lambda reads it on a press, after the
        // assignment below.
        PanelPopper popper = null!;
        var popup = Parts.Popup(skills, team, checkpoint, Parts.Button("Got it", () => popper.Pop(), Look.Main).OnBackKey());
        popper = popup.Object.AddPopper(StackName.Main);
        return popup;
    }

    private static Element Line(string icon, Color color, string text) => Ui.Row(
        Ui.Layer(Parts.Icon(icon, Palette.Ink, 36).Place(Align.Center)).Back(new(color, 16)).Size(64, 64),
        Ui.Text(text, Look.Label).Flex()).AlignTo(Align.Left).Gap(16);
}
