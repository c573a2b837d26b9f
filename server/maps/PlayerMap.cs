namespace Trailvex.Server;

/// <summary>The map that a player is on.</summary>
public sealed class PlayerMap : PlayerPart
{
    /// <summary>An element within this distance counts as reached.</summary>
    private static readonly DistanceValue tolerance = DistanceValue.FromMeters(1f);

    private readonly ServerPlayer player;

    internal PlayerMap(Sql sql, ServerPlayer player)
    {
        this.player = player;
        Detail = sql.First(
            "SELECT state FROM maps WHERE player = $1 ORDER BY entered DESC LIMIT 1",
            row => BaseJsonObject.FromTypedJson<SingleplayerPathroverMapDetail>(row.GetString(0)),
            player.TitlePlayerId);
        if (Detail?.StartTime > player.World.Now)
        {
            // Entered while the clock was ahead: its time starts now, or it would last for years and hide the maps that follow.
            (Detail.StartTime, Detail.EndTime) = (player.World.Now, player.World.Now + (Detail.EndTime - Detail.StartTime));
            Changed();
        }
        SetOwner();
    }

    /// <summary>Null before the player has entered a first map.</summary>
    public SingleplayerPathroverMapDetail? Detail { get; private set; }

    public bool IsExpired => Detail is not null && Detail.EndTime <= player.World.Now;

    /// <summary>Whether the obstacles that the map requires, or else its strongholds, have been cleared and their rewards claimed.</summary>
    public bool IsFinished
    {
        get
        {
            if (Detail?.Content is not { } content)
                return false;
            var obstacles = content.elementsDict.Values.OfType<MapNode_Platform_Obstacle>().ToList();
            var required = obstacles.Where(obstacle => obstacle.RequiredForClearing).ToList();
            if (required.Count == 0)
                required = [.. obstacles.OfType<MapNode_Platform_Obstacle_Stronghold>()];
            return required.TrueForAll(obstacle =>
                Detail.GetMapElement<MapObstaclePlatformNodeDetail>(obstacle.ElementId) is { Cleared: true, RewardsClaimed: true });
        }
    }

    /// <summary>Moves to a new map if the current one is done; otherwise does nothing.</summary>
    public async FrameTask Travel()
    {
        if (Detail is not null && !IsExpired && !IsFinished && Detail.Content is not null)
            return;
        var maps = player.World.Content.All<PathroverMap>().Where(map => map.Enabled).ToList();
        var next = Detail?.Content?.NextMaps.Where(map => map.Enabled).ToList() is { Count: > 0 } following
            ? following
            : maps.FindAll(map => map.DefaultMap);
        Detail = await new MapBuilder(next.RandomElement(), player).Build();
        SetOwner();
        Changed();
    }

    /// <summary>Moves the player along the path. An uncleared obstacle stops the player, and the remaining distance is lost.</summary>
    public void Walk(DistanceValue distance)
    {
        if (Detail?.Player is not { } runner || IsExpired || distance <= DistanceValue.Zero)
            return;
        runner.AddDistanceTraveled(distance);
        Changed();
        while (distance > DistanceValue.Zero)
        {
            if (runner.CurrentMapElement is PlatformConnectionDetail path)
            {
                distance = WalkAlong(path, distance);
                if (path.Cleared)
                    MoveTo(path.ToNode!);
            }
            else if (runner.CurrentMapElement is MapPlatformNodeDetail { Cleared: true, PathsFrom.Count: > 0 } platform)
                MoveTo(platform.ChosenPath ??= platform.PathsFrom[0]);
            else
                break;
        }

        void MoveTo(MapElementDetail element) => (runner.PreviousMapElementId, runner.CurrentMapElementId) = (runner.CurrentMapElementId, element.ElementId);
    }

    /// <summary>The map as clients see it, with the bonus open where the player has the key.</summary>
    /// <exception cref="Refusal">The player is on no map yet.</exception>
    public SingleplayerPathroverMapDetail View()
    {
        if (Detail?.Content is not { } content)
            throw new Refusal(PlayFabErrorCode.GameNotFound, "The player is on no map.");
        foreach (var obstacle in Detail.NodeMap.Values.OfType<MapObstaclePlatformNodeDetail>().Where(obstacle => obstacle.HasAdBonusRewards))
            obstacle.AdBonusRewardsUnlocked = content.elementsDict[obstacle.ElementId] is MapNode_Platform_Obstacle { KeyToUnlockAdBonusRewards: { } key }
                && player.Inventory.GetItemInstances(key).Count > 0;
        return Detail;
    }

    internal void Touch() => Changed();

    protected override void Write(Sql sql) => sql.Execute(
        """
        INSERT INTO maps (instance, player, content, entered, finished, state) VALUES ($1, $2, $3, $4, $5, $6)
        ON CONFLICT (instance) DO UPDATE SET entered = excluded.entered, finished = excluded.finished, state = excluded.state
        """,
        Detail!.InstanceId, player.TitlePlayerId, Detail.ContentId, Detail.StartTime, IsFinished, BaseJsonObject.ToTypedJson(Detail));

    /// <summary>Returns the distance left over at the end of the path.</summary>
    private DistanceValue WalkAlong(PlatformConnectionDetail path, DistanceValue distance)
    {
        var length = DistanceValue.FromMiles(((PlatformConnection)Detail!.Content!.elementsDict[path.ElementId]).Miles);
        var rest = path.Distance + distance - length;
        path.Cleared = rest >= DistanceValue.Zero - tolerance;
        path.Distance = path.Cleared ? length : path.Distance + distance;
        foreach (var milestone in path.Milestones.Values.Where(milestone => !milestone.Cleared && milestone.DistanceOnPath <= path.Distance + tolerance))
        {
            milestone.Cleared = true;
            if (milestone is MapCollectableMilestoneNodeDetail collectable)
                collectable.CanCollectReward = true;
        }
        return path.Cleared ? rest : DistanceValue.Zero;
    }

    private void SetOwner()
    {
        if (Detail?.Player is { } runner)
            runner.Owner = player;
    }
}
