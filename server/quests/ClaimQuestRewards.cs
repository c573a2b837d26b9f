/*
 * Grants the rewards of a completed quest task, or of the whole quest when the request names no
 * task. Either way a helper checks that the claim is due, sets the claimed flag in the quest's
 * detail and returns the rewards, which Run then grants.
 */
namespace Trailvex.Server;

internal sealed class ClaimQuestRewards() : PlayerFunction<ClaimQuestRewardsRequest, ClaimQuestRewardsResponse>(QuestFunctions.ClaimQuestRewards)
{
    public override async FrameTask<ClaimQuestRewardsResponse> Run(Call call, ClaimQuestRewardsRequest request)
    {
        var line = call.Player.Quests.Find(request.QuestLineContextId);
        var quest = line.Detail.Quests.Find(quest => quest.ContextId == request.QuestContextId) ?? throw PlayerQuests.Unknown();
        var rewards = request.TaskContextId is { } task ? ClaimTask(quest, task) : ClaimQuest(quest);

        call.ClaimOnce("quest:" + (request.TaskContextId ?? quest.ContextId));
        // Claiming a whole quest moves the line on to its next quest, so the line becomes unread.
        // Claiming a task leaves the flag as it was.
        line.HasUnreadContent |= request.TaskContextId is null;
        // The claimed flags are set directly in the detail, which the line doesn't notice. Without
        // this, the claim wouldn't be saved.
        line.HasChanged = true;
        return new ClaimQuestRewardsResponse { Rewards = await call.Player.Grant(rewards) };
    }

    private static IEnumerable<BaseReward> ClaimTask(QuestDetail quest, string taskContextId)
    {
        var task = quest.Tasks.Find(task => task.ContextId == taskContextId) ?? throw PlayerQuests.Unknown();
        if (!task.RewardsAvailable)
            throw NotDue();
        task.RewardClaimed = true;
        // Takes the first non-null reward among the content entries of this task; without one, the
        // sequence is empty and the claim still counts.
        return quest.Content!.TaskEntries.Where(entry => entry.Task == task.Content).Select(entry => entry.Reward).OfType<BaseReward>().Take(1);
    }

    private static List<BaseReward> ClaimQuest(QuestDetail quest)
    {
        if (quest.RewardClaimed || !quest.AllTasksCompletedAndClaimed)
            throw NotDue();
        quest.RewardClaimed = true;
        return quest.Content!.QuestCompletionRewards;
    }

    private static Refusal NotDue() => new(PlayFabErrorCode.InvalidRequest, "This reward can't be claimed.");
}
