/*
 * Ties a marker to its path through the id in ConnectionId, and reports a marker whose path does
 * not exist.
 */
namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>A marker on a path.</summary>
public class MapNode_Milestone : MapNode
{
    public const float MilesPerMilestone = 0.25f;

    public string ConnectionId = "";

    internal override IEnumerable<string> Check(PathroverMap map)
    {
        // One type test covers both an unknown id, where the lookup gives null, and the id of an
        // element that is no path.
        if (map.elementsDict.GetValueOrDefault(ConnectionId) is not PlatformConnection)
            yield return $"No path {ConnectionId} for the milestone.";
    }
}
