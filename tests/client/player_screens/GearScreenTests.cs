/*
 * Follows the gear details screen through upgrades, refusals, the highest level and collectible
 * gear. Two ways lead to it: the upgrade test goes through the inventory to see that its card
 * changes too, while the others use Open, which pushes the screen with a gear and a level of their
 * choice. Backend answers, profile changes and coins have to be set before the screen is opened or
 * the button pressed.
 */
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class GearScreenTests : IDisposable
{
    private readonly KitStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void An_upgrade_is_celebrated_and_shows_on_the_card_of_that_very_piece()
    {
        // Two Cairn Shells are owned now, one of level 9 and this one of level 3, so only the
        // instance id tells them apart.
        stage.Profile.Assets!.InventoryItems!.Add(KitStage.Piece("CairnShell", 3, "second shell"));
        stage.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
        stage.Backend.Answer<UpgradeGearRequest>("UpgradeGear", request =>
        {
            var items = stage.Profile.Assets.InventoryItems;
            // The handler also raises the piece in the profile, in its old place and under its old
            // id, so an inventory fetched later agrees with the response.
            items[items.FindIndex(instance => instance.InstanceId == request.GearItemInstanceId)] = KitStage.Piece("CairnShell", 4, request.GearItemInstanceId);
            return new UpgradeGearResponse { Gear = Assets.Get<Gear>("gear/CairnShell"), GearItemInstanceId = request.GearItemInstanceId, NewLevel = 4 };
        });
        stage.World.Push("Inventory");
        Card("second shell").OnSelected();
        stage.World.Settle();
        stage.World.Press("Details");
        stage.Host.ExpectPicture("screens/gear");

        stage.Host.Click("Upgrade");
        // Two seconds in fixed steps, so that the picture catches the celebration at the same
        // moment on each run.
        stage.Host.Step(0.1f, 20);
        stage.Host.ExpectPicture("screens/gear-upgraded");
        stage.World.Press("Done");
        Assert.Contains("Lv.4", stage.Host.Texts());
        stage.World.Press("Back");

        Assert.Equal((4, true), (Card("second shell").ItemInstance.GetGearLevelOrOne(), Card("second shell").IsSelected));
        // The other shell keeps its level, which would fail if the upgrade were matched by gear
        // instead of by instance.
        Assert.Equal(9, Card("CairnShell").ItemInstance.GetGearLevelOrOne());
        Assert.Empty(stage.World.Errors);

        // Looks the card up anew on each call, since the list may have been rebuilt. Single fails
        // on a missing card as well as on a duplicate.
        static InventoryListItem Card(string instance) => SceneObject.FindAll<InventoryListItem>().Single(card => card.ItemInstance?.InstanceId == instance);
    }

    [Fact]
    public void A_refused_upgrade_says_why_and_leaves_the_way_open()
    {
        stage.Backend.Refuse("UpgradeGear", PlayFabErrorCode.InsufficientFunds);
        Open("CairnShell", 9);
        stage.World.Press("Upgrade");

        Assert.Contains("Insufficient Coins", stage.Host.Texts());
        // The piece has level 9, so "Level 10" would mean that the refused upgrade was shown as
        // done.
        Assert.DoesNotContain("Level 10", stage.Host.Texts());
        // Click throws on a button that can't be used, so this line is itself a check.
        stage.Host.Click("Upgrade"); // can be tried again
        stage.World.Settle();
        stage.World.Press("Back");
        Assert.DoesNotContain("GearDetails", stage.World.Sight());
    }

    [Fact]
    public void Coins_and_sparks_are_counted_to_the_last_one()
    {
        // Amounts above a thousand show whether the screen writes every digit, as in 1,234,
        // instead of rounding or shortening.
        stage.Profile.Assets!.InventoryItems!.Add(KitStage.Stack("EmberSpark", 1234));
        stage.World.SetCoins(1992);
        Open("Emberdial", 5);

        Assert.Contains("1,234", stage.Host.Texts());
        Assert.Contains("1,992", stage.Host.Texts());
    }

    [Fact]
    public void The_screen_says_what_an_upgrade_lacks_and_when_there_is_none_left()
    {
        Open("FernFlask", 7); // 9 of 20 sparks
        stage.Host.ExpectPicture("screens/gear-too-dear");
        stage.World.Press("Back");

        // Level 20 is the highest, so the screen has no next level to offer.
        Open("Emberdial", 20);
        stage.Host.ExpectPicture("screens/gear-highest-level");
    }

    [Fact]
    public void A_skill_at_its_best_shows_no_better_one()
    {
        Open("HushShell", 16);

        // At level 16 the first skill can't improve further, so its row hides the next effect,
        // while the other two still show theirs.
        Assert.Equal(
            [("Hood Up", false), ("Elbow Room", true), ("Warm Pockets", true)],
            SceneObject.FindAll<SkillListItem>().Select(row => (row.nameText.Text, row.nextEffectText!.SceneObject.ActiveSelf)));
    }

    [Fact]
    public void Collectible_gear_tells_what_it_is_good_at_and_how_many_it_has_beaten()
    {
        var gear = Assets.Get<Gear>("gear/TideBell");
        gear.Stats =
        [
            new() { Effect = "Keeps out the wind", IconReference = new("art/icons/shield"), Color = Palette.Teal, Value = 4, MaxValue = 5 },
            new() { Effect = "Gets noticed", IconReference = new("art/icons/star"), Color = Palette.Berry, Value = 1, MaxValue = 5 },
        ];
        Open("TideBell", 2);
        Assert.DoesNotContain("You defeated", stage.Host.Texts());

        var view = SceneObject.FindAny<GearDetailsPV>()!;
        // The values are all text, including the level, the flag and the skill's effect, so the
        // view has to parse them itself.
        var data = new Dictionary<string, string> { ["Level"] = "2", ["Nft"] = "True", ["Skill1Effect"] = "12" };
        // Replaces the plain piece in the open view. The count of defeats was absent for that
        // piece and belongs to showcased gear.
        view.SetShowcasedGear(gear, new(gear, "token", data, null));
        stage.World.Settle();
        stage.Host.ExpectPicture("screens/gear-collectible");
    }

    private void Open(string gear, int level)
    {
        // The callback fills in the gear and the piece as part of the push. The piece is made here
        // and not taken from the inventory, so a test can open a level the player doesn't own,
        // such as Emberdial at 20.
        stage.Host.Run(PVCHelper.Instance.MainPVCActionThenPush<GearDetailsPVC>(Assets.Get<PanelType>("panels/GearDetails"), details =>
            (details.GearContext, details.ItemContext) = (Assets.Get<Gear>($"gear/{gear}"), KitStage.Piece(gear, level))).AsFrameTask());
        stage.World.Settle();
    }
}
