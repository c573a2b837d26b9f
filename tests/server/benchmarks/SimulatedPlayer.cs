/*
 * Acts out a player's day between runs through the service's own calls, so that progress over time
 * can be simulated. Reads go through calls or Look, and what to do next is decided from the
 * answers. Steps that must work use Call, while those that may be refused go through Succeeds,
 * whose false ends a loop or is ignored. Now comes from the service's clock, which
 * WatchBarricadeAd moves forward.
 */
namespace Trailvex.Server.Tests;

/// <summary>A player who only calls what the game calls: claims all that is due, crafts, upgrades and clears the map.</summary>
internal sealed partial class SimulatedPlayer(TestService service, TestPlayer phone)
{
    /// <summary>
    /// Sent as the Tier when the step goal is locked in.
    /// </summary>
    private const int StepGoalTier = 2;
    private const int StepsADay = 7000;

    public TestPlayer Phone => phone;

    private DateTimeOffset Now => service.Clock.GetUtcNow();

    public static async Task<SimulatedPlayer> Create(TestService service)
    {
        var phone = await service.NewPlayer();
        await phone.Call<object>("UpdatePlayerSettings", new UpdatePlayerProfileSettingsRequest { BaselinePaceKmh = 9, FastPaceKmh = 10.5f, SlowPaceKmh = 7 });
        return new(service, phone);
    }

    /// <summary>
    /// Reads from the shared provider, so content must have been set there before.
    /// </summary>
    public static List<T> All<T>() where T : GameData => SharedGameDataControllerProvider.Instance.GetAllOfType<T>();

    /// <summary>
    /// Throws unless exactly one entry has the name. The cast reads the Name of GameData even where
    /// T declares its own.
    /// </summary>
    public static T Named<T>(string name) where T : GameData => All<T>().Single(content => ((GameData)content).Name == name);

    /// <summary>
    /// The address is fixed, so two players of one service would register the same one.
    /// </summary>
    public Task Register() => phone.Call<object>(
        "RegisterEmailAndPassword",
        new RegisterEmailAndPasswordRequest { EmailAddress = "ada@example.com", Password = "Long enough 1", SessionTicket = phone.Ticket });

    public Task<int> Level() => phone.Look(player => player.PlayerLevel);

    /// <summary>0 for gear that the player doesn't own.</summary>
    public Task<int> LevelOf(Gear gear) => phone.Look(player => player.Inventory.GetItemInstances(gear).FirstOrDefault()?.GetGearLevelOrOne() ?? 0);

    public async Task<List<QuestLineDetail>> QuestLines() => (await phone.Call<GetQuestLinesResponse>("GetQuestLines")).QuestLines!;

    /// <summary>
    /// The gear must have a role, because both are sent together.
    /// </summary>
    public Task Wear(Gear gear) =>
        phone.Call<string>("SetPlayerRoleAndLoadout", new SetPlayerRoleAndLoadoutRequest { RoleId = gear.Role!.Id, GearId = gear.Id });

    /// <summary>Chooses the middle goal and walks for an hour.</summary>
    public async Task WalkFor(Gear gear)
    {
        var goal = new ExecuteGameEventCustomActionRequest { GameEventId = Named<GameEvent>("Steps").Id, CustomActionId = "LockInGoal" };
        goal.WriteValue("Tier", new IntValue(StepGoalTier));
        goal.WriteValue("Gear", new GearValue(gear));
        // The goal is locked in before the steps are reported, so that they arrive when a goal
        // already exists.
        await phone.Call<object>("ExecuteCustomActionOnGameEvent", goal);
        // Two samples span the hour: the first sets no step count, the second reports 7000 now.
        List<StepCountSample> samples = [new() { Timestamp = Now.AddHours(-1) }, new() { StepCount = StepsADay, Timestamp = Now }];
        await phone.Call<object>("RegisterStepCountSamples", new RegisterStepSamplesRequest { SessionTicket = phone.Ticket, Samples = samples });
    }

    public async Task ClaimAll()
    {
        await ClaimQuests();
        await ClaimEvents();
        await ClearMap();
        // A new level may bring new quest rewards, and these may pay for the next level, so quests
        // are claimed after each success. The first refusal ends the loop.
        while (await Succeeds("UpgradePlayerLevel", null))
            await ClaimQuests();
    }

    /// <summary>Crafts all gear that is still missing and can be paid for.</summary>
    public async Task Craft()
    {
        foreach (var recipe in All<GearModCraftingRecipe>().Where(recipe => recipe.Enabled))
            if (await LevelOf(recipe.ReferenceGear!) == 0)
                await Succeeds("CraftItem", new CraftingRequest { RecipeId = recipe.Id, AutoSelectCraftingItemInstances = true });
    }

    /// <summary>Upgrades the gear as often as sparks and coins allow.</summary>
    public async Task Upgrade(Gear gear)
    {
        // The player must own the gear, or the index throws. The id is read once and used for all
        // upgrades.
        var instance = await phone.Look(player => player.Inventory.GetItemInstances(gear)[0].InstanceId);
        while (await Succeeds("UpgradeGear", new UpgradeGearRequest { GearItemInstanceId = instance }))
        {
            // Until the service refuses.
        }
    }

    /// <summary>
    /// Currency and price come from the content, so the item needs a virtual currency. False stands
    /// for any refusal, not just for a lack of money.
    /// </summary>
    public async Task<bool> Buy(BaseItem item) => (await phone.Operate<PurchaseItemResult>(
        "PurchaseItem",
        new PurchaseItemRequest { ItemId = item.Id, VirtualCurrency = item.VirtualCurrency!.CurrencyCode, Price = (int)item.VirtualCurrencyPrice }))
        .Code == PlayFabErrorCode.Success;

    /// <summary>The Salvage Key is the reward of this ad.</summary>
    public async Task WatchBarricadeAd()
    {
        var placements = await phone.Operate<GetAdPlacementsResult>("GetAdPlacements", new GetAdPlacementsRequest());
        var ad = placements.Result!.AdPlacements!.Single(placement => placement.PlacementName == "BarricadeBonus");
        await phone.Operate<object>("ReportAdActivity", new ReportAdActivityRequest { PlacementId = ad.PlacementId, Activity = AdActivity.Start });
        // The reward is asked for only after 30 seconds on the service's clock, as if the ad had
        // been watched. This moves time for everything else in the service too.
        service.Clock.Advance(TimeSpan.FromSeconds(30));
        await phone.Operate<object>("RewardAdActivity", new RewardAdActivityRequest { PlacementId = ad.PlacementId });
    }

    /// <summary>
    /// Reduces the answer to a yes or no, for calls whose refusal is an expected outcome.
    /// </summary>
    private async Task<bool> Succeeds(string function, object? request) => await phone.CodeOf(function, request) == PlayFabErrorCode.Success;

    private async Task ClaimQuests()
    {
        // The list is fetched once. A quest that becomes current through a claim in this loop is
        // seen only at the next ClaimQuests.
        foreach (var line in await QuestLines())
        {
            if (line.CurrentQuest is not { } quest)
                continue;
            foreach (var task in quest.Tasks.Where(task => task.RewardsAvailable))
                await Claim(task.ContextId);
            // Comes after the tasks' own rewards; a null task claims those of the quest itself. A
            // quest without tasks counts as completed here.
            if (quest.Tasks.TrueForAll(task => task.IsCompleted))
                await Claim(null);

            Task Claim(string? task) => phone.Call<object>(
                "ClaimQuestRewards",
                new ClaimQuestRewardsRequest { QuestLineContextId = line.ContextId, QuestContextId = quest.ContextId, TaskContextId = task });
        }
    }

    /// <summary>Rank rewards stay unclaimed: the only player of a service would always come first.</summary>
    private async Task ClaimEvents()
    {
        foreach (var gameEvent in (await phone.Call<GetGameEventsResponse>("GetGameEvents", new GetGameEventsRequest())).GameEvents)
        {
            foreach (var task in gameEvent.Tasks)
                await Claim(task.TaskRewards, task.Points, task.ContextId);
            // The same claim for the event as a whole: its own score, and no task id.
            await Claim(gameEvent.ScoreBasedRewards, gameEvent.Score, null);

            async Task Claim(List<GameEventScoreBasedRewardDetail> entries, int score, string? task)
            {
                // With 120 points and unclaimed entries at 50, 100 and 150, the first two are
                // claimed.
                foreach (var entry in entries.Where(entry => !entry.Claimed && entry.ScoreRequiredToClaim <= score))
                    await phone.Call<object>(
                        "ClaimGameEventRewards",
                        new ClaimEventRewardsRequest { EventContextId = gameEvent.ContextId, EventTaskContextId = task, RewardEntryId = entry.RewardEntryId });
            }
        }
    }

    /// <summary>Collects milestones, throws pulses and takes the last choice of a treasure. An action that isn't due is refused and does nothing.</summary>
    private async Task ClearMap()
    {
        var map = (await phone.Call<GetCurrentSingleplayerMapResponse>("TravelToMap", new TravelToMapRequest())).MapDetail!;
        List<MapAction> actions = [.. map.NodeMap.Values.OfType<MapCollectableMilestoneNodeDetail>().Where(milestone => milestone.CanCollectReward)
            .Select(milestone => new CollectMilestoneRewardMapAction(milestone.ElementId, milestone.PathDetail!.ElementId))];
        // Null when the player has no pulses; an obstacle is then left alone.
        var pulses = await phone.Look(player => player.Inventory.GetItemInstances(Named<Item>("Pulse")).FirstOrDefault()?.InstanceId);
        if (map.Player!.CurrentMapElement is MapTreasurePlatformNodeDetail treasure)
            actions.Add(new SelectTreasureMapAction(treasure.ElementId, treasure.RewardOptions.Last().Key));
        if (map.Player.CurrentMapElement is MapObstaclePlatformNodeDetail obstacle && pulses != null)
        {
            // Health 4 queues four throws, all from the same item instance, and the claim after
            // them. Max keeps a negative health from making Range throw; at 0 only the claim is
            // queued.
            actions.AddRange(Enumerable.Range(0, Math.Max(0, obstacle.Health)).Select(_ => new UseItemMapAction(obstacle.ElementId, pulses)));
            actions.Add(new ClaimClearedNodeRewardsMapAction(obstacle.ElementId));
        }
        // The actions go out as one list in the order built above, since an obstacle's rewards can
        // be claimed only after the throws.
        if (actions.Count > 0)
            await phone.Call<object>("ApplyActionsToCurrentMap", new ApplyActionsToCurrentMapRequest { Actions = actions });
        await phone.Call<object>("TravelToMap", new TravelToMapRequest());
    }
}
