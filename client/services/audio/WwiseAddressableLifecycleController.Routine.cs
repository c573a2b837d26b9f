/*
 * Runs the sound bank work as a single loop that sleeps on SoundbankCheckTcs and is woken by the
 * change listeners. On each pass it runs the steps whose flags are set, in a fixed order, and each
 * step loads banks for the state it finds at that moment. ManagementRoutineId decides which loop
 * may continue, so stopping or restarting takes effect between steps rather than in the middle of
 * a load. RunStep contains failures, so one failing step doesn't end the loop.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Services;

// The routine that sleeps until a flag is set and then runs the flagged steps, the most urgent first.
// Each step clears its flag before it reads anything, so that a change during the step brings another pass.
public partial class WwiseAddressableLifecycleController
{
    /// <summary>The routine that may keep running; 0 for none.</summary>
    private int ManagementRoutineId { get; set; }

    /// <summary>
    /// One source serves one sleep: a result wakes the routine, a cancellation ends it. A completed
    /// source must be replaced before the next wait.
    /// </summary>
    private FrameTaskSource SoundbankCheckTcs { get; set; } = new();

    /// <summary>
    /// These flags are raised by the listeners and cleared by the matching steps. Stopping the
    /// routine leaves them set, so the next start handles what is pending.
    /// </summary>
    private bool PartyMissionAreaUpdated { get; set; }
    private bool RemotePlayerUpdated { get; set; }
    private bool PlayerLevelHasUpdated { get; set; }
    private bool PlayerGearHasBeenRefreshed { get; set; }
    private bool MissionAreasListHasUpdated { get; set; }

    public void StartTheAsyncSoundbankManagementRoutine()
    {
        // The range starts at 1 because 0 means that no routine may run. A routine started earlier
        // holds another id and ends when it next checks.
        ManagementRoutineId = RandomUtils.NextInt(1, int.MaxValue);
        AsyncSoundbankManagementRoutine(ManagementRoutineId).Forget();
    }

    public void StopTheAsyncSoundbankManagementRoutine()
    {
        // Cancelling ends a routine that is asleep; the zero id below ends one that is busy, once
        // its current step has finished.
        SoundbankCheckTcs.TrySetCanceled();
        ManagementRoutineId = 0;
    }

    public async FrameTask AsyncSoundbankManagementRoutine(int routineId)
    {
        log.Info($"Wwise addressable lifecycle management routine with ID={routineId} is starting.");
        // A stop leaves a cancelled source behind, which would end this routine at its first wait.
        if (!SoundbankCheckTcs.IsPending)
            SoundbankCheckTcs = new();

        (Func<bool> IsDue, Func<FrameTask> Run)[] steps =
        [
            (() => PartyMissionAreaUpdated, EnsureSoundbanksLoadedForCurrentPartyMissionArea),
            (() => RemotePlayerUpdated, EnsureSoundbanksLoadedForCurrentRemotePlayersGear),
            (() => PlayerLevelHasUpdated, EnsureSoundBanksLoadedBasedOnPlayerLevelAsync),
            (() => PlayerGearHasBeenRefreshed, EnsureSoundBanksLoadedForPlayerGearAsync),
            (() => MissionAreasListHasUpdated, EnsureSoundbanksLoadedForCurrentMissionAreas),
        ];
        // Flags are checked before sleeping, so a change that arrived during the last pass, or
        // before the start, is handled without a new wake-up.
        while (ManagementRoutineId == routineId && (steps.Any(step => step.IsDue()) || await WaitForWakeUp()))
        {
            foreach (var (isDue, run) in steps)
            {
                // Checked again before every step. If the gear changes while the party step loads,
                // the gear step runs in this same pass; if the party area changes during the gear
                // step, it waits for the next pass.
                if (ManagementRoutineId == routineId && isDue())
                    await run();
            }
        }

        log.Info($"Wwise addressable lifecycle management routine with ID={routineId} is terminating.");
    }

    public FrameTask EnsureSoundbanksLoadedForCurrentPartyMissionArea() => RunStep("the player's currently joined party", async () =>
    {
        PartyMissionAreaUpdated = false;
        var party = PartyController.Instance;
        if (party.IsPartyLeader)
            log.Debug("Player is party leader. Audio banks should already be downloaded for the current party mission area.");
        else if (party.MissionArea is { } area)
            await InternalLoadSoundbanksForMissionAreaAsync(area);
        else
            log.Debug("Current party mission area is null. Cannot download audio banks. Maybe the player left the party.");
    });

    /// <summary>
    /// Players with the same gear cause one load. Those without gear share the null key and
    /// collapse into one null entry, which the loader skips.
    /// </summary>
    public FrameTask EnsureSoundbanksLoadedForCurrentRemotePlayersGear() => RunStep("the remote player's gear", async () =>
    {
        RemotePlayerUpdated = false;
        foreach (var gear in GetRemotePlayers().Select(player => player.Gear).DistinctBy(gear => gear?.Id))
            await InternalLoadSoundbanksForGearAsync(gear);
    });

    public FrameTask EnsureSoundBanksLoadedBasedOnPlayerLevelAsync() => RunStep("player's current level", () =>
    {
        PlayerLevelHasUpdated = false;
        var player = PlayerController.Instance;
        // Includes all levels up to the current one, not just the newest: with entries for levels
        // 1, 5 and 10, a level 7 player gets the banks of 1 and 5. A missing configuration yields
        // an empty list.
        var reached = (player.LevelUpConfig?.LevelingEntries ?? []).Where(entry => entry.PlayerLevel <= player.LocalPlayerLevel);
        return InternalLoadListOfSoundBanksAsync([.. reached.SelectMany(entry => entry.SoundBanks)]);
    });

    public FrameTask EnsureSoundBanksLoadedForPlayerGearAsync() => RunStep("player's equipped gear", () =>
    {
        PlayerGearHasBeenRefreshed = false;
        return InternalLoadSoundbanksForGearAsync(PlayerController.Instance.EquippedGear);
    });

    public FrameTask EnsureSoundbanksLoadedForCurrentMissionAreas() => RunStep("the current list of available mission areas", async () =>
    {
        MissionAreasListHasUpdated = false;
        // An area with no bank list, or an empty one, counts as ready. That keeps empty lists out
        // of the Average below, which would throw on them.
        GetAvailableMissionAreas().Unzip(out var ready, out var toLoad, area => area.SoundBanks?.All(bank => bank.GetLoadState().IsLoaded()) ?? true);
        foreach (var area in ready)
            PublishProgress(area, ProgressValue.Completed);
        // Published for all waiting areas before any load begins, since the last one may wait long
        // for its turn. Two banks at 1 and 0.5 show as 0.75.
        foreach (var area in toLoad)
            PublishProgress(area, new(area.SoundBanks.Average(bank => bank.GetAddressableBankDownloadProgress().Value)));
        foreach (var area in toLoad)
            await InternalLoadSoundbanksForMissionAreaAsync(area);
    });

    /// <summary>
    /// Logs an exception and returns normally. The step has already cleared its flag, so a failed
    /// step runs again only after another change raises it.
    /// </summary>
    private static async FrameTask RunStep(string subject, Func<FrameTask> step)
    {
        try
        {
            // Invoked inside the try so that steps without async, which can throw before they
            // return a task, are covered too.
            await step();
        }
        catch (Exception e)
        {
            log.Error($"An unexpected error occurred while attempting to load sound banks for {subject}.", e);
        }
    }

    /// <summary>A copy: players may come and go while their banks load.</summary>
    private static List<BasePlayerDetail> GetRemotePlayers()
    {
        // A party takes precedence over a run. Its player list is filtered for the local player,
        // whereas the run's RemotePlayers are taken as they are.
        if (PartyController.Instance is { IsInParty: true } party)
            return [.. party.Players.Where(IsRemote)];
        return ActiveRunController.Instance is { IsInRun: true, CurrentRun: { } run } ? [.. run.RemotePlayers.Values] : [];
    }

    /// <summary>The first-time areas, then the scheduled ones that the player's level allows, the easiest first.</summary>
    private static IEnumerable<MissionArea> GetAvailableMissionAreas()
    {
        var scheduled = MissionAreasController.Instance.OpenMissionAreas.OrderBy(area => area.RequiredPlayerLevel);
        return GameDataController.Instance.GetAllOfType<FTUEMissionArea>().Concat(scheduled);
    }

    /// <summary>False when the routine is stopped instead.</summary>
    private async FrameTask<bool> WaitForWakeUp()
    {
        try
        {
            await SoundbankCheckTcs.Task;
        }
        catch (OperationCanceledException)
        {
            return false;
        }

        // Replaced before the frame's wait, so a change during that frame completes the new
        // source. At worst this causes one extra pass with no step due; keeping the old source
        // would make every later wait return at once.
        SoundbankCheckTcs = new();
        // Wait a frame: the steps read state that the run and party controllers derive from the same message, possibly later.
        await FrameTask.NextFrame();
        return true;
    }
}
