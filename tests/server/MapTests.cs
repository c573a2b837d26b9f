/*
 * Moves new players along their first map and checks where they stop, what their actions pay and
 * when the next map comes. OnFirstMap prepares the player, Run adds distance to the live player
 * state, and MapOf, Travel and Apply go through client calls. An action names the element it is
 * meant for, so the tests run a stretch, read the map again and then act on the element where the
 * runner stands. Pulses are counted closely: one clears the barricade and three the stronghold.
 */
namespace Trailvex.Server.Tests;

/// <summary>Out of Lockside: start, 0.5 miles, barricade (1 pulse), 0.75 miles, treasure, 0.75 miles, stronghold (3 pulses).</summary>
public sealed class MapTests(ServiceTest.Shared shared) : ServiceTest(shared)
{
    private static Item Pulse => Content<Item>("Pulse");

    [Fact]
    public async Task What_is_not_cleared_stops_the_runner_and_the_rest_is_lost()
    {
        var ada = await OnFirstMap(pulses: 0);

        // Half a kilometre is less than the half mile (0.805 km) to the barricade, so the runner
        // is still on the path.
        await Run(ada, 0.5);
        var path = Assert.IsType<PlatformConnectionDetail>((await MapOf(ada)).Player!.CurrentMapElement);
        Assert.Equal(0.5f, path.Distance.Kilometers);
        await Run(ada, 4.5);

        var map = await MapOf(ada);
        Assert.IsType<MapBarricadeObstaclePlatformNodeDetail>(map.Player!.CurrentMapElement);
        // The total counts the full 0.5 + 4.5 = 5 km, but the path behind the runner ends at its
        // 0.5 miles. What was run beyond the barricade moves nobody on.
        Assert.Equal((5f, 0.5f), (map.Player.TotalDistance.Kilometers, ((PlatformConnectionDetail)map.Player.PreviousMapElement!).Distance.Miles));
    }

    [Fact]
    public async Task On_a_new_map_every_platform_has_its_distance()
    {
        var map = await MapOf(await OnFirstMap(pulses: 0));

        // Distances add up from the start: 0.5, then 0.5 + 0.75 = 1.25, then 1.25 + 0.75 = 2
        // miles. Rounding to three places removes the error of the conversion to miles.
        var miles = map.NodeMap.Values.OfType<MapPlatformNodeDetail>().Select(platform => MathF.Round(platform.RemainingDistanceToElement.Miles, 3));

        Assert.Equal([0, 0.5f, 1.25f, 2], miles.Order());
    }

    [Fact]
    public async Task A_batch_of_actions_has_a_result_for_each_and_one_effect()
    {
        // Four pulses are exactly enough: one for the barricade and three for the stronghold.
        var ada = await OnFirstMap(pulses: 4);
        await Run(ada, 1);
        var barricade = (await MapOf(ada)).Player!.CurrentMapElementId!;
        await Apply(ada, [Use(barricade, await PulseOf(ada)), new ClaimClearedNodeRewardsMapAction(barricade)]);
        // The next stretch is 0.75 miles, or 1.207 km, so 1.25 km reaches its end. The surplus is
        // lost at the treasure.
        await Run(ada, 1.25);
        await SelectTreasure(ada);
        await Run(ada, 1.25);

        var stronghold = Assert.IsType<MapStrongholdObstaclePlatformNodeDetail>((await MapOf(ada)).Player!.CurrentMapElement);
        var pulse = await PulseOf(ada);
        // Two pulses against a health of three leave the stronghold standing, so the claim in the
        // same batch is refused while the two uses before it still count.
        MapAction[] actions = [Use(stronghold.ElementId, pulse), Use(stronghold.ElementId, pulse), new ClaimClearedNodeRewardsMapAction(stronghold.ElementId)];
        var first = await Apply(ada, actions, "batch");
        // The repeated request id must give the earlier effect again and not a new one. Health is
        // still 3 - 2 = 1; applying the batch twice would have used up the last pulse.
        var again = await Apply(ada, actions, "batch");

        Assert.Equal([PlayFabErrorCode.Success, PlayFabErrorCode.Success, PlayFabErrorCode.InvalidRequest], first.ActionResults!.Select(result => result.Code));
        // The quantity is what remains after each use: three pulses become two and then one.
        Assert.Equal([2, 1], first.ActionResults!.Take(2).Select(result => Assert.Single(result.ModifiedItemInstances).Quantity));
        Assert.Equal(1, ((MapObstaclePlatformNodeDetail)again.MapDetail!.Player!.CurrentMapElement!).Health);

        var last = await Apply(
            ada,
            [
                Use(stronghold.ElementId, pulse),
                new ClaimClearedNodeRewardsMapAction(stronghold.ElementId),
                new ClaimClearedNodeRewardsMapAction(stronghold.ElementId),
            ]);
        // The last pulse is reported as a revoked instance, since nothing of it remains to be
        // modified. The first claim then pays and the second is refused.
        Assert.Equal([pulse], last.ActionResults![0].RevokedItemInstances);
        Assert.Equal((250, PlayFabErrorCode.InvalidRequest), (last.ActionResults[1].CurrencyRewards![0].Quantity, last.ActionResults[2].Code));
    }

    [Fact]
    public async Task A_new_map_comes_only_when_the_old_one_is_done()
    {
        var ada = await OnFirstMap(pulses: 4);
        var map = await MapOf(ada);
        // While the stronghold stands, travelling returns the map that the player is already on.
        Assert.Equal(map.InstanceId, (await Travel(ada)).InstanceId);

        await ada.Live(player =>
        {
            // Puts the map into its finished state directly, without the distance and the pulses
            // that it would otherwise take.
            foreach (var obstacle in player.Map.Detail!.NodeMap.Values.OfType<MapStrongholdObstaclePlatformNodeDetail>())
                obstacle.Cleared = obstacle.RewardsClaimed = true;
            player.Map.Walk(DistanceValue.FromMeters(1f));
            return default;
        });
        // Two requests at once must agree on one new map. Which of the next maps it is stays open,
        // so the check below accepts any that the old map names.
        var maps = await Task.WhenAll(Travel(ada), Travel(ada));

        Assert.Equal(maps[0].InstanceId, maps[1].InstanceId);
        Assert.Contains(maps[0].Content, map.Content!.NextMaps);
    }

    [Fact]
    public async Task On_an_expired_map_an_encounter_can_be_finished_but_nobody_moves_on()
    {
        var ada = await OnFirstMap(pulses: 1);
        await Run(ada, 1);
        var map = await MapOf(ada);
        // Lets a whole week pass, after which the map no longer takes any distance.
        Clock.Advance(TimeSpan.FromHours(168));
        await ada.LogIn();

        var barricade = map.Player!.CurrentMapElementId!;
        var answer = await Apply(ada, [Use(barricade, await PulseOf(ada)), new ClaimClearedNodeRewardsMapAction(barricade)]);
        await Run(ada, 3);

        Assert.Equal((PlayFabErrorCode.Success, 2), (answer.ActionResults![0].Code, answer.ActionResults[1].RewardsCount));
        var runner = (await MapOf(ada)).Player!;
        // The three kilometres run after expiry change nothing: the total stays at 1 km and the
        // runner at the barricade, although it is cleared by now.
        Assert.Equal((1f, barricade), (runner.TotalDistance.Kilometers, runner.CurrentMapElementId));
        // The stronghold was never reached, yet travelling gives a new map. On a map that has not
        // expired the same call would return the old one.
        Assert.NotEqual(map.InstanceId, (await Travel(ada)).InstanceId);
    }

    [Fact]
    public async Task Milestones_and_bonuses_are_paid_once()
    {
        var ada = await OnFirstMap(pulses: 1);
        await Run(ada, 1);
        var barricade = (await MapOf(ada)).Player!.CurrentMapElementId!;
        await ada.Live(player => player.RewardItem(Content<Item>("SalvageKey"), 1, ""));
        // The bonus is asked for before the barricade is cleared. The player already has the key,
        // so that can't be the reason for the refusal.
        var early = await Apply(ada, [new ClaimAdRewardMapAction(barricade)]);
        var cleared = await Apply(
            ada,
            [
                Use(barricade, await PulseOf(ada)),
                new ClaimClearedNodeRewardsMapAction(barricade),
                new ClaimAdRewardMapAction(barricade),
                new ClaimAdRewardMapAction(barricade),
            ]);
        Assert.Equal(PlayFabErrorCode.InvalidRequest, early.ActionResults![0].Code);
        // Zero is success: the use, the claim and the first bonus go through, and just the
        // repeated bonus fails.
        Assert.Equal([0, 0, 0, 1059], cleared.ActionResults!.Select(result => (int)result.Code));
        Assert.Equal((2, 3), (cleared.ActionResults![1].RewardsCount, cleared.ActionResults[2].RewardsCount)); // the same again, and experience

        await Run(ada, 1.25);
        var milestone = (await MapOf(ada)).NodeMap.Values.OfType<MapCollectableMilestoneNodeDetail>().First(node => node.CanCollectReward);
        var collect = new CollectMilestoneRewardMapAction(milestone.ElementId, milestone.PathDetail!.ElementId);
        // The same action stands twice in one batch. The first takes the one reward, and the
        // second must see that it is gone.
        var collected = await Apply(ada, [collect, collect]);
        Assert.Equal(
            [(PlayFabErrorCode.Success, 1), (PlayFabErrorCode.InvalidRequest, 0)],
            collected.ActionResults!.Select(result => (result.Code, result.RewardsCount)));
    }

    /// <summary>
    /// With no pulses the inventory stays without any, so PulseOf must not be called for such a
    /// player.
    /// </summary>
    private async Task<TestPlayer> OnFirstMap(int pulses)
    {
        var player = await Service.NewPlayer();
        await player.Call<GetCurrentSingleplayerMapResponse>("TravelToMap", new TravelToMapRequest());
        await player.Live(state => pulses == 0 ? default : state.RewardItem(Pulse, pulses, ""));
        return player;
    }

    private static Task Run(TestPlayer player, double kilometres) => player.Live(state => state.AddRunDistance(DistanceValue.FromKilometers(kilometres)));

    /// <summary>
    /// Expects the runner at the treasure. It takes the first option and then tries the last one in
    /// the same batch, which must be refused because the choice has been made.
    /// </summary>
    private static async Task SelectTreasure(TestPlayer player)
    {
        var treasure = Assert.IsType<MapTreasurePlatformNodeDetail>((await MapOf(player)).Player!.CurrentMapElement);
        var (option, reward) = treasure.RewardOptions.First();
        var answer = await Apply(
            player,
            [new SelectTreasureMapAction(treasure.ElementId, option), new SelectTreasureMapAction(treasure.ElementId, treasure.RewardOptions.Last().Key)]);
        Assert.Equal(
            (reward.Quantity, PlayFabErrorCode.InvalidRequest),
            (Assert.Single(answer.ActionResults![0].Rewards!).Quantity, answer.ActionResults[1].Code));
    }

    private static async Task<SingleplayerPathroverMapDetail> MapOf(TestPlayer player) =>
        (await player.Call<GetCurrentSingleplayerMapResponse>("GetCurrentSingleplayerMap", new GetCurrentSingleplayerMapRequest())).MapDetail!;

    private static async Task<SingleplayerPathroverMapDetail> Travel(TestPlayer player) =>
        (await player.Call<GetCurrentSingleplayerMapResponse>("TravelToMap", new TravelToMapRequest())).MapDetail!;

    /// <summary>
    /// A test passes a request id when it wants to send the same request again; the others leave it
    /// out.
    /// </summary>
    private static Task<ApplyActionsToCurrentMapResponse> Apply(TestPlayer player, IEnumerable<MapAction> actions, string? requestId = null) =>
        player.Call<ApplyActionsToCurrentMapResponse>("ApplyActionsToCurrentMap", new ApplyActionsToCurrentMapRequest { Actions = [.. actions] }, requestId);

    /// <summary>
    /// Takes the first stack and fails if the player has no pulse left.
    /// </summary>
    private static Task<string> PulseOf(TestPlayer player) => player.Look(state => state.Inventory.GetItemInstances(Pulse)[0].InstanceId!);

    private static UseItemMapAction Use(string element, string instance) => new(element, instance);
}
