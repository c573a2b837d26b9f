/*
 * Gives the panels of lobbies and parties constant paths, and ties each path through its attribute
 * to a controller type, a view type and the stack it belongs to. Callers push a panel by its
 * constant, as the lobby's footer does with ConfirmExitLobby and JoinTeam.
 */
using Trailvex.Client.UI;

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

    /// <summary>
    /// Names the general controller and view types instead of a pair of its own, as the two panels
    /// below do.
    /// </summary>
    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Main)]
    public const string ConfirmExitLobby = "panels/ConfirmExitLobby";

    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Main)]
    public const string TeamConnectionError = "panels/TeamConnectionError";

    [Panel<PanelViewControllerBehaviour, PanelViewBase>(StackName.Main)]
    public const string TurnOffWifi = "panels/TurnOffWifi";

    /// <summary>
    /// The toasts share one controller and view pair, so only the path tells them apart.
    /// </summary>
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
