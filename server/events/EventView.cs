/*
 * Builds the descriptions of live events that clients receive. All opens due events and then calls
 * Known, which turns each event into a view with Of and sorts the views into groups. Of evaluates
 * texts, requirements and rewards in the context of the event, and an overload does the same for
 * each task. ClaimGameEventRewards also uses Of and Key, so claims and views agree on what has
 * been claimed.
 */
namespace Trailvex.Server;

/// <summary>Live events as clients see them: with their texts, and with the rewards as they stand for the player.</summary>
internal static class EventView
{
    public static async FrameTask<GetGameEventsResponse> All(ServerPlayer player)
    {
        // Comes before Known, which only lists events that are already open for the player or were
        // before.
        await player.Events.OpenDue();
        var response = new GetGameEventsResponse { PlayerVariableValues = player.Variables.Values };
        response.GameEvents.AddRange(await Known(player));
        return response;
    }

    /// <summary>
    /// The events that have been opened for the player before. Clients offer only the first listed event, so finished events with
    /// something to claim come first, then the running ones, then the other finished ones.
    /// </summary>
    public static async FrameTask<List<GameEventDetail>> Known(ServerPlayer player)
    {
        // Within each of the three groups, events keep their order from player.Events.Current.
        List<GameEventDetail> toClaim = [], running = [], finished = [];
        foreach (var gameEvent in player.Events.Current)
        {
            // Built before sorting, because HasRewardToClaim reads the claimed flags and required
            // scores from it.
            var view = await Of(gameEvent);
            // A running event goes here even if it already has something to claim.
            if (gameEvent.IsOpen)
                running.Add(view);
            else if (await HasRewardToClaim(player, gameEvent, view))
                toClaim.Add(view);
            else
                finished.Add(view);
        }
        return [.. toClaim, .. running, .. finished];
    }

    /// <summary>
    /// The event's content must be present; it is used without a check.
    /// </summary>
    public static async FrameTask<GameEventDetail> Of(PlayerEvent gameEvent)
    {
        var content = gameEvent.Content!;
        // The cast sets the context type for Text to the interface; without it, the type would be
        // inferred as PlayerEvent.
        var view = new GameEventDetail
        {
            ContextId = gameEvent.ContextId,
            ContentId = gameEvent.ContentId,
            Name = await Text(content.NameValue, (IEternalGameEventContext)gameEvent),
            StartTimeUtc = gameEvent.StartTimeUtc,
            EndTimeUtc = gameEvent.EndTimeUtc,
            DisappearTimeUtc = gameEvent.DisappearTimeUtc,
            Score = gameEvent.Score,
            VariablesData = gameEvent.VariablesData,
        };
        foreach (var entry in content.ScoreBasedRewards)
            view.ScoreBasedRewards.Add(new()
            {
                RewardEntryId = entry.RewardEntryId,
                Claimed = gameEvent.ClaimedEntries.Contains(Key(gameEvent.ContextId, entry.RewardEntryId)),
                ScoreRequiredToClaim = await Number(entry.RequiredEventScore, gameEvent),
                Rewards = await Due(entry.Rewards, (IEternalGameEventContext)gameEvent, gameEvent.Owner!),
            });
        // Number gives 0 for a missing bound, so the two Has flags tell no bound from a bound of
        // 0. One view is added per entry in the content's order, which HasRewardToClaim relies on.
        foreach (var entry in content.RankBasedRewards)
            view.RankBasedRewards.Add(new()
            {
                RewardEntryId = entry.RewardEntryId,
                Claimed = gameEvent.ClaimedEntries.Contains(Key(gameEvent.ContextId, entry.RewardEntryId)),
                RankingType = entry.TypeOfRanking,
                HasMinimumRankingRequirement = entry.MinRanking != null,
                HasMaximumRankingRequirement = entry.MaxRanking != null,
                MinRankingRequirement = await Number(entry.MinRanking, gameEvent),
                MaxRankingRequirement = await Number(entry.MaxRanking, gameEvent),
                Rewards = await Due(entry.Rewards, (IEternalGameEventContext)gameEvent, gameEvent.Owner!),
            });
        var tasks = new List<GameEventTaskDetail>();
        // Tasks without content are left out, as their names and rewards could not be built.
        foreach (var task in gameEvent.Tasks)
            if (task.Content is not null)
                tasks.Add(await Of(gameEvent, task));
        view.Tasks = tasks;
        return view;
    }

    /// <summary>The key of an event's or task's reward entry, unique among the player's claims.</summary>
    public static string Key(string contextId, string rewardEntryId) => $"{contextId}:{rewardEntryId}";

    /// <summary>
    /// The given task holds the player's state, and the result is a new object of the same type, so
    /// filling in texts and rewards leaves the player's own task unchanged.
    /// </summary>
    private static async FrameTask<GameEventTaskDetail> Of(PlayerEvent gameEvent, GameEventTaskDetail task)
    {
        var view = new GameEventTaskDetail
        {
            ContextId = task.ContextId,
            ContentId = task.ContentId,
            Name = await Text(task.Content!.NameValue, (IEternalGameEventTaskContext)task),
            ScoreLabel = await Text(task.Content.ScoreLabelValue, (IEternalGameEventTaskContext)task),
            StartTimeUtc = task.StartTimeUtc,
            Points = task.Points,
            VariablesData = task.VariablesData,
        };
        // Claims of task rewards are kept with the event, under a key that starts with the task's
        // context id.
        foreach (var entry in task.Content.TaskRewards)
            view.TaskRewards.Add(new()
            {
                RewardEntryId = entry.RewardEntryId,
                Claimed = gameEvent.ClaimedEntries.Contains(Key(task.ContextId, entry.RewardEntryId)),
                ScoreRequiredToClaim = await Number(entry.RequiredEventTaskPoints, task),
                Rewards = await Due(entry.Rewards, (IEternalGameEventTaskContext)task, gameEvent.Owner!),
            });
        return view;
    }

    /// <summary>
    /// Decides whether a finished event goes to the front of the list, from its score and rank
    /// rewards.
    /// </summary>
    private static async FrameTask<bool> HasRewardToClaim(ServerPlayer player, PlayerEvent gameEvent, GameEventDetail view)
    {
        // The score needs only to equal the requirement, as when claiming.
        if (view.ScoreBasedRewards.Exists(reward => !reward.Claimed && view.Score >= reward.ScoreRequiredToClaim))
            return true;
        // Pairs content entries with their views by position. The claimed flag is tested first,
        // which spares the database reads in HasEarned for rewards already taken.
        foreach (var (entry, reward) in gameEvent.Content!.RankBasedRewards.Zip(view.RankBasedRewards))
            if (!reward.Claimed && await EventRanking.HasEarned(player, gameEvent, entry))
                return true;
        return false;
    }

    /// <summary>
    /// Gives null when the value does not evaluate to a text.
    /// </summary>
    private static async FrameTask<string?> Text<C>(IValue? text, C context) => (await text.ProvideInAsync(context) as ITextValue)?.AsString();

    /// <summary>
    /// A missing requirement becomes 0, which any score of 0 or more meets.
    /// </summary>
    private static async FrameTask<int> Number<C>(IValue<C>? number, C context) => number is null ? 0 : (await number.ProvideValueAsync(context)).AsIntOrZero();

    /// <summary>
    /// Describes each reward as it stands for this player and context; applying rewards is left to
    /// ClaimGameEventRewards.
    /// </summary>
    private static FrameTask<List<RunReward>> Due<C>(IEnumerable<BaseReward> rewards, C context, IEternalPlayerContext player) where C : class =>
        rewards.Collect(reward => reward.CreateRunRewardDetailAsync(context, player));
}
