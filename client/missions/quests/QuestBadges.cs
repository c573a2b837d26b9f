/*
 * Copies the state of the daily tasks and quest lines into data store flags, either all four
 * through Write or just the two for quest lines through WriteQuestLines.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;

namespace Trailvex.Client.Missions;

/// <summary>The data store flags for claimable or unread daily tasks and quest lines.</summary>
public static class QuestBadges
{
    public static readonly IReadOnlyList<string> Paths =
    [
        DataPaths.tasks_AnyDailyTaskCompleteButUnclaimed,
        DataPaths.tasks_DailyCompleteButRewardUnclaimed,
        DataPaths.quests_HasAnyRewards,
        DataPaths.quests_HasAnyUnseenQuests,
    ];

    /// <param name="dailyTasks">Null when there is no daily-tasks event.</param>
    public static void Write(GameEventDetail? dailyTasks)
    {
        // Without an event both daily flags become false, which clears what an earlier event left
        // behind.
        DataStore.Set(DataPaths.tasks_AnyDailyTaskCompleteButUnclaimed, dailyTasks != null && EventsController.IsAnyDailyTaskCompleteButUnclaimed(dailyTasks));
        DataStore.Set(DataPaths.tasks_DailyCompleteButRewardUnclaimed, dailyTasks != null && EventsController.IsDailyCompleteButRewardUnclaimed(dailyTasks));
        WriteQuestLines();
    }

    /// <summary>
    /// Reads the state from QuestController, so a fetch has to store its lines there before it
    /// calls this. It leaves the daily flags alone, as such a fetch brings nothing new about them.
    /// </summary>
    public static void WriteQuestLines()
    {
        DataStore.Set(DataPaths.quests_HasAnyRewards, QuestController.Instance.HasAnyRewards);
        DataStore.Set(DataPaths.quests_HasAnyUnseenQuests, QuestController.Instance.HasAnyUnseenQuests);
    }
}
