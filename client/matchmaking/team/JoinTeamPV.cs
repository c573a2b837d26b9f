namespace Trailvex.Client;

[Template("ui/JoinTeam")]
public partial class JoinTeamPV : PanelViewSelfController<JoinTeamPVC>, ILayout<JoinTeamPV>
{
    public static Element Layout(JoinTeamPV v) => Ui.Layer();
}
