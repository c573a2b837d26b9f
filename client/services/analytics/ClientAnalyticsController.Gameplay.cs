/*
 * Logs events for mission invitations, pace settings, indoor runs, gear details and rewarded ads.
 * The three invitation methods meet in LogPlayerAcceptingMissionInvitation, which sends one event
 * whose payload shows where the player came from. The others each have an event name of their own,
 * with a payload only where there is a value to report.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Services;

// The events of invitations, pace settings, indoor mode, gear and rewarded ads. Paces are in km/h.
public partial class ClientAnalyticsController
{
    /// <summary>
    /// Shared by the lock-in and the testing event, so that their values can be compared.
    /// ChangeIndoorTestPace reports under SlowPace instead.
    /// </summary>
    private const string PaceKey = "PaceValueKmh";

    /// <summary>
    /// A null argument leaves its key out instead of sending a null value. Leaving a party gives
    /// only PartyCode, leaving a battle gives only MatchId, and a deep link gives an empty payload.
    /// </summary>
    public void LogPlayerAcceptingMissionInvitation(string? partyCode, string? matchId) => LogEvent("player_accepted_mission_invitation", () =>
    {
        Dictionary<string, object?> body = [];
        if (partyCode != null)
            body["PartyCode"] = partyCode;
        if (matchId != null)
            body["MatchId"] = matchId;
        return body;
    });

    public void PlayerLeavingPartyToAcceptMissionInvitation(string partyCode) => LogPlayerAcceptingMissionInvitation(partyCode, null);
    public void PlayerLeavingBattleToAcceptMissionInvitation(string matchId) => LogPlayerAcceptingMissionInvitation(null, matchId);
    public void PlayerFollowingDeepLinkToAcceptMissionInvitation() => LogPlayerAcceptingMissionInvitation(null, null);

    public void ClosePaceSettingPanelNoLockin() => InfoAndSend("player_closed_pace_no_lockin");
    /// <summary>
    /// Closing with the default pace is an event of its own and carries no value; only
    /// ClosePaceSettings reports the pace.
    /// </summary>
    public void ClosePaceSettingsDefault() => InfoAndSend("player_closed_pace_default_lockin");
    public void ClosePaceSettings(float pace) => InfoAndSend("player_closed_pace_lockin", new() { [PaceKey] = pace });
    public void TestPaceSettings(float pace) => InfoAndSend("player_closed_pace_testing", new() { [PaceKey] = pace });

    public void StartIndoorTest() => DebugAndSend("player_start_indoor_test");
    public void IndoorMissionStarted() => DebugAndSend("player_start_indoor_mission");
    public void IndoorMissionQuitEarly() => DebugAndSend("player_quit_indoor_mission");
    public void IndoorMissionCompleted() => DebugAndSend("player_completed_indoor_mission");

    public void ChangeIndoorTestPace(float pace)
    {
        log.Debug($"{nameof(ChangeIndoorTestPace)}: pace: {pace}");
        LogEvent("player_change_indoor_pace", () => new() { ["SlowPace"] = pace });
    }

    /// <summary>
    /// The three flags are reported as the caller worked them out, and nothing here checks them
    /// against each other. The level is looked up when LogEvent builds the payload, so the gear and
    /// the instance must still be usable then.
    /// </summary>
    public void OpenGearDetailsPanel(Gear gear, InventoryItemInstance? itemInstance, bool affordable, bool canAffordWithCurrency, bool canWithExpAfford)
    {
        log.Info($"{nameof(OpenGearDetailsPanel)}: {gear.DisplayName}");
        LogEvent("player_opened_gear_details", () => new()
        {
            ["canAfford"] = affordable,
            ["canAffordWithCurrency"] = canAffordWithCurrency,
            ["canWithExpAfford"] = canWithExpAfford,
            ["gearId"] = gear.Id,
            ["gearName"] = gear.DisplayName,
            ["gearLevel"] = gear.GetGearLevel(itemInstance).Level,
        });
    }

    public void RewardedAdRefreshTasksEvent() => InfoAndSend("daily_task_refresh_rewarded_ad_watched");
    public void RewardedAdBonusRunRewards() => InfoAndSend("bonus_run_rewarded_ad_watched");
}
