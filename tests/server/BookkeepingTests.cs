/*
 * Stress-tests the service's accounting: three simulated players send random calls that earn or
 * spend, while rewards from a run arrive unawaited at the same time. The test starts one service,
 * runs the three Customers in parallel, restarts the service and then lets Books check each
 * player. A Customer loops through Run, Choose and Send until its share of the call budget is used
 * up. The Customers share the service, its clock and the dictionary of function names that
 * succeeded, and the test compares that dictionary with the full list of names Choose can return.
 */
using System.Collections.Concurrent;
using Newtonsoft.Json.Linq;

namespace Trailvex.Server.Tests;

public sealed class BookkeepingTests
{
    /// <summary>
    /// Serves both as the budget, split by integer division into 666 calls for each of the three
    /// players, and as the number of calls per second the service is told to allow.
    /// </summary>
    private const int Calls = 2000;
    /// <summary>
    /// Each player draws from Seed plus its index, so the players choose differently. The
    /// interleaving of their calls still varies from one run to the next.
    /// </summary>
    private const int Seed = 20260504;

    [Fact]
    public async Task Whatever_players_do_at_once_and_again_their_books_add_up()
    {
        await using var service = await TestService.Start(options => options with { Limits = new() { Calls = new(Calls, TimeSpan.FromSeconds(1)) } });
        var succeeded = new ConcurrentDictionary<string, int>();
        TestPlayer[] players = [await service.NewPlayer(), await service.NewPlayer(), await service.NewPlayer()];

        // Each Customer gets a Random of its own because Random must not be used by several
        // threads at once. The dictionary of successes is shared, hence the concurrent type.
        await Task.WhenAll(players.Select((player, number) => new Customer(service, player, new Random(Seed + number), succeeded).Act(Calls / players.Length)));
        // The restart comes before the check, so the books are judged by what the service has
        // after starting again, not by what the running one held in memory.
        await service.Restart();

        // A name gets into the dictionary once one of its calls has succeeded. Without this check,
        // a function that refused everything would leave the books balanced and the test would
        // pass without having tested it. A new case in Choose needs its name here, in sorted
        // order.
        Assert.Equal(
            [
                "ApplyActionsToCurrentMap",
                "ClaimGameEventRewards",
                "ClaimQuestRewards",
                "CraftItem",
                "PurchaseItem",
                "RewardAdActivity",
                "SetPlayerRoleAndLoadout",
                "TravelToMap",
                "UpgradeGear",
                "UpgradePlayerLevel",
            ],
            succeeded.Keys.Order());
        foreach (var player in players)
            await Books.AssertAreRight(service.World, player.Id);
    }

    /// <summary>A player who tries everything that earns or costs something, whether it is possible or not.</summary>
    private sealed class Customer(TestService service, TestPlayer player, Random random, ConcurrentDictionary<string, int> succeeded)
    {
        public async Task Act(int calls)
        {
            // Followed for the whole loop and released when Act ends, so rewards from a run can
            // come in between and during the player's own calls.
            using var runner = await service.World.Players.Follow(player.Id);
            // The answer is not used. The call precedes the loop because quest claims are picked
            // from the player's quest lines, and Pick throws on an empty list.
            await player.Call<GetQuestLinesResponse>("GetQuestLines");
            while (calls > 0)
            {
                Run(runner);
                var (name, request) = await Choose();
                // The upper bound is exclusive, so this gives one to three copies. The last batch
                // may overshoot: with one call left and three copies, the budget ends at -2 and
                // the loop stops.
                var copies = random.Next(1, 4);
                // About half of the batches share one request id among their copies, which makes
                // them repeats of a single request. The others carry none, so each copy counts as
                // a request of its own.
                await Send(name, request, copies, requestId: random.Next(2) == 0 ? Guid.NewGuid().ToString() : null);
                calls -= copies;
            }
        }

        /// <summary>Reports a run's rewards and progress without waiting, as a match does.</summary>
        private void Run(RunningPlayer runner)
        {
            // Forget leaves these tasks unawaited, so they race with the call that Act sends next.
            // Awaiting them would take away the overlap this test is about.
            runner.RewardCurrency(Any<VirtualCurrency>(), random.Next(1, 50), "a match").Forget();
            runner.RewardItem(Any<Item>(), random.Next(1, 5), "a match").Forget();
            runner.RewardPlayerExp(random.Next(1, 50), "a match").Forget();
            runner.OnEnemyDefeated().Forget();
            runner.OnMissionCompleted().Forget();
            runner.Tell(state => state.AddRunDistance(DistanceValue.FromKilometers(random.NextDouble()))).Forget();
        }

        private async Task<(string Name, object? Request)> Choose()
        {
            // Ten outcomes with equal chances, one for each function name the test expects. A
            // request need not be possible: a refusal is a valid outcome in Send.
            switch (random.Next(10))
            {
                case 0:
                    // Picks from the whole inventory and not only from gear, so some requests name
                    // an item that cannot be upgraded.
                    return (
                        "UpgradeGear",
                        new UpgradeGearRequest { GearItemInstanceId = await Pick(state => state.Inventory.All.Select(item => item.InstanceId!)) });
                case 1:
                    return ("UpgradePlayerLevel", null);
                case 2:
                    return ("CraftItem", new CraftingRequest { RecipeId = Any<CraftingRecipe>().Id, AutoSelectCraftingItemInstances = true });
                case 3:
                    var item = Any<Bundle>();
                    return ("PurchaseItem", new PurchaseItemRequest
                    {
                        ItemId = item.Id,
                        Price = (int)item.VirtualCurrencyPrice,
                        VirtualCurrency = item.VirtualCurrency?.CurrencyCode,
                    });
                case 4:
                    // A reward needs a started ad and some time after it, so both are arranged
                    // before the claim is returned. The clock belongs to the service, which means
                    // these six seconds pass for the other players too.
                    var ad = AdPlacement.All[random.Next(AdPlacement.All.Count)].Name;
                    await player.Operate<ReportAdActivityResult>(
                        "ReportAdActivity",
                        new ReportAdActivityRequest { PlacementId = ad, Activity = AdActivity.Start });
                    service.Clock.Advance(TimeSpan.FromSeconds(6));
                    return ("RewardAdActivity", new RewardAdActivityRequest { PlacementId = ad, RewardId = ad });
                case 5:
                    // The appended null adds a claim for the quest itself: a quest with two tasks
                    // yields three candidate requests.
                    return ("ClaimQuestRewards", await Pick(state =>
                        from line in state.Quests.Lines
                        from quest in line.Detail.Quests
                        from task in quest.Tasks.Select(task => task.ContextId).Append(null)
                        select new ClaimQuestRewardsRequest { QuestLineContextId = line.ContextId, QuestContextId = quest.ContextId, TaskContextId = task }));
                case 6:
                    // Joins the event's own entries, which have no task, with the entries of its
                    // tasks. The casts to string? give both halves the same tuple type, which
                    // Concat needs.
                    return ("ClaimGameEventRewards", await Pick(state =>
                        from live in state.Events.Current
                        from entry in live.Content!.ScoreBasedRewards.Select(entry => (Task: (string?)null, entry.RewardEntryId))
                            .Concat(
                                live.Tasks.SelectMany(task => task.Content!.TaskRewards.Select(entry => (Task: (string?)task.ContextId, entry.RewardEntryId))))
                        select new ClaimEventRewardsRequest
                        {
                            EventContextId = live.ContextId,
                            EventTaskContextId = entry.Task,
                            RewardEntryId = entry.RewardEntryId,
                        }));
                case 7:
                    return ("TravelToMap", new TravelToMapRequest());
                case 8:
                    return ("SetPlayerRoleAndLoadout", await Pick(state => state.Inventory.GetItemInstances<Gear>().Select(worn =>
                        new SetPlayerRoleAndLoadoutRequest
                        {
                            GearId = worn.ItemId,
                            GearItemInstanceId = worn.InstanceId,
                            RoleId = ((Gear)worn.Item!).Role?.Id,
                        })));
                default:
                    return ("ApplyActionsToCurrentMap", new ApplyActionsToCurrentMapRequest { Actions = await player.Look(ActionsOn) });
            }
        }

        /// <summary>Every map action that can be tried at the player's position, twice.</summary>
        private static List<MapAction> ActionsOn(ServerPlayer state)
        {
            var map = state.Map.Detail!;
            var here = map.Player!.CurrentMapElementId!;
            var actions = new List<MapAction>();
            // Without a Pulse no use is tried. With one, three uses are listed, and six after the
            // doubling at the end, whatever quantity the player has.
            if (state.Inventory.GetItemInstances<Item>().Find(item => item.Item!.Name == "Pulse") is { } pulse)
                actions.AddRange(Enumerable.Repeat(new UseItemMapAction(here, pulse.InstanceId!), 3));
            actions.AddRange([new ClaimClearedNodeRewardsMapAction(here), new ClaimAdRewardMapAction(here)]);
            if (map.Player.CurrentMapElement is MapTreasurePlatformNodeDetail treasure)
                actions.AddRange(treasure.RewardOptions.Keys.Select(option => new SelectTreasureMapAction(here, option)));
            // These come from the whole map, not just from the player's position, so milestones
            // out of reach are tried as well.
            actions.AddRange(map.NodeMap.Values.OfType<MapCollectableMilestoneNodeDetail>()
                .Select(node => new CollectMilestoneRewardMapAction(node.ElementId, node.PathDetail!.ElementId)));
            // The list is repeated as a whole, A B A B and not A A B B, so the second attempt at
            // an action comes after the others have been tried once.
            return [.. actions, .. actions];
        }

        /// <summary>Sends copies of a call concurrently. With a request id, all that succeed must return the same result.</summary>
        private async Task Send(string name, object? request, int copies, string? requestId)
        {
            // Both branches end in a code and a result. The two named functions go through
            // Operate, the others through Try by way of Call.
            var answers = await Task.WhenAll(Enumerable.Range(0, copies).Select(_ => name is "PurchaseItem" or "RewardAdActivity"
                ? player.Operate<JToken>(name, request, requestId: requestId)
                : Call(name, request, requestId)));
            // Refusals with a specific code are expected here. Only UnknownError fails the test.
            Assert.DoesNotContain(answers, answer => answer.Code == PlayFabErrorCode.UnknownError);
            // Results are compared as JSON text, and a success without a result counts as null,
            // which Distinct treats as one more value.
            var given = answers.Where(answer => answer.Code == PlayFabErrorCode.Success).Select(answer => answer.Result?.ToString()).ToList();
            // Three successes with the same text give one distinct value, and a batch that was
            // refused throughout gives zero. Two different texts would mean that a repeat was
            // carried out anew.
            if (requestId != null)
                Assert.InRange(given.Distinct().Count(), 0, 1);
            // Only the key matters. The value is not a count, so setting it repeatedly from
            // several players does no harm.
            if (given.Count > 0)
                succeeded[name] = 1;
        }

        private async Task<(PlayFabErrorCode Code, JToken? Result)> Call(string name, object? request, string? requestId)
        {
            var (code, _, result) = await player.Try<JToken>(name, request, requestId);
            return (code, result);
        }

        /// <summary>
        /// The choice is evaluated and drawn inside Look, against the player's state at that
        /// moment. It may be outdated by the time the request is sent. An empty list throws, as
        /// index 0 does not exist.
        /// </summary>
        private Task<T> Pick<T>(Func<ServerPlayer, IEnumerable<T>> choice) => player.Look(state =>
        {
            var all = choice(state).ToList();
            return all[random.Next(all.Count)];
        });

        /// <summary>
        /// Draws from the shared game data, whether or not the player owns or can afford the
        /// result.
        /// </summary>
        private T Any<T>() where T : GameData
        {
            var all = SharedGameDataControllerProvider.Instance.GetAllOfType<T>();
            return all[random.Next(all.Count)];
        }
    }
}
