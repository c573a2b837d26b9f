using Trailvex.Client.Datastore;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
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

    /// <summary>Reads the steps event and writes the goal state from its score alone. Without an event the state keeps its values.</summary>
    public async FrameTask RefreshStepCountGameEventDetails(bool ignoreCache = false)
    {
        stepsEventDetail = await EventsController.Instance.GetDailyStepsEventAsync(ignoreCache);
        if (stepsEventDetail == null)
            return;
        var isMet = IsCurrentStepGoalMet(false, out _, out var counted, out var required);
        WriteSteps(counted, required);
        DataStore.Set(DataPaths.StepCountingHasMetGoal, isMet);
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

    private static void WriteSteps(int counted, int required)
    {
        DataStore.Set(DataPaths.StepCountingTotalSteps, counted);
        DataStore.Set(DataPaths.StepCountingDisplaySteps, Math.Min(counted, required));
    }

    private static void WriteRewardClaimed() =>
        DataStore.Set(DataPaths.StepCountingRewardClaimed, stepsEventDetail is { ScoreBasedRewards: [{ Claimed: true }, ..] });

    /// <summary>The data store outlives a logout; the next player must not see this one's goal.</summary>
    private static void ResetGoalState()
    {
        stepsEventDetail = null;
        WriteSteps(0, 0);
        DataStore.Set(DataPaths.StepCountingHasMetGoal, false);
        DataStore.Set(DataPaths.StepCountingCurrentGoalIndex, 0);
        DataStore.Set<Gear?>(DataPaths.StepCountingSelectedGear, null);
        WriteRewardClaimed();
    }

    private void WriteStartingGoalState(EternalPlayerVariableDefinition tierVariable, EternalPlayerVariableDefinition gearVariable)
    {
        var tierNumber = GetSelectedTierNumberFromGameEventDetails(tierVariable, 1);
        var goalIndex = tierNumber >= 1 && tierNumber <= stepGoalTiers.Length ? tierNumber - 1 : 0; // the backend pays any other number as tier 1
        var (score, required) = (stepsEventDetail!.Score, stepGoalTiers[goalIndex].RequiredSteps);
        WriteSteps(score, required);
        DataStore.Set(DataPaths.StepCountingHasMetGoal, score >= required);
        DataStore.Set(DataPaths.StepCountingCurrentGoalIndex, goalIndex);
        DataStore.Set(DataPaths.StepCountingSelectedGear, GetSelectedGearFromGameEventPlayerDetails(gearVariable));
        WriteRewardClaimed();
    }

    /// <summary>Writes the steps, the local ones included. True, and nothing is written, when only the local steps meet the goal.</summary>
    private bool UpdateGoalProgress()
    {
        if (stepsEventDetail == null)
            return false;
        if (IsCurrentStepGoalMet(true, out _, out var counted, out var required) && !IsCurrentStepGoalMet(false))
            return true;
        WriteSteps(counted, required);
        return false;
    }
}
