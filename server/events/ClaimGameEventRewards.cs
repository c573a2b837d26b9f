/*
 * Lets a player claim one reward entry of a live event or of one of its tasks. Run finds the event
 * and the task, and one of the two FindDue overloads checks that the entry has been earned and
 * returns its rewards. The claim is recorded before the rewards are applied, and the answer shows
 * the event through EventView.
 */
namespace Trailvex.Server;

internal sealed class ClaimGameEventRewards()
    : PlayerFunction<ClaimEventRewardsRequest, ClaimEventRewardsResponse>(GameEventFunctions.ClaimGameEventRewards)
{
    public override async FrameTask<ClaimEventRewardsResponse> Run(Call call, ClaimEventRewardsRequest request)
    {
        var gameEvent = call.Player.Events.Find(request.EventContextId);
        if (!gameEvent.AdmitsPlayer)
            throw NotDue();
        // Without a task id the entry is one of the event's own; a task id that is not found is
        // refused.
        var task = request.EventTaskContextId is { } id ? gameEvent.GetTask(id) ?? throw Unknown() : null;
        var rewards = task is null ? await FindDue(call, gameEvent, request.RewardEntryId) : await FindDue(task, request.RewardEntryId);

        // Built with the same method that EventView uses for its Claimed flags; with another form,
        // claimed rewards would still be shown as open.
        var key = EventView.Key(request.EventTaskContextId ?? gameEvent.ContextId, request.RewardEntryId!);
        call.ClaimOnce("event:" + key);
        gameEvent.ClaimedEntries.Add(key);
        gameEvent.HasChanged = true;
        // The initializers run in this order, so the event is described after the rewards have
        // been applied to it.
        return new ClaimEventRewardsResponse
        {
            Rewards = await rewards.Collect(reward => task is null ? reward.ApplyReward(gameEvent) : reward.ApplyReward(task)),
            GameEvent = await EventView.Of(gameEvent),
        };
    }

    /// <summary>
    /// Reaching the required points exactly is enough.
    /// </summary>
    private static async FrameTask<List<BaseReward>> FindDue(IEternalGameEventTaskContext task, string? entryId)
    {
        var entry = task.TheGameEventTask?.TaskRewards.Find(entry => entry.RewardEntryId == entryId) ?? throw Unknown();
        var required = (await entry.RequiredEventTaskPoints!.ProvideValueAsync(task)).AsIntOrZero();
        return task.Points >= required ? entry.Rewards : throw NotDue();
    }

    /// <summary>
    /// Looks among the score rewards first and then among the rank rewards; the entry is unknown
    /// only if neither list has it.
    /// </summary>
    private static async FrameTask<List<BaseReward>> FindDue(Call call, PlayerEvent gameEvent, string? entryId)
    {
        if (gameEvent.Content!.ScoreBasedRewards.Find(entry => entry.RewardEntryId == entryId) is { } byScore)
        {
            var required = (await byScore.RequiredEventScore!.ProvideValueAsync(gameEvent)).AsIntOrZero();
            return gameEvent.Score >= required ? byScore.Rewards : throw NotDue();
        }
        var byRank = gameEvent.Content.RankBasedRewards.Find(entry => entry.RewardEntryId == entryId) ?? throw Unknown();
        // Rank rewards are due only after the event has ended, which HasEarned checks together
        // with the player's place.
        return await EventRanking.HasEarned(call.Player, gameEvent, byRank) ? byRank.Rewards : throw NotDue();
    }

    private static Refusal Unknown() => new(PlayFabErrorCode.ContentNotFound, "Reward not found.");

    private static Refusal NotDue() => new(PlayFabErrorCode.InvalidRequest, "This reward can't be claimed.");
}
