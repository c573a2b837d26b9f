/*
 * Builds on WorldStage a player with four pieces of gear, some stacks, 2480 coins and three
 * recipes, and loads them into PlayerController. The constructor first fills the profile and the
 * loadout answer, because the controller reads them when its operations and the inventory refresh
 * run. Tests then reach the world, host and backend through the properties, and use the static
 * helpers to build further items or find cards.
 */
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;

namespace Trailvex.Client.Tests;

/// <summary>The world with a player who owns some gear, sparks and fragments.</summary>
internal sealed class KitStage : IDisposable
{
    public KitStage()
    {
        Profile.Assets = new()
        {
            InventoryItems =
            [
                Piece("GaleCleats", 12), Piece("CairnShell", 9), Piece("FernFlask", 7), Piece("Emberdial", 20),
                Stack(
                    "GaleSpark",
                    24), Stack("CairnSpark", 40), Stack("FernSpark", 9), Stack("LarkKiteFragment", 7), Stack("SunlampFragment", 12), Stack("Pulse", 3),
            ],
            Wallet = [new() { CurrencyId = Coins.Id, Quantity = 2480 }],
            CraftingRecipes = [Recipe("LarkKite"), Recipe("Sunlamp"), Recipe("TideBell")],
        };
        // Piece uses the gear name as instance id unless told otherwise, so this id refers to the
        // Gale Cleats of level 12 above.
        Profile.RoleAndLoadout = new() { GearItemInstanceId = "GaleCleats" };
        Backend.Answer("GetPlayerRoleAndLoadout", Profile.RoleAndLoadout);
        var player = PlayerController.Instance;
        // Runs just the first two start-up operations, one after the other, so the result depends
        // on the order in which CreateOperations yields them.
        foreach (var operation in player.CreateOperations().Take(2))
            Host.Run(operation.Operation(new()).AsFrameTask());
        Host.Run(player.RefreshLocalPlayerInventory());
    }

    /// <summary>
    /// Initializers run in textual order before the constructor body, so the world exists before
    /// Coins asks Assets for its currency.
    /// </summary>
    public WorldStage World { get; } = new();
    public TestHost Host => World.Host;
    public FakeBackend Backend => World.Backend;
    public LookupPlayerProfileResponse Profile => World.Profile;
    public VirtualCurrency Coins { get; } = Assets.Get<VirtualCurrency>("currencies/Coins");

    /// <summary>
    /// The level travels as text in the instance data, and there is no count. Pass an id to own a
    /// second copy of the same gear, since the default would repeat.
    /// </summary>
    public static InventoryItemInstance Piece(string gear, int level, string? id = null) =>
        new(Assets.Get<Gear>($"gear/{gear}"), id ?? gear, new Dictionary<string, string> { ["Level"] = $"{level}" }, null);

    public static InventoryItemInstance Stack(string item, int count) => new(Assets.Get<Item>($"items/{item}"), item, null, count);

    /// <summary>The card of a piece of gear or another item.</summary>
    public static InventoryListItem Card(string name) => SceneObject.FindAll<InventoryListItem>().Single(card => card.Item!.DisplayName == name);

    /// <summary>
    /// Throws unless exactly one card has this name, so the right tab must be open first. Settling
    /// lets the selection take effect before the test goes on.
    /// </summary>
    public void Choose(string name)
    {
        Card(name).OnSelected();
        World.Settle();
    }

    /// <summary>A recipe that costs ten fragments and 300 of a currency.</summary>
    public static CraftingRecipeDetail Recipe(string gear)
    {
        // Takes the ids from the client's recipe asset, so both sides agree on what is needed,
        // while the amounts are fixed here. Only the first item and the first currency input are
        // used.
        var recipe = Assets.Get<GearModCraftingRecipe>($"recipes/{gear}");
        return new()
        {
            RecipeId = recipe.Id,
            CraftingInputs = new()
            {
                Items = [new() { ItemId = recipe.ItemInputs[0].Item!.Id, Quantity = 10 }],
                Currencies = [new() { CurrencyId = recipe.CurrencyInputs[0].Currency!.Id, Quantity = 300 }],
            },
            CraftingOutput = new() { PossibleOutputs = [new() { ItemQuantity = new() { ItemId = recipe.ReferenceGear!.Id, Quantity = 1 }, Probability = 1 }] },
        };
    }

    public void Dispose() => World.Dispose();
}
