/*
 * Takes one piece of gear from the inventory to its details page, upgrades it there and goes back,
 * comparing a picture at each stop. Upgrade builds the backend's answer and also changes the
 * stage's profile, because the pictures taken afterwards are drawn from a kit in which the piece
 * has level 10.
 */
namespace Trailvex.Client.Tests;

public sealed class GearScreenTests : IDisposable
{
    private readonly KitStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Gear_is_upgraded()
    {
        stage.World.Push("Inventory");
        stage.Choose("Cairn Shell");
        stage.Host.Click("Details");
        stage.World.Settle();
        stage.Host.ExpectPicture("screens/gear");
        stage.Backend.Answer<UpgradeGearRequest>("UpgradeGear", _ => Upgrade("CairnShell", 10));
        stage.Host.Click("Upgrade");
        stage.Host.Step(0.1f, 20);
        stage.Host.ExpectPicture("screens/gear-upgraded");
        stage.Host.Click("Done");
        stage.World.Settle();
        stage.Host.ExpectPicture("screens/gear-after");
        stage.Host.Click("Back");
        stage.World.Settle();
        stage.Host.ExpectPicture("screens/inventory-after");
        Assert.Empty(stage.World.Errors);
    }

    private UpgradeGearResponse Upgrade(string gear, int level)
    {
        var items = stage.Profile.Assets!.InventoryItems!;
        // The gear name doubles as the instance id, so the new piece replaces the old one.
        items.RemoveAll(instance => instance.InstanceId == gear);
        items.Insert(0, KitStage.Piece(gear, level));
        return new() { Gear = Assets.Get<Gear>($"gear/{gear}"), GearItemInstanceId = gear, NewLevel = level };
    }
}
