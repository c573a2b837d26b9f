namespace Trailvex.Client.Utility;

public static class QuestExtensions
{
    public static QuestTaskEntry? GetTaskEntryFromDetail(this Quest quest, QuestTaskDetail taskDetail) =>
        quest.TaskEntries.Find(entry => entry.Task?.Id == taskDetail.ContentId);

    /// <summary>As in "The Quiet Mill (2/5)".</summary>
    /// <param name="questLineDetail">The quest line.</param>
    /// <param name="shown">The quest whose number is wanted; null for the current one.</param>
    public static string GetTitleWithProgress(this QuestLineDetail questLineDetail, QuestDetail? shown = null)
    {
        var (number, count) = questLineDetail.CurrentQuestLineProgress;
        if (shown != null)
            number = questLineDetail.Quests.IndexOf(shown) + 1;
        return $"{questLineDetail.Content!.Title} ({number}/{count})";
    }

    /// <summary>The story elements that the player has unlocked.</summary>
    public static List<QuestLineStoryElement> GetAllDisplayableStoryElements(this QuestLineDetail questLineDetail)
    {
        var questLine = questLineDetail.Content!;
        return
        [
            .. questLine.InitialStoryElements,
            .. questLine.QuestSequence.Zip(questLineDetail.Quests).Where(pair => pair.Second.RewardClaimed).SelectMany(pair => pair.First.StoryElements),
        ];
    }

    /// <summary>Whether the current quest has something to claim.</summary>
    public static bool HasAnyRewards(this QuestLineDetail questLineDetail) =>
        questLineDetail.CurrentQuest is { } quest
        && ((quest.AllTasksCompletedAndClaimed && !quest.RewardClaimed) || quest.Tasks.Exists(task => task.RewardsAvailable));
}
