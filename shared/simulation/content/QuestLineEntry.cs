namespace OskelShared.Package.Simulation;

public class QuestLineEntry
{
    public Quest? Quest;

    /// <summary>Unlocked by completing the quest.</summary>
    public List<QuestLineStoryElement> StoryElements = [];
}
