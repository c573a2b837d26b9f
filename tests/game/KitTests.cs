/*
 * Takes one player through equipping, upgrading and crafting, then restarts the game and repeats
 * the same checks. The first Check shows that the client is right after the actions, the second
 * that the service has kept the results. Grant supplies the materials on the service, and the
 * helpers wait for screens by stepping frames.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Screens;

namespace Trailvex.Game.Tests;

/// <summary>Equipping, upgrading and crafting gear, against the real service.</summary>
public sealed class KitTests : IDisposable
{
    private readonly ServedGame game = new(setUp: false);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Gear_is_worn_upgraded_and_made_and_all_of_it_is_there_after_a_restart()
    {
        game.Enter();
        game.Host.Step(frames: 20);
        // Marked before the restart, so that the game boots past the first run and arrives at the
        // prompt that Restart waits for.
        game.MarkFirstRunDone();
        Restart();
        Grant("gear/CairnShell", 1);
        Grant("items/GaleSpark", 9);
        Grant("items/LarkKiteFragment", 11);
        Grant("currencies/Coins", 300);
        OpenKit();

        PlayedGame.Card("Cairn Shell").OnSelected();
        game.Host.Step(frames: 4);
        game.Host.Click("Equip");

        PlayedGame.Card("Gale Cleats").OnSelected();
        game.Host.Step(frames: 4);
        Press("Details", until: "Upgrade");
        Press("Upgrade", until: "Done");
        Press("Done", until: "Lv.2");
        // The new level can be on screen before the button takes input, and a click that came too
        // early would be lost.
        game.Host.StepUntil(() => SceneObject.Find("Back")!.GetComponent<Button>()!.Interactable);
        Press("Back", until: "Items");

        PlayedGame.Card("Lark Kite").OnSelected();
        PlayedGame.Card("Lark Kite").OnShowCraftingDetailsPanel();
        Press("Craft Gear", until: "Tap to continue");
        Press("Tap to continue", until: "Items");
        Check();

        Restart();
        OpenKit();
        Check();
    }

    private void Restart()
    {
        BootstrapperController.Instance.Restart();
        // The boot scene is awaited first, because the old world could still satisfy IsInWorld
        // right after the call.
        game.Host.StepUntil(() => Scenes.IsLoaded(BootScene.Name));
        game.Host.StepUntil(() => ServedGame.IsInWorld && game.Host.Texts().Contains("Not now"));
        game.Host.Step(frames: 4);
        game.Host.Click("Not now"); // the cross-promotion prompt
        game.Host.Step(frames: 4);
    }

    private void Check()
    {
        // The card has no instance until the crafted gear is in the inventory, so this waits for
        // the craft or the reload to arrive.
        game.Host.StepUntil(() => PlayedGame.Card("Lark Kite").ItemInstance != null);
        var player = PlayerController.Instance;
        Assert.Equal(("Cairn Shell", 2), (player.EquippedGear!.DisplayName, PlayedGame.Card("Gale Cleats").ItemInstance.GetGearLevelOrOne()));
        // What remains of the grants: 300 coins less 150, 9 sparks less 8, and 11 fragments less
        // 10. A cost that was charged twice or not at all would change these numbers.
        Assert.Equal((150, 1, 1), (player.Coins, Count("GaleSpark"), Count("LarkKiteFragment")));
        Assert.True(PlayedGame.Card("Cairn Shell").IsEquipped);

        int Count(string item) => player.CountOfAllItem(Assets.Get<BaseItem>($"items/{item}"));
    }

    private void Press(string what, string until)
    {
        game.Host.Click(what);
        game.Host.StepUntil(() => game.Host.Sees(until));
        game.Host.Step(frames: 4);
    }

    private void OpenKit()
    {
        game.Host.Click("Kit");
        game.Host.StepUntil(() => SceneObject.FindAll<InventoryListItem>().Any());
        game.Host.Step(frames: 4);
    }

    /// <summary>Grants an item or currency on the service, as a run would.</summary>
    private void Grant(string asset, int quantity)
    {
        var world = game.Service.World;
        // The client's asset serves only to find the id; the service looks up its own object under
        // the same id.
        var id = Assets.Get<GameData>(asset).Id;
        game.Host.Run(world.Players.Use(AuthenticationManagementController.Instance.TitlePlayerId!, async call =>
        {
            if (world.Content.Get<GameData>(id) is VirtualCurrency money)
                await call.Player.Inventory.GrantCurrency(money, quantity);
            else
                await call.Player.Inventory.GrantItem(world.Content.Get<BaseItem>(id)!, null, quantity);
        }).AsFrameTask());
        // The grant went past the client, which would otherwise go on showing the old amounts.
        game.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
    }
}
