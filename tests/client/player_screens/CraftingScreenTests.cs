/*
 * Takes the crafting screens from the inventory through a recipe to its result or refusal, and
 * checks the merging of results directly. The stage holds a server-side profile and a scripted
 * backend: a test changes the profile, refreshes the local inventory where the change must be
 * known beforehand, and then opens the recipe. Checks read the visible texts, the pictures and the
 * local player.
 */
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;

namespace Trailvex.Client.Tests;

public sealed class CraftingScreenTests : IDisposable
{
    private readonly KitStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Gear_is_made_of_fragments()
    {
        OpenRecipe("Sunlamp");
        stage.Host.ExpectPicture("screens/recipe");
        // Consumed entries carry what is left, not what was spent: the player is expected to hold
        // 2 fragments and 2180 coins afterwards.
        stage.Backend.Answer("CraftItem", new CraftingResponse
        {
            ConsumedInventoryItemInstances = [KitStage.Stack("SunlampFragment", 2)],
            ConsumedCurrencies = [new() { CurrencyId = stage.Coins.Id, Quantity = 2180 }],
            CraftedItemInstances = [KitStage.Piece("Sunlamp", 1)],
        });

        stage.Host.Click("Craft Gear");
        // 25 steps of a tenth of a second put the picture at a fixed moment, 2.5 seconds after the
        // click.
        stage.Host.Step(0.1f, 25);
        stage.Host.ExpectPicture("screens/crafted");
        var player = PlayerController.Instance;
        Assert.Equal((2, 2180), (player.CountOfAllItem(Assets.Get<Item>("items/SunlampFragment")), player.Coins));
        // The profile doesn't contain the Sunlamp yet, so the gear can be unlocked only by the
        // crafting response.
        Assert.False(player.IsGearLockedForPlayer(Assets.Get<Gear>("gear/Sunlamp")));
        stage.Profile.Assets!.InventoryItems!.Add(KitStage.Piece("Sunlamp", 1)); // the Kit screen fetches the inventory again
        stage.World.Press("Tap to continue");

        Assert.Equal("Inventory", stage.World.Sight());
        Assert.True(KitStage.Card("Sunlamp").IsSelected);
        Assert.Contains("Run", stage.Host.Texts()); // the bottom tabs are back
        Assert.Empty(stage.World.Errors);
    }

    /// <summary>
    /// The first three codes suggest that the local recipes or holdings are out of date, so they
    /// cost one profile lookup more than InvalidParams does.
    /// </summary>
    [Theory]
    [InlineData(PlayFabErrorCode.ItemNotAffordable, "Something is missing for this one. Run a little, then try again.", 2)]
    [InlineData(PlayFabErrorCode.InsufficientFunds, "Something is missing for this one. Run a little, then try again.", 2)]
    [InlineData(PlayFabErrorCode.EconomyServiceUnavailable, "This recipe is out of use. Have a look at the others.", 2)]
    [InlineData(PlayFabErrorCode.InvalidParams, "That didn't hold together. Try again: nothing is used up twice.", 1)]
    public void A_refusal_is_explained_and_leads_back(PlayFabErrorCode code, string explanation, int lookups)
    {
        OpenRecipe("Sunlamp");
        stage.Backend.Refuse("CraftItem", code);
        // Opening the recipe may look the profile up as well, so only the lookups after this point
        // are counted.
        var before = stage.Backend.CountOf("LookupPlayerProfile");

        stage.World.Press("Craft Gear");

        // Line breaks in the shown texts become spaces, so the explanation is found even where it
        // is wrapped.
        Assert.Contains(explanation, stage.Host.Texts().ReplaceLineEndings(" "));
        Assert.Equal(lookups, stage.Backend.CountOf("LookupPlayerProfile") - before);
        Assert.StartsWith("Inventory ", stage.World.Sight()); // a toast is on top
    }

    [Fact]
    public void A_recipe_says_what_is_missing()
    {
        stage.Profile.Assets!.Wallet![0].Quantity = 120;
        stage.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
        OpenRecipe("Sunlamp");
        stage.Host.ExpectPicture("screens/recipe-too-dear");
        // The host refuses to click a button that can't be used, and that exception is what proves
        // it is disabled.
        Assert.Throws<TestHostException>(() => stage.Host.Click("Craft Gear"));
    }

    [Fact]
    public void A_second_copy_is_announced_as_one()
    {
        stage.Profile.Assets!.InventoryItems!.Add(KitStage.Piece("Sunlamp", 1));
        // The changed profile reaches the local inventory only through a refresh, so this has to
        // run before the screen opens.
        stage.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
        stage.World.Push("Inventory");
        stage.World.Press("Items");
        stage.Choose("Sunlamp Fragment");
        Assert.True(KitStage.Card("Sunlamp Fragment").craftingReadyLabel.ActiveSelf);

        stage.World.Press("Craft");

        Assert.Contains("You have this one already. This makes a second.", stage.Host.Texts());
        stage.Host.ExpectPicture("screens/recipe-second");
    }

    [Fact]
    public void A_recipe_may_take_other_money()
    {
        stage.Profile.Assets!.CraftingRecipes!.Add(KitStage.Recipe("HushShell"));
        stage.Profile.Assets.InventoryItems!.Add(KitStage.Stack("HushShellFragment", 10));
        stage.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
        OpenRecipe("Hush Shell");
        Assert.Contains("You have 0 of 10 medals.", stage.Host.Texts());
        // Distinct leaves one name only if every price icon on the panel was switched to the
        // medal.
        Assert.Equal(["medal"], SceneObject.FindAny<CraftingRecipeDetailsPV>()!.MoneyIcons.Select(icon => icon.Sprite!.Name).Distinct());
    }

    [Fact]
    public void Crafting_results_are_merged_into_inventory_and_wallet()
    {
        var (pulse, spark, cleats) = (KitStage.Stack("Pulse", 3), KitStage.Stack("GaleSpark", 5), KitStage.Piece("GaleCleats", 1));
        // The arguments are the held, consumed and crafted items. Pulse is left with 0 and
        // disappears, GaleSpark goes from 5 to 2, and the cleats, a single piece, go because they
        // are listed as consumed. FernSpark is in both lists, and the crafted amount of 4 wins
        // over 1.
        var combined = CraftingController.CombineInventoryItems(
            [pulse, spark, cleats, KitStage.Stack("FernSpark", 1)],
            [KitStage.Stack("Pulse", 0), KitStage.Stack("GaleSpark", 2), cleats, KitStage.Stack("FernSpark", 1)],
            [KitStage.Stack("FernSpark", 4)]);
        Assert.Equal([("GaleSpark", 2), ("FernSpark", 4)], combined.Select(instance => (instance.InstanceId!, instance.Quantity ?? 1)));

        CurrencyQuantityDetail before = new() { CurrencyId = "A", Quantity = 500 }, after = new() { CurrencyId = "A", Quantity = 400 }, other = new()
        {
            CurrencyId = "B",
        };
        // The new amount replaces the old one with the same CurrencyId and moves to the end, while
        // other currencies stay. The next line shows that a currency not held before is added.
        Assert.Equal([other, after], CraftingController.CombineCurrencies([before, other], [after]));
        Assert.Equal([after], CraftingController.CombineCurrencies([], [after]));
    }

    /// <summary>
    /// Takes a player's way to the recipe: inventory, gear, crafting panel. The card's handler is
    /// called directly, so the screen must settle before a test reads it.
    /// </summary>
    private void OpenRecipe(string gear)
    {
        stage.World.Push("Inventory");
        stage.Choose(gear);
        KitStage.Card(gear).OnShowCraftingDetailsPanel();
        stage.World.Settle();
    }
}
