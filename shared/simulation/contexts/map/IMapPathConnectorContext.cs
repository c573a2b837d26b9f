/*
 * A path between two nodes that keeps the distance travelled beside the last seen one and finds
 * its milestones by element id.
 */
namespace OskelShared.Package.Simulation;

public interface IMapPathConnectorContext : IMapElementContext
{
    IMapNodeContext? StartingNode { get; }
    IMapNodeContext? EndingNode { get; }
    DistanceValue DistanceTraveled { get; }
    DistanceValue LastSeenDistanceTraveled { get; }
    void AddDistanceTraveled(DistanceValue distance);
    IMapPathMilestoneContext? GetMilestone(string elementId);
}
