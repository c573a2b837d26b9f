/*
 * Reports the audio settings at the start of a battle, the progress of a run's objectives, skipped
 * outdoor tutorials and watched reward ads. Apart from the audio event, these go through Report
 * and are flushed at once.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Run;

namespace Trailvex.Client.Services;

public partial class ClientAnalyticsController
{
    public void StartedBattleAudioConfigEvent()
    {
        log.Debug(nameof(StartedBattleAudioConfigEvent));
        // The datastore paths double as parameter names, so renaming a path also renames the
        // reported parameter. The values are read at the time of the call.
        Device.Analytics.LogEvent("player_started_battle_audio_config", new Dictionary<string, object>
        {
            [DataPaths.audioSettingsMusicEnabled] = DataStore.Get<bool>(DataPaths.audioSettingsMusicEnabled),
            [DataPaths.audioSettingsVibrationEnabled] = DataStore.Get<bool>(DataPaths.audioSettingsVibrationEnabled),
            [DataPaths.audioSettingsPlayerVoiceEnabled] = DataStore.Get<bool>(DataPaths.audioSettingsPlayerVoiceEnabled),
            [DataPaths.audioSettingsTeammateVoiceEnabled] = DataStore.Get<bool>(DataPaths.audioSettingsTeammateVoiceEnabled),
            [DataPaths.audioSettingsMasterVolume] = DataStore.Get<float>(DataPaths.audioSettingsMasterVolume),
        });
    }

    public void UpdateObjectiveDetail(ActiveRun run, BaseObjectiveDetail objective)
    {
        log.Debug(
            $"{nameof(UpdateObjectiveDetail)}: run: {run.Definition?.Name} obj: {objective.BaseObjective?.Name} state: {GetObjectiveStateLabel(objective)}");
        // The type of the objective chooses the event name, and both events carry the same
        // parameters.
        Report(objective is EnemyObjectiveDetail ? "player_enemy_objective" : "player_update_objective", new()
        {
            ["Content Definition"] = run.Definition?.Name ?? "unknown",
            ["Locally Simulated"] = run.IsLocallySimulated,
            ["Objective"] = objective.BaseObjective?.Name ?? "unknown",
            ["Completed"] = objective.IsCompleted,
            ["Failed"] = objective.IsFailed,
        });
    }

    /// <summary>
    /// Failure is tested first, so an objective that is both failed and completed reads "FAILED".
    /// One that is neither reads "STARTED". The label goes to the log above, while the event
    /// carries the two flags separately.
    /// </summary>
    public string GetObjectiveStateLabel(BaseObjectiveDetail objective) => objective.IsFailed ? "FAILED" : objective.IsCompleted ? "COMPLETED" : "STARTED";

    public void OutdoorTutorialSkipped() => Report("player_skipped_outdoor_tutorial");

    public void RewardedAdBonusRunRewards()
    {
        log.Info(nameof(RewardedAdBonusRunRewards));
        Report("bonus_run_rewarded_ad_watched");
    }
}
