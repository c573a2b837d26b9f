/*
 * Pays out one reward entry of a game event, earned by task points, event score or final rank. Run
 * picks FindInTask or FindInEvent by whether the request names a task. Either one checks the
 * conditions and returns a key with a delegate that grants the rewards, so nothing is granted
 * until Run has recorded the claim under that key.
 */
namespace Trailvex.Server;

[CloudFunction("ClaimGameEventRewards")]
internal sealed class ClaimGameEventRewards : ICloudFunction<ClaimEventRewardsRequest, ClaimEventRewardsResponse>
{
    public async FrameTask<ClaimEventRewardsResponse> Run(Call call, ClaimEventRewardsRequest request)
    {
        var gameEvent = call.Player.Events.Find(request.EventContextId);
        if (!gameEvent.AdmitsPlayer)
            throw NotDue();
        var (key, rewards) = request.EventTaskContextId is { } task
            ? await FindInTask(gameEvent, task, request.RewardEntryId)
            : await FindInEvent(call, gameEvent, request.RewardEntryId);

        // The claim is recorded before rewards() is called below. Initializers run in order, so
        // the event's view is built after the rewards are applied.
        call.ClaimOnce("event:" + key);
        gameEvent.ClaimedEntries.Add(key);
        gameEvent.HasChanged = true;
        call.Player.Events.Look();
        return new ClaimEventRewardsResponse { Rewards = await rewards(), GameEvent = await EventView.Of(gameEvent) };
    }

    private static async FrameTask<(string Key, Func<FrameTask<List<RunReward>>> Grant)> FindInTask(PlayerEvent gameEvent, string taskContextId, string? entryId)
    {
        var task = gameEvent.GetTask(taskContextId) ?? throw Unknown();
        var entry = task.TheGameEventTask?.TaskRewards.Find(entry => entry.RewardEntryId == entryId) ?? throw Unknown();
        // The requirement is evaluated for this task, and reaching it exactly is enough: with 50
        // required, 50 points pass and 49 don't.
        var required = (await entry.RequiredEventTaskPoints!.ProvideValueAsync(task)).AsIntOrZero();
        return task.Points >= required ? (EventView.Key(taskContextId, entry), () => entry.Rewards.Collect(reward => reward.ApplyReward(task))) : throw NotDue();
    }

    private static async FrameTask<(string Key, Func<FrameTask<List<RunReward>>> Grant)> FindInEvent(Call call, PlayerEvent gameEvent, string? entryId)
    {
        // Score entries are searched first, so an id found there is never looked up among the rank
        // entries. They can be claimed while the event still runs.
        if (gameEvent.Content!.ScoreBasedRewards.Find(entry => entry.RewardEntryId == entryId) is { } byScore)
        {
            var required = (await byScore.RequiredEventScore!.ProvideValueAsync(gameEvent)).AsIntOrZero();
            return gameEvent.Score >= required ? (EventView.Key(gameEvent.ContextId, byScore), () => byScore.Rewards.Collect(reward => reward.ApplyReward(gameEvent))) : throw NotDue();
        }
        var byRank = gameEvent.Content.RankBasedRewards.Find(entry => entry.RewardEntryId == entryId) ?? throw Unknown();
        // A rank counts only once the event is over, since it can shift until then; the database
        // isn't asked before that.
        return call.Now > gameEvent.EndTimeUtc && await HasRankFor(call, gameEvent, byRank)
            ? (EventView.Key(gameEvent.ContextId, byRank), () => byRank.Rewards.Collect(reward => reward.ApplyReward(gameEvent)))
            : throw NotDue();
    }

    private static async FrameTask<bool> HasRankFor(Call call, PlayerEvent gameEvent, GameEventRankedRewardEntry entry)
    {
        // A score of zero earns no rank reward, whatever the entry's bounds.
        if (gameEvent.Score == 0)
            return false;
        var (rank, participants) = call.World.Database.Read(sql => (
            EventRanking.RankOf(sql, gameEvent.ContentId, gameEvent.StartTimeUtc, gameEvent.Score),
            EventRanking.CountParticipants(sql, gameEvent.ContentId, gameEvent.StartTimeUtc)));
        // Placement compares the rank itself, other types its percentage: rank 5 of 200 is 2.5,
        // which passes a maximum of 3 but not of 2. Both bounds are inclusive, and a missing one
        // doesn't limit.
        var place = entry.TypeOfRanking == RankingType.Placement ? rank : 100d * rank / participants;
        return (entry.MinRanking is null || place >= ((INumericValue)(await entry.MinRanking.ProvideValueAsync(gameEvent))!).AsDouble())
            && (entry.MaxRanking is null || place <= ((INumericValue)(await entry.MaxRanking.ProvideValueAsync(gameEvent))!).AsDouble());
    }

    private static Refusal Unknown() => new(PlayFabErrorCode.ContentNotFound, "Reward not found.");

    private static Refusal NotDue() => new(PlayFabErrorCode.InvalidRequest, "This reward can't be claimed.");
}
