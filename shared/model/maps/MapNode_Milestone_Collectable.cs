/*
 * Adds a reward to a milestone, for the player to collect there.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public class MapNode_Milestone_Collectable : MapNode_Milestone
{
    [EternalPlayerContext] public BaseReward? Reward;
}
