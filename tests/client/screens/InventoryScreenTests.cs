namespace Trailvex.Client.Tests;

/// <summary>
/// Goes through the inventory in one sitting: four choices of gear, then the items tab and its
/// filter. The order matters, because each picture is taken with the tab and the selection that the
/// steps before it left behind.
/// </summary>
public sealed class InventoryScreenTests : IDisposable
{
    private readonly KitStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Gear_and_items_are_listed_and_shown_large()
    {
        stage.World.Push("Inventory");
        stage.Host.ExpectPicture("screens/inventory-gear");
        stage.Choose("Lark Kite");
        stage.Host.ExpectPicture("screens/inventory-locked");
        stage.Choose("Sunlamp");
        stage.Host.ExpectPicture("screens/inventory-craftable");
        stage.Choose("Cairn Shell");
        stage.Host.ExpectPicture("screens/inventory-other");
        stage.Host.Click("Items");
        // The change of tab has to run its course before the picture is taken.
        stage.World.Settle();
        stage.Host.ExpectPicture("screens/inventory-items");
        stage.Choose("Sunlamp Fragment");
        stage.Host.ExpectPicture("screens/inventory-fragment");
        stage.Host.Click("Filter");
        stage.World.Settle();
        stage.Host.ExpectPicture("screens/inventory-filter");
        Assert.Empty(stage.World.Errors);
    }
}
