namespace Trailvex.Client;

[Template("ui/PartyInvite")]
public partial class PartyInviteInfoPV : PanelViewSelfController<PartyInviteInfoPVC>, ILayout<PartyInviteInfoPV>
{
    public static Element Layout(PartyInviteInfoPV v) => Ui.Layer();
}
