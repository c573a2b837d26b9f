using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>One of the daily step goals that a player can choose. Its variables are loaded at start-up.</summary>
[Serializable]
public class StepGoalTier
{
    public GameEventVariableDefinitionAssetReference stepsRequiredReference = null!;
    public GameEventVariableDefinitionAssetReference sparksRewardAmountReference = null!;

    public GameEventVariableDefinition? stepsRequired => stepsRequiredReference.Cached;
    public GameEventVariableDefinition? sparksRewardAmount => sparksRewardAmountReference.Cached;

    /// <summary>The starting value of <see cref="stepsRequired"/>.</summary>
    public int RequiredSteps => ((IntValue)stepsRequired!.StartingValue!).Value;

    /// <summary>The starting value of <see cref="sparksRewardAmount"/>.</summary>
    public int RewardedSparks => ((IntValue)sparksRewardAmount!.StartingValue!).Value;

    internal FrameTask Load() => FrameTask.WhenAll(stepsRequiredReference.LoadCached(), sparksRewardAmountReference.LoadCached());
}
