/*
 * Follows the crafting of one piece of gear from its card in the inventory through the recipe and
 * the crafting to the finished piece, and back to the inventory without errors.
 */
namespace Trailvex.Client.Tests;

public sealed class CraftingScreenTests : IDisposable
{
    private readonly KitStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Gear_is_made_of_fragments()
    {
        stage.World.Push("Inventory");
        stage.Choose("Sunlamp");
        KitStage.Card("Sunlamp").OnShowCraftingDetailsPanel();
        stage.World.Settle();
        stage.Host.ExpectPicture("screens/recipe");
        stage.Backend.Answer("CraftItem", new CraftingResponse { CraftedItemInstances = [KitStage.Piece("Sunlamp", 1)] });
        stage.Host.Click("Craft Gear");
        // After 0.6 seconds the crafting is still on the screen; two more seconds bring the
        // finished piece.
        stage.Host.Step(0.1f, 6);
        stage.Host.ExpectPicture("screens/crafting");
        stage.Host.Step(0.1f, 20);
        stage.Host.ExpectPicture("screens/crafted");
        stage.Host.Click("Tap to continue");
        stage.World.Settle();
        Assert.Equal("Inventory", stage.World.Sight());
        Assert.Empty(stage.World.Errors);
    }
}
