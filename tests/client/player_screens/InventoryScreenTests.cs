/*
 * Drives the Inventory panel in a simulated client, from its tabs, filters and way back to
 * equipping gear and loading pictures. The test runner builds a new instance for each test, so a
 * test starts from a fresh KitStage with known gear, and Dispose tears that stage down afterwards.
 * A test usually pushes the panel, acts through clicks, keys or Choose, lets the world settle, and
 * then reads the cards, texts or a reference picture. DataStore, the controllers and Device are
 * static state shared with the client, so values that steer how the panel opens are set before the
 * push.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class InventoryScreenTests : IDisposable
{
    private readonly KitStage stage = new();

    /// <summary>
    /// Queries the scene anew on each enumeration, so the same property shows the list before and
    /// after a filter or tab change. The order is the one in which FindAll returns the cards, and
    /// the assertions rely on it.
    /// </summary>
    private IEnumerable<string> Cards => SceneObject.FindAll<InventoryListItem>().Select(card => card.Item!.DisplayName!);

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Gear_and_items_are_listed_and_the_chosen_piece_is_shown_large()
    {
        stage.World.Push("Inventory");
        // Owned gear comes first, by falling level: Emberdial 20, Gale Cleats 12, Cairn Shell 9,
        // Fern Flask 7. The four pieces the player lacks follow by name.
        Assert.Equal(["Emberdial", "Gale Cleats", "Cairn Shell", "Fern Flask", "Hush Shell", "Lark Kite", "Sunlamp", "Tide Bell"], Cards); // no Raider's gear
        stage.Host.ExpectPicture("screens/inventory");

        stage.Choose("Lark Kite");
        stage.Host.ExpectPicture("screens/inventory-locked");

        stage.World.Press("Items");
        stage.Choose("Sunlamp Fragment");
        stage.Host.ExpectPicture("screens/inventory-items");
        Assert.Empty(stage.World.Errors);
    }

    [Fact]
    public void A_rebuilt_list_selects_the_worn_gear()
    {
        stage.World.Push("Inventory");
        stage.Choose("Cairn Shell");
        // Reloading the inventory rebuilds the cards, which drops the choice of Cairn Shell. The
        // selection falls back to Gale Cleats, the piece that KitStage puts in the loadout.
        stage.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
        stage.World.Settle();
        Assert.Equal("Gale Cleats", SceneObject.FindAll<InventoryListItem>().Single(card => card.IsSelected).Item!.DisplayName);
    }

    [Fact]
    public void Another_screen_can_ask_for_a_tab()
    {
        // The request is stored before the panel exists, so the panel has to read it while
        // opening. The second request below reaches a panel that is already open.
        DataStore.Set(DataPaths.InventoryActiveTab, "items");
        stage.World.Push("Inventory");
        Assert.Contains("Pulse", Cards);

        // Makes a string object distinct from the literal, so the tab is found only if the value
        // is compared by content and not by reference.
        DataStore.Set(DataPaths.InventoryActiveTab, new string("gear"));
        stage.World.Settle();
        Assert.Contains("Tide Bell", Cards);
    }

    [Fact]
    public void The_way_back_leads_home_or_to_the_screen_below()
    {
        stage.World.Push("Settings");
        stage.World.Push("Inventory");
        Assert.DoesNotContain("Run", stage.Host.Texts()); // no bottom tabs when opened from a lobby
        stage.World.Press("Back");
        Assert.Equal("Settings", stage.World.Sight());

        // Replaces the whole stack, so no Settings screen lies beneath the panel any more and
        // leaving it must lead Home.
        PVCHelper.Instance.ClearThenPushMain(new("panels/Inventory")).Forget();
        stage.World.Settle();
        stage.Host.Click("Filter");
        stage.Host.Key(KeyCode.Escape); // closes what is open first
        stage.World.Settle();
        Assert.Equal("Inventory", stage.World.Sight());
        // With the filter closed, the second Escape acts on the panel itself and leaves it.
        stage.Host.Key(KeyCode.Escape);
        stage.World.Settle();
        Assert.StartsWith("Home", stage.World.Sight());
    }

    [Fact]
    public void Gear_that_is_not_owned_says_how_to_get_it()
    {
        stage.World.Push("Inventory");
        stage.Choose("Lark Kite");
        stage.World.Press("Info");
        stage.Host.ExpectPicture("screens/gear-not-owned");
        // Both numbers come from KitStage: its recipes cost ten fragments, and the inventory holds
        // a stack of seven for Lark Kite.
        Assert.Contains("Craft it from 10 fragments; you have 7.", stage.Host.Texts());

        stage.Host.Key(KeyCode.Escape);
        stage.World.Settle();
        stage.Choose("Lark Kite");
        stage.World.Press("Recipe");
        Assert.Contains("Craft Gear", stage.Host.Texts());
        // The description depends on the gear and not on ownership: the player has Cairn Shell
        // here and still gets the text on how to earn it.
        Assert.Equal("You get it when you reach level 2.", GearSource.Describe(Assets.Get<Gear>("gear/CairnShell")));
    }

    [Fact]
    public void Filters_leave_what_fits_and_say_so_when_nothing_does()
    {
        stage.World.Push("Inventory");
        stage.World.Press("Filter");
        stage.Host.Click("Guard");
        stage.Host.Click("Health");
        stage.Host.ExpectPicture("screens/inventory-filter");
        stage.World.Press("Done");
        // The pieces that remain keep their order from the full list, so owned Cairn Shell stays
        // ahead of the two that are not owned.
        Assert.Equal(["Cairn Shell", "Hush Shell", "Lark Kite"], Cards);
        Assert.DoesNotContain(SceneObject.FindAll<InventoryListItem>(), card => card.IsSelected); // the equipped gear is filtered out
        stage.World.Press("Details");
        Assert.Equal("Gale Cleats", SceneObject.FindAny<GearDetailsPV>()!.Name.Text); // the showcase still has the filtered-out gear
        stage.World.Press("Back");

        stage.World.Press("Filter");
        stage.Host.Click("Mender");
        stage.World.Press("Done");
        Assert.Empty(Cards);
        stage.Host.ExpectPicture("screens/inventory-nothing");
    }

    /// <summary>
    /// A null refusal stands for a backend that accepts the change, so Cairn Shell stays on. With
    /// an error code, the expected piece is the one worn before, Gale Cleats.
    /// </summary>
    [Theory]
    [InlineData(null, "Cairn Shell")]
    [InlineData(PlayFabErrorCode.ItemNotOwned, "Gale Cleats")]
    public void Gear_is_put_on_and_comes_off_again_when_that_is_refused(PlayFabErrorCode? refusal, string worn)
    {
        var answer = new TaskCompletionSource();
        if (refusal is { } code)
            stage.Backend.Refuse("SetPlayerRoleAndLoadout", code);
        else
            stage.Backend.Answer("SetPlayerRoleAndLoadout", "Success");
        stage.World.Push("Inventory");
        stage.Choose("Cairn Shell");

        // Holding starts only once the panel is loaded and the card chosen, so that the reply to
        // Equip is what waits for the test.
        stage.Backend.Hold = answer.Task;
        stage.Host.Click("Equip");
        // The reply is still outstanding here, so the card must change at once, ahead of the
        // server. The check after SetResult then shows whether the change stays or is rolled back.
        Assert.Equal(["Cairn Shell"], Worn());
        answer.SetResult();
        stage.World.Settle();

        Assert.Equal([worn], Worn());
        Assert.Equal(refusal == null, stage.Host.Texts().Contains("EQUIPPED"));

        // Lists every card marked as equipped, so comparing it with a single name also proves that
        // the previous piece has lost its mark.
        static IEnumerable<string?> Worn() => SceneObject.FindAll<InventoryListItem>().Where(card => card.IsEquipped).Select(card => card.Item!.DisplayName);
    }

    [Theory]
    [InlineData(2, null)]
    [InlineData(3, "Fern Flask")]
    public void A_party_of_three_is_told_which_role_it_lacks(int players, string? recommended)
    {
        // Take cuts this list to the party size. Two players give an attacker and a defender, with
        // no recommendation yet; the third adds a second attacker, so one role is still missing
        // and Fern Flask is recommended.
        PlayerRole[] roles = [PlayerRole.Attacker, PlayerRole.Defender, PlayerRole.Attacker];
        PartyController.Instance.OnPartyStatus(new()
        {
            Players = [.. roles.Take(players).Select((role, i) => new PartyPlayerDetail
            {
                TitleId = $"{i}",
                Role2 = GameDataController.Instance.GetAllOfType<Role>().First(known => known.RoleType == role),
            })],
        });
        stage.World.Push("Inventory");
        // SingleOrDefault gives null when no card is recommended, which matches the first case,
        // and throws if more than one is.
        Assert.Equal(recommended, SceneObject.FindAll<InventoryListItem>().SingleOrDefault(card => card.IsRecommended)?.Item!.DisplayName);
    }

    [Fact]
    public void A_picture_that_comes_late_does_not_land_on_another_card()
    {
        var web = new SlowWeb();
        stage.World.Push("Inventory");
        // Swapped in after the panel has opened, so the cards already have their pictures and only
        // later downloads hang on the test.
        Device.Network = web;
        var card = KitStage.Card("Cairn Shell");
        var (item, own) = (card.Item!, card.ItemInstance);
        // Shares its item with the owned piece but brings its own image address, so showing it
        // needs a download.
        var token = new InventoryItemInstance(
            item, "token", new Dictionary<string, string> { ["Nft"] = "True", ["ImageUrl"] = "https://example.com/token.svg" }, null);

        // The download cannot finish yet, so the card hides its image instead of keeping the old
        // one.
        card.UpdateDisplay(item, token, false, false);
        Assert.False(card.itemImage.SceneObject.ActiveSelf);
        // Reuses the same card for the owned piece while the token's download is still pending.
        // The sprite noted next is the one that must survive.
        card.UpdateDisplay(item, own, false, false);
        var picture = card.itemImage.Sprite;
        // Completes the stale download with a valid, tiny SVG, so a card that still listened for
        // it would have a picture to swap in.
        web.Picture.TrySetResult("<svg xmlns='http://www.w3.org/2000/svg' width='8' height='8'/>"u8.ToArray());
        stage.World.Settle();

        Assert.True(card.itemImage.SceneObject.ActiveSelf);
        Assert.Same(picture, card.itemImage.Sprite);
    }

    /// <summary>A fake network whose picture download completes when the test says so.</summary>
    private sealed class SlowWeb : INetwork
    {
        public FrameTaskSource<byte[]> Picture { get; } = new();
        public Reachability Reachability => Reachability.Local;
        public NetworkStatus Status => NetworkStatus.Verified;

        /// <summary>
        /// Hands out the same pending task for every address and ignores the token, so even a
        /// cancelled download can still complete late.
        /// </summary>
        public FrameTask<byte[]> GetAsync(string url, CancellationToken token = default) => Picture.Task;
        public void VerifyAgain() => throw new NotSupportedException();
        public FrameTask<int> PingAsync(string host) => throw new NotSupportedException();
        public FrameTask<string> PostFormAsync(string url, IReadOnlyDictionary<string, string> form) => throw new NotSupportedException();
    }
}
