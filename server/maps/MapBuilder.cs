/*
 * Turns a map's content into the state of one player's run by following connections from the root
 * platform, depth first. Add makes each platform once and links it with its paths in both
 * directions, while the Create overloads make platforms and milestones with their evaluated
 * rewards. The map and the table of known platforms are fields that fill up during Build, so every
 * map needs its own builder.
 */
namespace Trailvex.Server;

/// <summary>Builds a fresh map for a player, with nothing cleared and each reward evaluated for that player.</summary>
internal sealed class MapBuilder(PathroverMap content, ServerPlayer player)
{
    private readonly SingleplayerPathroverMapDetail map = new() { InstanceId = Guid.NewGuid().ToString(), ContentId = content.Id };
    private readonly Dictionary<string, MapPlatformNodeDetail> platforms = [];

    public async FrameTask<SingleplayerPathroverMapDetail> Build()
    {
        map.StartTime = player.World.Now;
        map.EndTime = map.StartTime + content.TimeLimit;
        map.RootNode = await Add(content.RootPlatform!);
        // Walk only leaves cleared platforms, so without this the player couldn't start.
        map.RootNode.Cleared = true;
        map.Player = new() { MapDetail = map, CurrentMapElementId = map.RootNode.ElementId, PreviousMapElementId = map.RootNode.ElementId };
        return map;
    }

    private async FrameTask<MapPlatformNodeDetail> Add(MapNode_Platform platform)
    {
        // Paths may join again: if A leads to B and C, and both lead to D, the second visit
        // returns the same D, with both paths in its PathsTo.
        if (platforms.TryGetValue(platform.ElementId, out var known))
            return known;
        var node = await Create(platform);
        (node.ElementId, node.MapDetail) = (platform.ElementId, map);
        // Must come before the connections are followed, or a path leading back to this platform
        // would recurse without end.
        platforms.Add(platform.ElementId, node);
        foreach (var connection in platform.ConnectionsFrom)
        {
            var path = new PlatformConnectionDetail
            {
                ElementId = connection.ElementId,
                MapDetail = map,
                FromNode = node,
                ToNode = await Add(connection.EndPlatform!),
            };
            node.PathsFrom.Add(path);
            path.ToNode.PathsTo.Add(path);
            // Numbers start at 1, so the first milestone lies one interval along the path, not at
            // its beginning.
            for (var i = 0; i < connection.Milestones.Count; i++)
                path.Milestones.Add(connection.Milestones[i].ElementId, await Create(path, connection.Milestones[i], i + 1));
        }
        // The first path is the default until the player chooses; a platform without outgoing
        // paths gets null.
        node.ChosenPath = node.PathsFrom.FirstOrDefault();
        return node;
    }

    private async FrameTask<MapPlatformNodeDetail> Create(MapNode_Platform platform)
    {
        switch (platform)
        {
            case MapNode_Platform_Spawn:
                return new MapSpawnPlatformNodeDetail();
            case MapNode_Platform_Treasure treasure:
                var options = new MapTreasurePlatformNodeDetail();
                // Choices that evaluate to no reward are left out of the options.
                foreach (var choice in treasure.RewardChoices)
                    if (await Due(choice.Reward) is { } reward)
                        options.RewardOptions.Add(choice.RewardId, reward);
                return options;
            case MapNode_Platform_Obstacle obstacle:
                MapObstaclePlatformNodeDetail node = obstacle is MapNode_Platform_Obstacle_Stronghold
                    ? new MapStrongholdObstaclePlatformNodeDetail()
                    : new MapBarricadeObstaclePlatformNodeDetail();
                node.Health = node.StartingHealth = obstacle.PulseCost;
                node.Rewards = await Due(obstacle.RewardsForClearing);
                if (obstacle.KeyToUnlockAdBonusRewards is not null)
                    node.AdRewards = await Due(obstacle.BonusRewardsForWatchingAd);
                // False also when a key is defined but no bonus reward came out for this player.
                node.HasAdBonusRewards = node.AdRewards.Count > 0;
                return node;
            default:
                // Not a Refusal, because the fault lies in the content and not in the player's
                // request.
                throw new InvalidOperationException($"The map {content.Name} has a {platform.GetType().Name}, which players can't enter.");
        }
    }

    private async FrameTask<MapMilestoneNodeDetail> Create(PlatformConnectionDetail path, MapNode_Milestone milestone, int number)
    {
        var node = milestone is MapNode_Milestone_Collectable collectable
            ? new MapCollectableMilestoneNodeDetail { Reward = await Due(collectable.Reward) }
            : new MapMilestoneNodeDetail();
        (node.ElementId, node.PathDetail) = (milestone.ElementId, path);
        // Milestones are evenly spaced: the third lies at 3 × MilesPerMilestone, whatever the
        // length of the path.
        node.DistanceOnPath = DistanceValue.FromMiles(number * MapNode_Milestone.MilesPerMilestone);
        return node;
    }

    /// <summary>
    /// The player is passed twice, as both arguments of the evaluation. A missing reward skips the
    /// call and gives the default task.
    /// </summary>
    private FrameTask<RunReward?> Due(BaseReward? reward) => reward?.CreateRunRewardDetailAsync<IEternalPlayerContext>(player, player) ?? default;

    private FrameTask<List<RunReward>> Due(IEnumerable<BaseReward> rewards) => rewards.Collect(Due);
}
