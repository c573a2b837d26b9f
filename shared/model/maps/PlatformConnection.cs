/*
 * Joins two platforms by a path with a length and milestones. The start is an id that is looked up
 * in the map, while the end is the platform object itself, so the check tests the one by lookup
 * and the other for null.
 */
namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>A path between two platforms.</summary>
public class PlatformConnection : MapElement
{
    public float Miles;
    public string StartPlatform = "";
    public MapNode_Platform? EndPlatform;
    public List<MapNode_Milestone> Milestones = [];

    internal override IEnumerable<string> Check(PathroverMap map)
    {
        if (map.elementsDict.GetValueOrDefault(StartPlatform) is not MapNode_Platform)
            yield return $"No platform {StartPlatform} to start from.";
        if (EndPlatform is null)
            yield return "The path leads nowhere.";
        // The remaining distance of a player is a sum of these lengths, so zero is reported as
        // well as a negative value.
        if (Miles <= 0)
            yield return "The path has no length.";
    }
}
