using Trailvex.Client.Missions;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>Shows the rewards of the map and plays their sounds.</summary>
internal static class MapRewards
{
    /// <summary>For rewards that the backend has confirmed.</summary>
    public static FrameTask Display(List<RunReward> rewards) =>
        rewards.Count == 0 ? FrameTask.CompletedTask : RewardsController.Instance.DisplayRewards(new MapActionResult { Rewards = rewards });

    /// <summary>False for a reward that has no sound.</summary>
    public static bool TryPlayPickup(RunReward? reward, SoundEvent coins, SoundEvent exp, SoundEvent pulse, SoundEvent sparks)
    {
        var sound = reward switch
        {
            CurrencyRunReward => coins,
            PlayerExpRunReward => exp,
            ItemRunReward { Item: { } item } when item.Name.Contains("Pulse") => pulse,
            ItemRunReward { Item: { } item } when item.Name.Contains("Spark") => sparks,
            _ => null,
        };
        if (sound != null)
            WWiseHelper.PostEventWithoutCallback(sound);
        return sound != null;
    }
}
