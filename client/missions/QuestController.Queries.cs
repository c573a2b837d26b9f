using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

// Queries about the cached quest lines. While nothing is cached, the player has no lines.
public partial class QuestController
{
    public List<QuestLineDetail> ActiveQuests => AllQuestLines?.FindAll(line => !line.AllCompletedAndClaimed) ?? [];
    public List<QuestLineDetail> CompletedQuests => AllQuestLines?.FindAll(line => line.AllCompletedAndClaimed) ?? [];
    public bool HasAnyRewards => ActiveQuests.Exists(line => line.HasAnyRewards());
    public bool HasAnyUnseenQuests => ActiveQuests.Exists(line => line.HasUnreadContent);

    public bool IsQuestLineCompleted(QuestLine questLine) => CompletedQuests.Exists(line => line.Content == questLine);

    /// <summary>Whether the line is still active and has exactly that many claimed quests.</summary>
    /// <exception cref="ArgumentException">The number is negative.</exception>
    public bool DoesQuestLineHaveQuestsCompleted(QuestLine? questLine, int numberCompleted)
    {
        if (numberCompleted < 0)
            throw new ArgumentException("Cannot determine if a quest is completed since the value provided is less than 0");
        return questLine != null && ActiveQuests.Find(line => line.Content == questLine)?.CompletedAndClaimedCount == numberCompleted;
    }
}
