/*
 * Holds one piece of a quest line's story as text.
 */
namespace OskelShared.Package.Simulation;

public class QuestLineStoryElement
{
    public string StoryText = "";
}
