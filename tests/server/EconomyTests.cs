/*
 * Tests what players pay and receive when they upgrade gear, craft, gain a level, buy in the store
 * or watch ads. The tests share one service from ServiceTest, and each creates new players so that
 * balances don't mix. A test typically grants means through Live, sends calls as a client would,
 * and compares codes and remaining amounts. Several finish with Books, which checks the player's
 * records as a whole. The expected sums rest on the 200 coins a new player starts with.
 */
namespace Trailvex.Server.Tests;

public sealed class EconomyTests(ServiceTest.Shared shared) : ServiceTest(shared)
{
    private static Item GaleSpark => Content<Item>("GaleSpark");
    private static VirtualCurrency Coins => Content<VirtualCurrency>("Coins");

    [Fact]
    public async Task Twenty_upgrades_at_once_with_sparks_for_one()
    {
        var ada = await Service.NewPlayer();
        await ada.Live(player => player.RewardItem(GaleSpark, 8, ""));
        var gear = (await ada.Call<GetPlayerRoleAndLoadoutResponse>("GetPlayerRoleAndLoadout")).GearItemInstanceId;

        // No request id is given, so these are twenty separate attempts on the same gear and not
        // repeats of one.
        var codes = await Task.WhenAll(Enumerable.Range(0, 20).Select(_ => ada.CodeOf("UpgradeGear", new UpgradeGearRequest { GearItemInstanceId = gear })));

        // The eight sparks pay for one upgrade. The other nineteen must be refused, whichever
        // comes first.
        Assert.Equal(
            [(PlayFabErrorCode.Success, 1), (PlayFabErrorCode.InvalidItemProperties, 19)],
            codes.GroupBy(code => code).OrderBy(group => group.Key).Select(group => (group.Key, group.Count())));
        var assets = await AssetsOf(ada);
        Assert.Equal("2", assets.InventoryItems!.Single(item => item.InstanceId == gear).Data["Level"]);
        Assert.DoesNotContain(assets.InventoryItems!, item => item.Item == GaleSpark);
        // 200 coins at the start less 50 for the single upgrade.
        Assert.Equal(150, assets.Wallet!.Single(money => money.Currency == Coins).Quantity);
        await AssertBooksAreRight(ada);
    }

    [Theory]
    [InlineData("somebody else's", PlayFabErrorCode.ItemNotOwned)]
    [InlineData("a spark", PlayFabErrorCode.InvalidItemId)]
    [InlineData("the best", PlayFabErrorCode.LimitNotAnUpgradeOption)]
    [InlineData("one too dear", PlayFabErrorCode.InsufficientFunds)]
    public async Task Gear_that_cannot_be_upgraded(string which, PlayFabErrorCode code)
    {
        var (ada, eve) = (await Service.NewPlayer(), await Service.NewPlayer());
        await ada.Live(player => player.RewardItem(GaleSpark, 100, ""));
        var own = await ada.Look(player => player.Account.GearInstanceId!);
        // The last two cases both use the player's own gear and differ only in the level set
        // below.
        var instance = which switch
        {
            "somebody else's" => await eve.Look(player => player.Account.GearInstanceId!),
            "a spark" => await ada.Look(player => player.Inventory.GetItemInstances(GaleSpark)[0].InstanceId!),
            _ => own,
        };
        // Level 20 stands for gear that can't go higher. At level 10 the 100 sparks are there but
        // the starting coins don't suffice, hence InsufficientFunds.
        await ada.Live(player => player.Inventory.UpdateItemInstanceData(own, new() { ["Level"] = which == "the best" ? "20" : "10" }));

        Assert.Equal(code, await ada.CodeOf("UpgradeGear", new UpgradeGearRequest { GearItemInstanceId = instance }));
        // A refused upgrade must not take any of the sparks, even if the coins were what was
        // missing.
        Assert.Equal(100, await ada.Look(player => player.Inventory.GetItemInstances(GaleSpark).GetTotalQuantity()));
    }

    [Fact]
    public async Task Crafting_takes_what_it_needs_or_nothing()
    {
        var ada = await Service.NewPlayer();
        var fragment = Content<Item>("LarkKiteFragment");
        await ada.Live(player => player.RewardItem(fragment, 12, ""));
        var request = new CraftingRequest { RecipeId = Content<CraftingRecipe>("LarkKite").Id, AutoSelectCraftingItemInstances = true };

        // The fragments suffice but the 200 starting coins don't. The later crafting with the same
        // 12 fragments shows that this refusal took none.
        Assert.Equal(PlayFabErrorCode.InsufficientFunds, await ada.CodeOf("CraftItem", request));
        await ada.Live(player => player.RewardCurrency(Coins, 140, ""));
        var crafted = await ada.Call<CraftingResponse>("CraftItem", request);
        // The code differs from the first refusal: now the fragments have run short.
        Assert.Equal(PlayFabErrorCode.ItemNotAffordable, await ada.CodeOf("CraftItem", request));

        Assert.Equal(
            ("Lark Kite", 2),
            (Assert.Single(crafted.CraftedItemInstances!).Item!.DisplayName, Assert.Single(crafted.ConsumedInventoryItemInstances!).Quantity));
        // The quantity in the answer is what remains, not what was taken: 200 and 140 coins make
        // 340, the recipe takes 300, and both the answer and the wallet show 40.
        Assert.Equal((40, 40), (Assert.Single(crafted.ConsumedCurrencies!).Quantity, await ada.Look(player => player.Inventory.GetCurrencyAmount(Coins))));
        await AssertBooksAreRight(ada);
    }

    [Fact]
    public async Task A_recipe_draws_by_weight_and_leaves_the_worn_gear_alone()
    {
        var ada = await Service.NewPlayer();
        var bag = Content<CraftingRecipe>("MixedBag");
        bag.Enabled = true;
        var worn = await ada.Look(player => player.Account.GearInstanceId!);
        // The expected chances come from the recipe's own detail, so the test still holds if the
        // weights in the content change.
        var chances = await ada.Look(player =>
            bag.ToDetail(player).CraftingOutput!.PossibleOutputs!.ToDictionary(output => output.ItemQuantity!.ItemId!, output => output.Probability));
        var fragment = bag.ItemInputs[0].Item!;
        const int draws = 4000;

        await Service.World.Players.Use(ada.Id, async call =>
        {
            // A seeded Random in the scope makes the draws the same in each run. Calling CraftItem
            // directly inside one Use spares 4000 separate requests.
            using var seeded = SharedScope.Enter(Service.World.NewScope(new Random(TestDefaults.Seed)));
            // Each draw costs three fragments and 50 coins, so 12,000 and 200,000 cover the whole
            // loop.
            await call.Player.RewardItem(fragment, 3 * draws, "");
            await call.Player.RewardCurrency(Coins, 50 * draws, "");
            for (var i = 0; i < draws; i++)
                await new CraftItem().Run(call, new() { RecipeId = bag.Id, AutoSelectCraftingItemInstances = true });
        });

        foreach (var (item, chance) in chances)
        {
            // One hit gives three of the item, so the total is divided by three to get the number
            // of draws that chose it.
            var made = await ada.Look(player =>
                player.Inventory.GetItemInstances(Content<Item>(SharedGameDataControllerProvider.Instance.Get<Item>(item)!.Name)).GetTotalQuantity()) / 3;
            // With 4000 draws the standard deviation of a share is at most about 0.008, so a
            // tolerance of 0.03 leaves ample room for chance.
            Assert.InRange(made / (double)draws, chance - 0.03, chance + 0.03);
        }
        // Inputs are selected automatically, and the gear the player wears must not be among them.
        Assert.NotNull(await ada.Look(player => player.Inventory.GetItemInstance(worn)));
    }

    [Fact]
    public async Task A_level_takes_its_experience_and_gives_its_rewards()
    {
        var ada = await Service.NewPlayer();
        Assert.Equal(PlayFabErrorCode.InvalidItemProperties, await ada.CodeOf("UpgradePlayerLevel"));
        await ada.Live(player => player.RewardPlayerExp(350, ""));

        var up = await ada.Call<PlayerLevelUpResponse>("UpgradePlayerLevel");

        // Of 350 experience the level takes 300, and the remaining 50 carry over.
        Assert.Equal((2, 50), (up.NewPlayerLevel, up.NewPlayerExp));
        Assert.Equal([Content<MissionArea>("OldWeirLoop").Id], up.UnlockedMissionAreaIds);
        Assert.Equal(["Cairn Shell", "Pulse"], up.ItemRewards!.Select(reward => reward.Item!.DisplayName).Order());
        Assert.Equal(100, Assert.Single(up.CurrencyRewards!).Quantity);
        await AssertBooksAreRight(ada);

        // The level is set directly to the highest one. Even 100,000 experience must not lead
        // beyond it, and the code differs from the one for too little experience.
        await ada.Live(player =>
        {
            player.Account.Level = 30;
            return player.RewardPlayerExp(100_000, "");
        });
        Assert.Equal(PlayFabErrorCode.LimitNotAnUpgradeOption, await ada.CodeOf("UpgradePlayerLevel"));
    }

    [Fact]
    public async Task The_store_sells_at_its_own_price_and_from_its_own_stock()
    {
        var ada = await Service.NewPlayer();
        var (bag, chest, emberdial) = (Content<Bundle>("BagOfSparks").Id, Content<Bundle>("TrailChest").Id, Content<Gear>("Emberdial").Id);
        // The chest's price is right, but a new player has only 200 coins.
        Assert.Equal(PlayFabErrorCode.InsufficientFunds, await Buy(750, item: chest));
        await ada.Live(player => player.RewardCurrency(Coins, 8400, ""));

        // The price and currency a client sends must match the store's. A wrong price and a wrong
        // currency are both refused, although there are coins enough.
        Assert.Equal(PlayFabErrorCode.InvalidParams, await Buy(1));
        Assert.Equal(PlayFabErrorCode.InvalidParams, await Buy(90, "MD"));
        for (var i = 0; i < 5; i++)
            Assert.Equal(PlayFabErrorCode.Success, await Buy(90));
        // The bag can be bought repeatedly, but this gear only once. The second attempt fails for
        // lack of stock and not of money, as over 4000 coins are left.
        Assert.Equal(PlayFabErrorCode.Success, await Buy(4000, item: emberdial));
        Assert.Equal(PlayFabErrorCode.ItemSoldOut, await Buy(4000, item: emberdial));

        var assets = await AssetsOf(ada);
        // 200 + 8400 - 5 × 90 - 4000 = 4150, so none of the refused purchases cost anything.
        Assert.Equal(4150, assets.Wallet!.Single(money => money.Currency == Coins).Quantity);
        Assert.Equal(50, assets.InventoryItems!.Single(item => item.Item == GaleSpark).Quantity);
        await AssertBooksAreRight(ada);

        async Task<PlayFabErrorCode> Buy(int price, string currency = "CN", string? item = null) =>
            (await ada.Operate<PurchaseItemResult>(
                "PurchaseItem",
                new PurchaseItemRequest { ItemId = item ?? bag, Price = price, VirtualCurrency = currency })).Code;
    }

    [Fact]
    public async Task An_ad_pays_once_for_each_time_it_was_watched()
    {
        var ada = await Service.NewPlayer();
        var reward = new RewardAdActivityRequest { PlacementId = "MissingPulse", RewardId = "MissingPulse" };

        // Without a started ad there is nothing to claim.
        Assert.Equal(PlayFabErrorCode.InvalidParams, await Claim());
        for (var i = 0; i < 5; i++)
        {
            await ada.Operate<ReportAdActivityResult>(
                "ReportAdActivity",
                new ReportAdActivityRequest { PlacementId = "MissingPulse", Activity = AdActivity.Start });
            // Too early: the ad has only just started. After 20 seconds the claim succeeds once,
            // and the next one needs a new start.
            Assert.Equal(PlayFabErrorCode.InvalidParams, await Claim());
            Clock.Advance(TimeSpan.FromSeconds(20));
            Assert.Equal(PlayFabErrorCode.Success, await Claim());
            Assert.Equal(PlayFabErrorCode.InvalidParams, await Claim());
        }
        await ada.Operate<ReportAdActivityResult>(
            "ReportAdActivity",
            new ReportAdActivityRequest { PlacementId = "MissingPulse", Activity = AdActivity.Start });
        Clock.Advance(TimeSpan.FromSeconds(20));
        // The sixth ad was watched just as long as the others, so this refusal comes from the
        // limit of five rewards. The five Pulses below confirm it.
        Assert.Equal(PlayFabErrorCode.InvalidParams, await Claim());
        Assert.Equal(5, await ada.Look(player => player.Inventory.GetItemInstances(Content<Item>("Pulse")).GetTotalQuantity()));

        async Task<PlayFabErrorCode> Claim() => (await ada.Operate<RewardAdActivityResult>("RewardAdActivity", reward)).Code;
    }

    private static async Task<PlayerAssetsDetail> AssetsOf(TestPlayer player) =>
        (await player.Call<LookupPlayerProfileResponse>("LookupPlayerProfile", new LookupPlayerProfileRequest { IncludeAssets = true })).Assets!;

    private Task AssertBooksAreRight(TestPlayer player) => Books.AssertAreRight(Service.World, player.Id);
}
