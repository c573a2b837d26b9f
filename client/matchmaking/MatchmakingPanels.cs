using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

/// <summary>The panels of lobbies and parties.</summary>
[Panels]
public static class MatchmakingPanels
{
    [Panel<LobbyPVC, LobbyPV>(StackName.Main)]
    public const string Lobby = "panels/Lobby";

    [Panel<PartyInviteInfoPVC, PartyInviteInfoPV>(StackName.Main)]
    public const string PartyInvite = "panels/PartyInvite";

    [Panel<JoinTeamPVC, JoinTeamPV>(StackName.Main)]
    public const string JoinTeam = "panels/JoinTeam";

    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Main)]
    public const string ConfirmExitLobby = "panels/ConfirmExitLobby";

    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Main)]
    public const string TeamConnectionError = "panels/TeamConnectionError";

    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Main)]
    public const string TurnOffWifi = "panels/TurnOffWifi";

    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string CodeCopiedToast = "panels/CodeCopiedToast";

    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string MissionAreaChangedToast = "panels/MissionAreaChangedToast";

    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string MissionAreaNotAvailableToast = "panels/MissionAreaNotAvailableToast";

    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string PartyNetworkFullToast = "panels/PartyNetworkFullToast";

    [Panel<ToastPVC, ToastPV>(StackName.Toast)]
    public const string PartyConnectFailedToast = "panels/PartyConnectFailedToast";
}
