/*
 * Exercises the inventory side of PlayerController: loading, local updates, equipping, upgrading
 * and crafting, all against a scripted backend. The constructor logs in and loads a fixed state,
 * so a test starts with level 1 cleats worn, a level 3 shell held as a token, 7 sparks and 120
 * coins. Tests then either change the assets object and load it again, or script the answer to one
 * action. Results are read from the controller, from flags in the data store and from the requests
 * that were sent.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class InventoryTests : IDisposable
{
    private readonly PlayerGame game = new(new LocalPlayerInventory());
    private readonly Gear cleats;
    private readonly Gear shell;
    private readonly BaseItem sparks;
    private readonly VirtualCurrency coins;
    private readonly PlayerAssetsDetail assets;

    public InventoryTests()
    {
        // Content comes first because Assets.Get looks up the gear and currency definitions by
        // path in the lines that follow.
        game.WithContent().LogIn();
        cleats = Assets.Get<Gear>("gear/GaleCleats");
        shell = Assets.Get<Gear>("gear/HushShell");
        sparks = cleats.SparksItem!;
        coins = Assets.Get<VirtualCurrency>("currencies/Coins");
        assets = new()
        {
            InventoryItems =
            [
                new(cleats, "cleats", new Dictionary<string, string> { ["Level"] = "1" }, null),
                new(shell, "token", new Dictionary<string, string> { ["Nft"] = "True", ["Level"] = "3" }, null),
                new(sparks, "sparks", null, 7),
            ],
            Wallet = [new() { CurrencyId = coins.Id, Quantity = 120 }],
            CraftingRecipes = [],
        };
        var worn = new GetPlayerRoleAndLoadoutResponse { GearItemInstanceId = "cleats" };
        // The lambda wraps the same assets object in a new response for each call. A test can
        // therefore edit assets and refresh the inventory to bring about a new state, without
        // scripting another answer.
        game.Backend.Answer<LookupPlayerProfileRequest>("LookupPlayerProfile", _ => new LookupPlayerProfileResponse { Assets = assets, RoleAndLoadout = worn });
        game.Backend.Answer("GetPlayerRoleAndLoadout", worn);
        // The loadout names the worn gear by instance id alone; the item's level and the number of
        // sparks come from the inventory loaded next.
        game.Host.Run(Player.GetEquippedGear());
        game.Host.Run(Player.RefreshLocalPlayerInventory());
        game.Host.Run(PreloadCoins());
    }

    private PlayerController Player => game.Player;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_lookup_brings_everything_the_player_owns()
    {
        Assert.Equal((120, 7, 1), (Player.Coins, Player.CountOfAllItem(sparks), Player.CountOfAllItem(shell)));
        // The shell is owned and counted, yet the catalogue lookup returns null for it, because
        // its instance is marked as a token. Tests that need it ask for the instance id "token"
        // instead.
        Assert.Equal(
            ("cleats", null),
            (Player.GetItemInstanceFromItemCatalogue(cleats)?.InstanceId, Player.GetItemInstanceFromItemCatalogue(shell)?.InstanceId));
        // The 7 is the number of sparks owned: for worn gear, experience is the count of its
        // sparks item.
        Assert.Equal((cleats, 1, 7, cleats.Role), (Player.EquippedGear!, Player.EquippedGearLevel, Player.EquippedGearExp, Player.CurrentRole));
        Assert.Equal((false, true), (Player.IsGearLockedForPlayer(shell), Player.IsGearLockedForPlayer(Assets.Get<Gear>("gear/Sunlamp"))));
        Assert.False(DataStore.Get<bool>(DataPaths.InventoryHasUpgradeableGear));
    }

    [Fact]
    public void A_currency_that_the_game_does_not_know_is_left_out()
    {
        // The random id matches no known currency. The entry must neither fail the setup nor end
        // up among the coins, which stay at 120 and do not become 125.
        assets.Wallet!.Add(new() { CurrencyId = Guid.NewGuid().ToString(), Quantity = 5 });

        Player.SetupInventory(assets);

        Assert.Equal(120, Player.Coins);
    }

    /// <summary>
    /// 99 sparks are enough for the step from level 19, but at level 20 there is no further step
    /// for them to pay for.
    /// </summary>
    [Theory]
    [InlineData("19", true)]
    [InlineData("20", false)]
    public void Sparks_for_gear_at_its_highest_level_upgrade_nothing(string level, bool isUpgradeable)
    {
        // Replacing the list also removes the shell, which leaves the cleats as the only gear that
        // can set the flag.
        assets.InventoryItems = [new(cleats, "cleats", new Dictionary<string, string> { ["Level"] = level }, null), new(sparks, "sparks", null, 99)];
        game.Host.Run(Player.RefreshLocalPlayerInventory());

        Assert.Equal(isUpgradeable, DataStore.Get<bool>(DataPaths.InventoryHasUpgradeableGear));
    }

    /// <summary>
    /// The entry at index n prices the step up from level n. At level 1 the price of 121 is more
    /// than the 120 coins; at level 2 the last entry applies, and its cost of 120 is just covered.
    /// A missing instance can still be affordable here, whereas IsUpgradeable returns false for it.
    /// </summary>
    [Theory]
    [InlineData(null, 120, true)]
    [InlineData(1, 121, false)]
    [InlineData(2, 121, true)]
    public void The_next_level_has_to_be_affordable(int? level, int price, bool isAffordable)
    {
        var gear = new Gear { GearLevels = [new() { Cost = 500 }, new() { Cost = price, Currency = coins }, new() { Cost = 120, Currency = coins }] };
        var instance = level == null ? null : new InventoryItemInstance(gear, "mine", new Dictionary<string, string> { ["Level"] = $"{level}" }, 1);

        Assert.Equal(isAffordable, gear.IsUpgradableWithCurrency(instance));
        Assert.False(gear.IsUpgradeable(null));
    }

    [Fact]
    public void An_action_on_the_map_changes_single_items()
    {
        var updates = 0;
        Player.InventoryUpdated += _ => updates++;

        // With nothing removed and nothing changed, listeners are not notified.
        Player.UpdateCachedInventory([], null);
        Assert.Equal(0, updates);
        // The first list holds instance ids to remove, the second holds new states. The sparks are
        // replaced, giving 8 and not 15, the item with the unknown id causes no failure, and the
        // whole batch raises one event.
        Player.UpdateCachedInventory(["cleats"], [new(itemId: "unknown", "stray", null, 1), new(sparks, "sparks", null, 8)]);

        Assert.Equal((1, 8, true), (updates, Player.CountOfAllItem(sparks), Player.IsGearLockedForPlayer(cleats)));
        Assert.Null(Player.GetItemInstanceFromItemCatalogue(cleats));
    }

    [Fact]
    public void Rewards_are_added_to_what_is_known()
    {
        // Experience rewards carry totals, while currencies and items carry amounts to add.
        // Experience thus ends at 80 and not 130, coins at 120 + 10 + 5 = 135 and sparks at 7 + 3
        // = 10. The lamp's instance id is listed twice but must count as one lamp.
        Player.UpdateCachedInventory(new PlayerLevelUpResponse
        {
            PlayerExpRewards = [new() { PlayerExp = 50 }, new() { PlayerExp = 80 }],
            CurrencyRewards = [new() { CurrencyCode = coins.CurrencyCode, Quantity = 10 }, new() { CurrencyCode = coins.CurrencyCode, Quantity = 5 }],
            ItemRewards =
            [
                new() { Item = sparks, ModifiedItemInstanceIds = ["sparks"], Quantity = 3 },
                new() { Item = Assets.Get<Gear>("gear/Sunlamp"), ModifiedItemInstanceIds = ["lamp", "lamp"], Quantity = 1 },
            ],
        });

        Assert.Equal(
            (80, 135, 10, 1),
            (Player.LocalPlayerExp, Player.Coins, Player.CountOfAllItem(sparks), Player.CountOfAllItem(Assets.Get<Gear>("gear/Sunlamp"))));
        // The constructor's 7 sparks and 120 coins were not enough to set this flag; the rewards
        // tip the balance.
        Assert.True(DataStore.Get<bool>(DataPaths.InventoryHasUpgradeableGear));
    }

    [Theory]
    [InlineData(null)]
    [InlineData(PlayFabErrorCode.ItemNotOwned)]
    public void Gear_is_worn_at_once_and_taken_off_when_refused(PlayFabErrorCode? refusal)
    {
        // The suffixes record which event fired and which gear was worn at that moment: a question
        // mark for the local change, an exclamation mark for the confirmation and "again" for the
        // return to the old gear.
        var told = new List<string>();
        Player.EquippedChangedLocally += () => told.Add($"{Player.EquippedGear!.Name}?");
        Player.EquippedChangeConfirmed += () => told.Add($"{Player.EquippedGear!.Name}!");
        Player.EquippedChangedReverted += () => told.Add($"{Player.EquippedGear!.Name} again");
        if (refusal is { } code)
            game.Backend.Refuse("SetPlayerRoleAndLoadout", code);
        else
            game.Backend.Answer("SetPlayerRoleAndLoadout", "Success");

        var change = Player.SetEquippedGear(shell, Player.GetItemInstanceFromInstanceId("token"), null);
        // Stepping until completion, where Run would rethrow the refusal, lets the test inspect
        // the fault and the recorded events afterwards.
        game.Host.StepUntil(() => change.IsCompleted);

        Assert.Equal(refusal != null, change.IsFaulted);
        Assert.Equal(refusal == null ? ["HushShell?", "HushShell!"] : ["HushShell?", "GaleCleats again"], told);
        // The caller passes gear and instance; the role id in the request is taken from the gear.
        var sent = game.Backend.RequestOf<SetPlayerRoleAndLoadoutRequest>("SetPlayerRoleAndLoadout");
        Assert.Equal((shell.Role!.Id, "token"), (sent.RoleId, sent.GearItemInstanceId));
    }

    [Fact]
    public void An_upgrade_takes_sparks_and_coins()
    {
        game.Backend.Answer("UpgradeGear", new UpgradeGearResponse
        {
            NewLevel = 2,
            CurrencySpentInfo = new() { Currency = coins, PreviousAmount = 120, RemainingAmount = 70 },
            SparksConsumedInfo = new() { RevokedItemInstanceIds = ["sparks"] },
        });

        game.Host.Run(Player.UpgradeGear(Player.EquippedGearItem));

        // The scripted assets still say level 1, 120 coins and 7 sparks, so these values can only
        // come from the upgrade answer: coins from RemainingAmount, and sparks from the revoked
        // instance id.
        Assert.Equal((2, 70, 0), (Player.EquippedGearLevel, Player.Coins, Player.CountOfAllItem(sparks)));
        Assert.True(QuestController.Instance.DidPlayerActionDirtiedQuests);
    }

    /// <summary>
    /// ItemNotOwned contradicts the cached inventory, so the controller looks the profile up again.
    /// A lack of funds does not lead to a new lookup.
    /// </summary>
    [Theory]
    [InlineData(PlayFabErrorCode.InsufficientFunds, 0)]
    [InlineData(PlayFabErrorCode.ItemNotOwned, 1)]
    public void A_refused_upgrade_changes_nothing(PlayFabErrorCode code, int lookups)
    {
        // The constructor has already made a lookup, which would otherwise be included in the
        // count.
        game.Backend.Calls.Clear();
        game.Backend.Refuse("UpgradeGear", code);

        Assert.Null(game.Host.Run(Player.UpgradeGear(Player.EquippedGearItem)));

        Assert.Equal((1, 120), (Player.EquippedGearLevel, Player.Coins));
        Assert.Equal(lookups, game.Backend.CountOf("LookupPlayerProfile"));
    }

    /// <summary>
    /// When the call exceeds its time limit the upgrade may still finish on the backend. The
    /// controller therefore does not send UpgradeGear again but repeats the lookup until the
    /// token's level has risen, and gives up with null after six lookups.
    /// </summary>
    [Theory]
    [InlineData(2, 2)]
    [InlineData(99, 6)]
    public void The_upgrade_of_a_token_may_take_longer_than_its_call(int lookupsNeeded, int lookupsMade)
    {
        var lookups = 0;
        game.Backend.Refuse("UpgradeGear", PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded);
        game.Backend.Answer<LookupPlayerProfileRequest>("LookupPlayerProfile", _ =>
        {
            // In the first row the second lookup shows level 4 and 20 coins. In the other row
            // level 3 is reported throughout.
            var isDone = ++lookups >= lookupsNeeded;
            return new LookupPlayerProfileResponse
            {
                Assets = new()
                {
                    InventoryItems = [new(shell, "token", new Dictionary<string, string> { ["Nft"] = "True", ["Level"] = isDone ? "4" : "3" }, null)],
                    Wallet = [new() { CurrencyId = coins.Id, Quantity = isDone ? 20 : 120 }],
                },
            };
        });

        var upgrade = Player.UpgradeGear(Player.GetItemInstanceFromInstanceId("token"));
        game.Host.Step(5, 10);

        Assert.Equal((1, lookupsMade), (game.Backend.CountOf("UpgradeGear"), lookups));
        var answer = game.Host.Run(upgrade);
        // The backend never answered the upgrade itself, so this response is pieced together from
        // the inventory before and after it: 120 coins, then 20.
        if (lookupsNeeded == 2)
            Assert.Equal((4, 120, 20), (answer!.NewLevel, answer.CurrencySpentInfo!.PreviousAmount, answer.CurrencySpentInfo.RemainingAmount));
        else
            Assert.Null(answer);
    }

    [Fact]
    public void Of_two_recipes_the_one_nearer_to_completion_is_shown()
    {
        var (fragment, lamp) = (Assets.Get<BaseItem>("items/SunlampFragment"), Assets.Get<Gear>("gear/Sunlamp"));
        // Seven of 17 sparks are owned, about 41 percent, against four of five fragments, or 80
        // percent, so the second recipe is nearer.
        assets.CraftingRecipes = [Recipe("far", sparks, 17), Recipe("near", fragment, 5)];
        assets.InventoryItems!.Add(new(fragment, "fragments", null, 4));
        game.Host.Run(Player.RefreshLocalPlayerInventory());

        Assert.Equal(
            ("near", 5, 4),
            PlayerController.FindCraftingRecipeDetailForItem(lamp) is var (recipe, required, owned) ? (recipe!.RecipeId, required, owned) : default);
        Assert.Equal(("far", true, false), (Player.GetCraftingRecipeByInput(sparks)!.RecipeId, Player.IsItemCraftable(lamp), Player.IsItemCraftable(shell)));
        Assert.False(DataStore.Get<bool>(DataPaths.InventoryHasCraftableGear));

        // An instance without a quantity counts as one, which brings the fragments from 4 to the 5
        // required.
        assets.InventoryItems.Add(new(fragment, "one more", null, null));
        game.Host.Run(Player.RefreshLocalPlayerInventory());
        Assert.True(DataStore.Get<bool>(DataPaths.InventoryHasCraftableGear));

        // The inputs are still complete, but owning the lamp already turns the flag off.
        assets.InventoryItems.Add(new(lamp, "lamp", null, null));
        game.Host.Run(Player.RefreshLocalPlayerInventory());
        Assert.False(DataStore.Get<bool>(DataPaths.InventoryHasCraftableGear));

        CraftingRecipeDetail Recipe(string id, BaseItem input, int quantity) => new()
        {
            RecipeId = id,
            CraftingInputs = new() { Items = [new() { ItemId = input.Id, Quantity = quantity }] },
            CraftingOutput = new() { PossibleOutputs = [new() { ItemQuantity = new() { ItemId = lamp.Id, Quantity = 1 }, Probability = 1 }] },
        };
    }

    [Fact]
    public void Rules_may_read_the_inventory_but_not_fill_it()
    {
        var inventory = game.Host.Run(game.Context.GetInventory());

        // Both grants complete without effect: the balance returned is the unchanged 120, and no
        // item instances come back. RewardItem, by contrast, throws.
        Assert.Equal(120, game.Host.Run(inventory.GrantCurrency(coins, 50)));
        Assert.Empty(game.Host.Run(inventory.GrantItem(sparks, null, 5)));
        Assert.Equal(120, Player.Coins);
        Assert.Equal(["cleats", "token"], inventory.GetItemInstances<Gear>().Select(instance => instance.InstanceId));
        // A currency the player has none of is listed with 0. Sorting keeps the assertion
        // independent of the dictionary's order.
        Assert.Equal([("Coins", 120), ("Medals", 0)], inventory.GetAllCurrencies().Select(entry => (entry.Key.Name, entry.Value)).Order());
        Assert.Throws<NotImplementedException>(() => { game.Context.RewardItem(sparks, 5, ""); });
    }

    /// <summary>
    /// Picks the operation by index, so this helper depends on the order in which CreateOperations
    /// lists them.
    /// </summary>
    private FrameTask PreloadCoins() => Player.CreateOperations()[0].Operation(new()).AsFrameTask();
}
