/*
 * Turns game events into named analytics events with a few parameters. Callers use the public
 * methods, which gather the values and pass them to Report. Report logs the event on the device's
 * analytics and flushes it straight away. The other parts of the class share Report and the log
 * declared here.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Run;

namespace Trailvex.Client.Services;

/// <summary>Reports what players do, so that the game can get better.</summary>
public partial class ClientAnalyticsController : GameController<ClientAnalyticsController>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ClientAnalyticsController));

    /// <summary>
    /// One event name for three situations, told apart by their parameters: PartyCode when a party
    /// is left, MatchId when a battle is left, and none for a deep link.
    /// </summary>
    private const string acceptedInvitation = "player_accepted_mission_invitation";

    public void LogPlayerStartedRun(ActiveRun activeRun)
    {
        log.Info($"{nameof(LogPlayerStartedRun)}: started run [{activeRun.Definition?.Name}], MAID: [{activeRun.MissionAreaId}]");
        Report("player_started_run", new()
        {
            ["Content Definition"] = activeRun.Definition?.Name ?? "unknown",
            ["MissionAreaId"] = activeRun.MissionAreaId is { Length: > 0 } area ? area : "unknown",
        });
    }

    /// <summary>
    /// The elapsed time goes to the log alone. The reason is logged by name but reported as its
    /// number, so renumbering RunEndReason would change what reported values mean.
    /// </summary>
    public void LogPlayerFinishRun(ActiveRun activeRun, RunEndReason reason)
    {
        log.Info(
            $"{nameof(LogPlayerFinishRun)}: finished run [{activeRun.Definition?.Name}] after [{activeRun.TimeElapsed.TotalSeconds}] seconds, "
            + $"MAID [{activeRun.MissionAreaId}], reason: [{reason}]");
        Report("player_finished_run", new()
        {
            ["Content Definition"] = activeRun.Definition?.Name ?? "unknown",
            ["Reason"] = (int)reason,
        });
    }

    public void AcceptLocationPermissions() => Report("player_accept_location_permissions");
    public void StartIndoorTest() => Report("player_start_indoor_test");
    public void SubmitBug() => Report("player_submit_bug");
    public void AnticheatPlayerWarned() => Report("anticheat_warn");
    public void AnticheatPlayerResume() => Report("anticheat_resume");
    public void AnticheatPlayerKicked() => Report("anticheat_kick");

    public void PlayerLeavingPartyToAcceptMissionInvitation(string partyCode) => Report(acceptedInvitation, new() { ["PartyCode"] = partyCode });
    public void PlayerLeavingBattleToAcceptMissionInvitation(string matchId) => Report(acceptedInvitation, new() { ["MatchId"] = matchId });
    public void PlayerFollowingDeepLinkToAcceptMissionInvitation() => Report(acceptedInvitation);

    /// <summary>
    /// Flushes after each event, so it doesn't wait for a later one. Events without parameters pass
    /// null on to LogEvent.
    /// </summary>
    private static void Report(string name, Dictionary<string, object>? values = null)
    {
        Device.Analytics.LogEvent(name, values);
        Device.Analytics.Flush();
    }
}
