namespace Trailvex.Client;

[Template("ui/Lobby")]
public partial class LobbyPV : PlayerListPV<LobbyPVC>, ILayout<LobbyPV>
{
    public static Element Layout(LobbyPV v) => Ui.Layer();
}
