/*
 * Turns live game state into analytics events for runs, objectives, audio settings and anticheat
 * actions. Run start and run end go through SendRunEvent, while objective and anticheat events use
 * the shared Send path; both queue the event and start a push at once. The audio settings event is
 * only queued and leaves with a later batch. Bodies are read from the run, the player and the data
 * store during the call, so call these methods while that state still describes the moment being
 * reported.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;

namespace Trailvex.Client.Services;

// The events of runs. Content that the client doesn't know is written as null: a report must never break the end of a run.
public partial class ClientAnalyticsController
{
    private const string StartedRun = "player_started_run";
    /// <summary>
    /// Shared by the start, finish and objective events, so that their rows can be matched on one
    /// key; a change here changes all three.
    /// </summary>
    private const string ContentDefinitionKey = "Content Definition";
    private const string LocallySimulatedKey = "Locally Simulated";

    /// <summary>
    /// Failure is tested first, so an objective that is both failed and completed reads FAILED.
    /// UpdateObjectiveDetail uses the label for its log line, while its event carries the two flags
    /// separately.
    /// </summary>
    public static string GetObjectiveStateLabel(BaseObjectiveDetail objective) =>
        objective.IsFailed ? "FAILED" : objective.IsCompleted ? "COMPLETED" : "STARTED";

    /// <summary>
    /// Missing content gets a substitute here: "unknown" for the names and 0 for the gear level.
    /// The finish event differs, with null and -1, so queries over both must handle each form.
    /// </summary>
    public void LogPlayerStartedRun(ActiveRun activeRun)
    {
        log.Info($"{nameof(LogPlayerStartedRun)}: started run [{activeRun.Definition?.Name}], MAID: [{activeRun.MissionAreaId}]");
        SendRunEvent(StartedRun, new()
        {
            [ContentDefinitionKey] = activeRun.Definition?.Name ?? "unknown",
            ["MissionAreaId"] = string.IsNullOrWhiteSpace(activeRun.MissionAreaId) ? "unknown" : activeRun.MissionAreaId,
            ["MissionAreaRecommendedGearLevel"] = FindMissionArea(activeRun)?.RecommendedGearLevel ?? 0,
        });
    }

    public void LogPlayerFinishRun(ActiveRun activeRun, RunEndReason reason)
    {
        log.Info($"{nameof(LogPlayerFinishRun)}: finished run [{activeRun.Definition?.Name}] after [{activeRun.TimeElapsed.TotalSeconds}] seconds, "
            + $"MAID [{activeRun.MissionAreaId}], reason: [{reason}]");
        var area = FindMissionArea(activeRun);
        // Both joined lists below walk this same collection, so entry n of the ids belongs to
        // entry n of the gear ids. A player without gear leaves an empty entry: gears 7, none and
        // 9 give "7,,9".
        var others = activeRun.RemotePlayers.Values;
        var player = PlayerController.Instance;
        SendRunEvent("player_finished_run", new()
        {
            [ContentDefinitionKey] = activeRun.Definition?.Name,
            ["Distance (KM)"] = activeRun.Speedometer.TotalDistance.Kilometers,
            ["Time"] = activeRun.TimeElapsed,
            ["Pace (kmph)"] = activeRun.Speedometer.LongAverageSpeed.KilometersPerHour,
            ["Run End Reason"] = reason,
            [LocallySimulatedKey] = activeRun.IsLocallySimulated,
            ["MissionAreaId"] = activeRun.MissionAreaId,
            ["MissionAreaRecommendedGearLevel"] = area?.RecommendedGearLevel ?? -1L,
            ["Is With Bots"] = others.Any(other => other.IsBot),
            ["Remote Player Ids"] = string.Join(',', others.Select(other => other.TitleId)),
            ["Remote Player Gear Ids"] = string.Join(',', others.Select(other => other.Gear?.Id)),
            ["Gear Level"] = player.EquippedGearLevel,
            ["Gear Name"] = player.EquippedGear?.DisplayName,
            ["Gear Role"] = player.EquippedGear?.Role?.Id,
            ["Content Definition ID"] = activeRun.Definition?.Id,
            ["Mission Required Player Level"] = area?.RequiredPlayerLevel ?? -1L,
        });
    }

    public void UpdateObjectiveDetail(ActiveRun run, BaseObjectiveDetail objective)
    {
        var (definition, name) = (run.Definition?.Name, objective.BaseObjective?.Name);
        log.Debug($"{nameof(UpdateObjectiveDetail)}: run: {definition} obj: {name} state: {GetObjectiveStateLabel(objective)}");
        // The detail's type picks only the event name; the body has the same keys either way.
        Send(objective is EnemyObjectiveDetail ? "player_enemy_objective" : "player_update_objective", new()
        {
            [ContentDefinitionKey] = definition,
            [LocallySimulatedKey] = run.IsLocallySimulated,
            ["Objective"] = name,
            ["Completed"] = objective.IsCompleted,
            ["Failed"] = objective.IsFailed,
        });
    }

    public void StartedBattleAudioConfigEvent()
    {
        log.Debug(nameof(StartedBattleAudioConfigEvent));
        // The body is built inside this call, so it holds the settings as they are now, although
        // the event waits for its batch. The data store paths double as event keys: renaming a
        // path renames the reported field.
        LogEvent("player_started_battle_audio_config", () => new()
        {
            [DataPaths.audioSettingsMusicEnabled] = DataStore.Get<bool>(DataPaths.audioSettingsMusicEnabled),
            [DataPaths.audioSettingsVibrationEnabled] = DataStore.Get<bool>(DataPaths.audioSettingsVibrationEnabled),
            [DataPaths.audioSettingsPlayerVoiceEnabled] = DataStore.Get<bool>(DataPaths.audioSettingsPlayerVoiceEnabled),
            [DataPaths.audioSettingsTeammateVoiceEnabled] = DataStore.Get<bool>(DataPaths.audioSettingsTeammateVoiceEnabled),
            [DataPaths.audioSettingsMasterVolume] = DataStore.Get<float>(DataPaths.audioSettingsMasterVolume),
        });
    }

    /// <summary>
    /// The log line gets this method's own name through CallerMemberName, so renaming the method
    /// changes the log but not the event. The device's service is flushed before the event is
    /// queued.
    /// </summary>
    public void AnticheatPlayerWarned() => DebugAndSend("anticheat_warn", flushDevice: true);
    public void AnticheatPlayerResume() => DebugAndSend("anticheat_resume", flushDevice: true);
    public void AnticheatPlayerKicked() => DebugAndSend("anticheat_kick", flushDevice: true);

    /// <summary>Null for an unknown area and for a run without one, such as a tutorial run.</summary>
    private static MissionArea? FindMissionArea(ActiveRun run) =>
        string.IsNullOrWhiteSpace(run.MissionAreaId) ? null : GameDataController.Instance.Get<MissionArea>(run.MissionAreaId);

    private void SendRunEvent(string eventName, Dictionary<string, object?> body)
    {
        // Queued first, so the event is already held if the device call below throws; Update would
        // then push it later.
        LogEvent(eventName, () => body);
        RecordCustomEventWithNoParameters(eventName);
        Flush();
    }
}
