/*
 * Builds the join-team screen from top to bottom and stores its input, labels, list and button in
 * the fields that the rest of JoinTeamPV uses, so the layout must run before those methods are
 * called.
 */
using Trailvex.Client.Social;
using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

[Template("ui/JoinTeam")]
public partial class JoinTeamPV : ILayout<JoinTeamPV>
{
    public static Element Layout(JoinTeamPV v)
    {
        v.panelType = new(MatchmakingPanels.JoinTeam);
        v.provider = new(StackName.Main.ProviderId);
        // Declared early because the back button's callback is created before the screen that
        // carries the popper; the lambda reads the variable on click, after it has been assigned
        // below.
        PanelPopper popper = null!;
        var code = Parts.Field("Team code", "Six letters");
        v.teamCode = code.Component.RichTextInputFieldElement!;
        v.teamCode.OnValueChanged.Bind(v.EnteredCodeChanged);
        var screen = Parts.Screen(
            Parts.TopBar("Join a team", () => popper.Pop()),
            Ui.Column(
                Ui.Layer(Ui.Image("art/runners/noor").Size(170, 170).Place(Align.Center)).Size(0, 190),
                Ui.Text("Every team has a code. Noor carries them round, but a friend is faster.", Look.Body.At(Align.Center)),
                Ui.Space(8),
                code,
                Ui.Text("", Look.Label).Size(0, 60).As(out v.searchResult),
                Parts.Heading("Invitations"),
                Ui.Layer(Ui.Make<ReceivedInvitesListHandler>().As(out v.invitesList).Set(list => list.joinTeamPanel = v).Fill()).Flex(),
                Parts.MainButton("Join", v.TryJoin, "join-team").As(out v.join)
            ).Gap(12).Padding(20, 24));
        popper = screen.Object.AddPopper(StackName.Main);
        return screen;
    }
}
