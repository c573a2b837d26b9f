namespace Trailvex.Server;

internal static class RewardLists
{
    /// <summary>Applies the rewards in order and returns the results of those that were due.</summary>
    public static async FrameTask<List<RunReward>> Collect(this IEnumerable<BaseReward> rewards, Func<BaseReward, FrameTask<RunReward?>> take)
    {
        var collected = new List<RunReward>();
        foreach (var reward in rewards)
            if (await take(reward) is { } due)
                collected.Add(due);
        return collected;
    }
}
