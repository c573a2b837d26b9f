namespace Trailvex.Server;

internal static class RewardLists
{
    /// <summary>Takes rewards of the content one after the other, and gives what came of those that are due.</summary>
    public static async FrameTask<List<RunReward>> Collect(this IEnumerable<BaseReward> rewards, Func<BaseReward, FrameTask<RunReward?>> take)
    {
        var collected = new List<RunReward>();
        foreach (var reward in rewards)
            if (await take(reward) is { } due)
                collected.Add(due);
        return collected;
    }
}
