/*
 * Holds the authored content of a quest: a title, one to three tasks, each with its own reward,
 * and further rewards for completing the quest.
 */
namespace OskelShared.Package.Simulation;

[EternalQuestTaskContext]
public class Quest : GameData
{
    public string Title = "";

    [CollectionLength(MinCount = 1, MaxCount = 3, AllowNullElements = false)]
    public List<QuestTaskEntry> TaskEntries = [];

    /// <summary>Granted in addition to the rewards of the tasks.</summary>
    [EternalPlayerContext] public List<BaseReward> QuestCompletionRewards = [];

    public IEternalQuestContext CreateNewContext(IEternalQuestLineContext questLineContext) =>
        throw new NotImplementedException("Will be implemented later.");
}
