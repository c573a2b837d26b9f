/*
 * Checks the state of a map being travelled: the path ahead, distances, rewards, items and the
 * form in which state and actions are sent. Every test gets a fresh map with a fork, with the
 * player part of the way along the first path. Actions on map elements change the local state at
 * once and also queue a message for the backend. Tests therefore compare both the returned value
 * and the list of queued lines, where a refused action must leave no trace.
 */
namespace OskelShared.Tests;

public sealed class MapStateTests : IDisposable
{
    private readonly TravelledMap map = new();

    public void Dispose() => map.Dispose();

    [Fact]
    public void The_way_ahead_follows_the_chosen_paths()
    {
        // The list begins with the element the player is on and alternates between paths and
        // platforms along the chosen paths.
        Assert.Equal(["first", "barricade", "second", "treasure"], map.Detail.Player!.GetCurrentRemainingPathForPlayer().Select(element => element.ElementId));

        // An unknown position makes the walk begin at the root node. It ends before an element
        // would repeat; without that stop, this loop would never finish.
        map.Second.ToNode = map.Start;  // leads back
        map.Detail.Player.CurrentMapElementId = "nowhere";
        Assert.Equal(["start", "first", "barricade", "second"], map.Detail.Player.GetCurrentRemainingPathForPlayer().Select(element => element.ElementId));
    }

    [Fact]
    public void Distances_count_from_where_the_player_is()
    {
        MapElementDetail[] elements = [map.First, map.Barricade, map.Treasure, map.Stronghold];

        // The first path is 2 miles or 3.21868 km, of which 1.5 are done, leaving 1.71868 to the
        // barricade. One more mile gives 3.32802 to the treasure. The path the player is on counts
        // as 0, and the stronghold gives -1 because the fork was not chosen.
        Assert.Equal([0, 1.71868f, 3.32802f, -1], elements.Select(element => MathF.Round(element.RemainingDistanceToElement.Kilometers, 5)));
    }

    [Fact]
    public void Every_element_is_found_from_the_root()
    {
        // Four platforms, three paths and one milestone. Asking for an element as the wrong kind
        // gives null, not an exception.
        Assert.Equal(8, map.Detail.NodeMap.Count);
        Assert.Same(map.Milestone, map.Detail.GetMapElement<IMapPathMilestoneContext>("milestone"));
        Assert.Null(map.Detail.GetMapElement<IMapPathMilestoneContext>("start"));

        map.Barricade.Cleared = true;
        Assert.Equal((1, 0, 1), (map.Detail.Player!.BarricadesCleared, map.Detail.Player.StrongholdsCleared, map.Detail.Player.ObstaclesCleared));
    }

    [Fact]
    public async Task A_barricade_pays_once_and_its_bonus_when_it_is_unlocked()
    {
        // The barricade still has 1 health, so nothing can be claimed until the damage below
        // clears it.
        Assert.Empty(await map.Barricade.ClaimRewardsAsync());
        map.Barricade.AddHealth(-3);

        Assert.Single(await map.Barricade.ClaimRewardsAsync());
        Assert.Empty(await map.Barricade.ClaimRewardsAsync());
        // Clearing the barricade is not enough for the bonus; the test sets both flags before it
        // is paid, and then it is paid once.
        Assert.Empty(await map.Barricade.ClaimAdBonusRewardsAsync());
        map.Barricade.HasAdBonusRewards = map.Barricade.AdBonusRewardsUnlocked = true;
        Assert.Single(await map.Barricade.ClaimAdBonusRewardsAsync());
        Assert.Empty(await map.Barricade.ClaimAdBonusRewardsAsync());

        Assert.Equal(["claim barricade", "claim ad bonus of barricade"], map.Queued);
    }

    [Fact]
    public async Task A_treasure_can_be_chosen_once_the_player_is_there()
    {
        // The player is still on the first path, so the choice is refused. At the treasure an
        // unknown option is refused too, without using up the choice: "coins" still works
        // afterwards.
        Assert.Null(await map.Treasure.ClaimTreasureRewardAsync("coins"));
        map.Detail.Player!.CurrentMapElementId = "treasure";
        Assert.Null(await map.Treasure.ClaimTreasureRewardAsync("a pony"));

        Assert.Equal(200, (await map.Treasure.ClaimTreasureRewardAsync("coins"))?.Quantity);
        Assert.Null(await map.Treasure.ClaimTreasureRewardAsync("coins"));
        // The milestone lies on the first path, and its reward can be collected although the
        // player now stands at the treasure.
        Assert.Equal(10, (await map.Milestone.ClaimRewardAsync())?.Quantity);

        Assert.Equal(["choose coins at treasure", "collect milestone on first"], map.Queued);
    }

    [Fact]
    public void What_the_player_has_seen_and_chosen_is_told()
    {
        map.First.UpdateLastSeenState();
        // The fork replaces the first path, which the map had already set as chosen.
        map.Start.SetChosenPathFromNode(map.Fork);

        Assert.Equal(map.First.Distance, map.First.LastSeenDistance);
        Assert.Same(map.Fork, map.Start.ChosenPath);
        Assert.Equal(["seen first", "take fork"], map.Queued);
    }

    [Fact]
    public async Task Only_an_item_for_this_kind_of_obstacle_works()
    {
        var pulse = new Item
        {
            ItemUsability = ContextTypeFlags.SingleplayerMapStrongholdContext,
            SingleplayerMapStrongholdNodeUseItemTriggers =
            [
                new UpdateObstacleHealthTrigger { ChangeType = UpdateObstacleHealthTrigger.HealthChangeType.Subtract, Amount = new IntValue(1) },
            ],
        };
        var instance = new InventoryItemInstance(pulse, "pulse", null, 1);

        // The item's usability names strongholds alone, so the barricade keeps its 1 health and
        // nothing is queued. The stronghold drops from 5 to 4.
        await map.Barricade.UseItemAsync(instance);
        await map.Stronghold.UseItemAsync(instance);

        Assert.Equal((1, 4), (map.Barricade.Health, map.Stronghold.Health));
        Assert.Equal(["use pulse at stronghold"], map.Queued);
    }

    [Fact]
    public void The_whole_state_goes_over_the_wire_as_one_text()
    {
        // Assigning the map stores it as typed JSON inside the response, and reading it parses
        // that text again.
        var sent = new GetCurrentSingleplayerMapResponse { MapDetail = map.Detail };

        var received = BaseJsonObject.FromJson<GetCurrentSingleplayerMapResponse>(sent.ToString())!.MapDetail!;

        Assert.Equal(map.Detail.NodeMap.Keys.Order(), received.NodeMap.Keys.Order());
        // This distance needs the links between nodes, the player and the path lengths, so it
        // shows that they work together after the trip. The milestone must point to the received
        // map, not to a copy. Text that cannot be parsed gives null.
        Assert.Equal(1.71868, ((MapElementDetail)received.GetMapElement("barricade")!).RemainingDistanceToElement.Kilometers, 0.00001);
        Assert.Same(received, received.NodeMap["milestone"].MapContext);
        Assert.Null(new GetCurrentSingleplayerMapResponse { MapDetailTypedJson = "{ no map" }.MapDetail);
    }

    [Fact]
    public void Actions_keep_their_kind_and_their_ids()
    {
        var sent = new ApplyActionsToCurrentMapRequest
        {
            Actions = [new CollectMilestoneRewardMapAction("milestone", "path"), new UseItemMapAction("barricade", "pulse")],
        };

        // Just the text is handed over, so the concrete action types must be recoverable from it.
        var received = new ApplyActionsToCurrentMapRequest { ActionsTypedJson = sent.ActionsTypedJson }.Actions!;

        var collect = Assert.IsType<CollectMilestoneRewardMapAction>(received[0]);
        Assert.Equal(("milestone", "path", EMapActionType.CollectMilestone), (collect.MilestoneElementId, collect.MapElementId, collect.Type));
        Assert.Equal("pulse", Assert.IsType<UseItemMapAction>(received[1]).ItemInstanceId);
        Assert.Equal(("Success", 0), (new MapActionResult().Message, new MapActionResult().RevokedItemInstances.Count));
    }
}
