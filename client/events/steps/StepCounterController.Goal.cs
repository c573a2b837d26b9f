using Trailvex.Client.Datastore;
using Trailvex.Client.Missions;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

// The day's goal: its state in the data store, a change of tier and the claim.
public partial class StepCounterController
{
    [Authored] private StepGoalTier[] stepGoalTiers = [];
    [Authored] private GearAssetReference defaultGearAssetRef = null!;
    [Authored] private EternalPlayerVariableDefinitionAssetReference selectedGearTypeVariable = null!;
    [Authored] private EternalPlayerVariableDefinitionAssetReference selectedTierNumberVariable = null!;

    /// <summary>The steps event as it was last read; its score is the day's registered steps. Null when there was none.</summary>
    public static GameEventDetail? stepsEventDetail { get; private set; }

    /// <summary>Tier number k is element k - 1.</summary>
    public static StepGoalTier[] StepGoalTiers => Instance.stepGoalTiers;

    /// <summary>Null until it is loaded.</summary>
    public static Gear? DefaultGear => Instance.defaultGearAssetRef.Cached;

    /// <summary>The last lock-in has failed, though the backend may have stored it. Until the next one, each renewal of the events reads the goal.</summary>
    internal bool IsGoalUnsure { get; set; }

    private static int StoredGoalIndex => DataStore.GetOrDefault(DataPaths.StepCountingCurrentGoalIndex, 0);

    /// <summary>An index outside the tiers gives the nearest tier.</summary>
    public static StepGoalTier GetTier(int goalIndex) => StepGoalTiers[Math.Clamp(goalIndex, 0, StepGoalTiers.Length - 1)];

    /// <summary>The tier number, from 1, that the backend has stored for the player.</summary>
    public static int GetSelectedTierNumberFromGameEventDetails(EternalPlayerVariableDefinition selectedTierVar, int defaultTier) =>
        (GetPlayerValue(selectedTierVar) as INumericValue ?? selectedTierVar.StartingValue as INumericValue)?.AsInt() ?? defaultTier;

    public static Gear? GetSelectedGearFromGameEventPlayerDetails(EternalPlayerVariableDefinition selectedGearVar) =>
        (GetPlayerValue(selectedGearVar) as GearValue)?.TheValue ?? (selectedGearVar.StartingValue as GearValue)?.TheValue ?? DefaultGear;

    public bool IsCurrentStepGoalMet(bool includeLocallyCollectedSteps) => IsCurrentStepGoalMet(includeLocallyCollectedSteps, out _, out _, out _);

    /// <param name="includeLocallyCollectedSteps">Also counts the steps that the backend has not registered yet.</param>
    public bool IsCurrentStepGoalMet(bool includeLocallyCollectedSteps, out int stepGoalTierIdx, out int stepsCounted, out int stepsRequired)
    {
        stepGoalTierIdx = StoredGoalIndex;
        stepsCounted = stepsEventDetail?.Score ?? 0;
        if (includeLocallyCollectedSteps)
            stepsCounted += stepCountSamples?.CollectedStepsCount ?? 0;
        stepsRequired = GetTier(stepGoalTierIdx).RequiredSteps;
        return stepsCounted >= stepsRequired;
    }

    /// <summary>Reads the steps event and writes the goal state. Without an event, the last one and its state stay.</summary>
    public async FrameTask RefreshStepCountGameEventDetails()
    {
        if (await EventsController.Instance.GetDailyStepsEventAsync() is not { } current)
            return;
        stepsEventDetail = current;
        WriteSteps();
        DataStore.Set(DataPaths.StepCountingHasMetGoal, IsCurrentStepGoalMet(false));
        WriteRewardClaimed();
    }

    /// <summary>Applies a goal that the player has locked in. The steps so far are uploaded before the tier changes.</summary>
    public async FrameTask OnStepGoalChanged(int currentIndex, Gear? currentSelectedGear)
    {
        if (currentIndex != StoredGoalIndex)
            await SendCollectedStepCountSamplesToTheServerAsync();
        DataStore.Set(DataPaths.StepCountingCurrentGoalIndex, currentIndex);
        DataStore.Set(DataPaths.StepCountingSelectedGear, currentSelectedGear);
        await RefreshStepCountGameEventDetails();
    }

    /// <summary>Claims and displays the day's reward. False when there is none, or the request fails.</summary>
    public async FrameTask<bool> OnClaimReward()
    {
        if (stepsEventDetail is not { ScoreBasedRewards: [var reward, ..] } detail)
            return false;
        if (await EventsController.Instance.ClaimGameEventRewards(detail.ContextId, reward.RewardEntryId) is not { } response)
            return false;
        DataStore.Set(DataPaths.StepCountingRewardClaimed, true);
        var refresh = RefreshStepCountGameEventDetails();
        await RewardsController.Instance.DisplayRewards(response);
        await refresh;
        return true;
    }

    private static IValue? GetPlayerValue(EternalPlayerVariableDefinition variable) =>
        variable.StartingValue is { } starting ? EventsController.Instance.PlayerVariablesData?.GetOrDefaultValue(variable.Id, starting) : null;

    private static void WriteRewardClaimed() =>
        DataStore.Set(DataPaths.StepCountingRewardClaimed, stepsEventDetail is { ScoreBasedRewards: [{ Claimed: true }, ..] });

    /// <summary>The data store outlives a logout; the next player must not see this one's goal.</summary>
    private static void ResetGoalState()
    {
        stepsEventDetail = null;
        DataStore.Set(DataPaths.StepCountingTotalSteps, 0);
        DataStore.Set(DataPaths.StepCountingDisplaySteps, 0);
        DataStore.Set(DataPaths.StepCountingHasMetGoal, false);
        DataStore.Set(DataPaths.StepCountingCurrentGoalIndex, 0);
        DataStore.Set<Gear?>(DataPaths.StepCountingSelectedGear, null);
        WriteRewardClaimed();
    }

    /// <summary>Reads the goal, and follows it from now on.</summary>
    private FrameTask StartGoal()
    {
        EventsController.Instance.OnUpdatedGameEventsCache += OnGameEventsUpdated;
        return ReadGoal();
    }

    /// <summary>Reads the tier and the gear that the backend has stored for the player, and the steps event.</summary>
    private async FrameTask ReadGoal()
    {
        var (tierVariable, gearVariable) = await FrameTask.WhenAll(selectedTierNumberVariable.LoadCached(), selectedGearTypeVariable.LoadCached());
        var tierNumber = GetSelectedTierNumberFromGameEventDetails(tierVariable, 1);
        var goalIndex = tierNumber >= 1 && tierNumber <= stepGoalTiers.Length ? tierNumber - 1 : 0; // the backend pays any other number as tier 1
        DataStore.Set(DataPaths.StepCountingCurrentGoalIndex, goalIndex);
        DataStore.Set(DataPaths.StepCountingSelectedGear, GetSelectedGearFromGameEventPlayerDetails(gearVariable));
        await RefreshStepCountGameEventDetails();
    }

    private void OnGameEventsUpdated(List<GameEventDetail> gameEvents)
    {
        if (gameEvents.Count > 0) // none are left at a logout
            (IsGoalUnsure ? ReadGoal() : RefreshStepCountGameEventDetails()).Forget();
    }

    /// <summary>Writes the day's steps, the local ones included.</summary>
    private void WriteSteps()
    {
        IsCurrentStepGoalMet(true, out _, out var counted, out var required);
        DataStore.Set(DataPaths.StepCountingTotalSteps, counted);
        DataStore.Set(DataPaths.StepCountingDisplaySteps, Math.Min(counted, required));
    }
}
