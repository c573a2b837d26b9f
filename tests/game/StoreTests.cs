/*
 * Buys from the store through its cards and popups and checks the player's kit for what was paid
 * and received. The constructor sets the date before the player enters, because the goods on offer
 * depend on it, and then skips the first run. Buy walks the undisturbed path from card to Done,
 * while the tests of failures press each button themselves to cut in between. Held lines and
 * queued losses decide whether the service has sold an item that the client knows nothing about.
 */
using Trailvex.Client.Player;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Game.Tests;

/// <summary>Shopping, against the real service. A new player has 200 coins.</summary>
public sealed class StoreTests : IDisposable
{
    private readonly PlayedGame game = new();

    public StoreTests()
    {
        game.SkipTo(new(2026, 6, 3, 12, 0, 0, TimeSpan.Zero)); // the charity event runs, so the store takes donations
        game.Enter();
        game.SkipFirstRun();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_kind_of_item_is_bought_and_what_is_sold_out_stays_so()
    {
        // Together with the first 200 coins this makes 6000. The purchases below cost 5760, which
        // leaves the expected 240.
        game.Give("currencies/Coins", 5800);
        game.Press("StoreTab", until: "Every day");
        foreach (var item in new[] { "Pulse", "BagOfSparks", "BagOfFragments", "Emberdial", "TrailChest", "PocketOfMedals" })
            Buy(item);
        Buy("GreenbankTrustDonation", "Donate");

        var kit = PlayedGame.Kit();
        string[] owned = ["240 coins", "Pulse 1 × 3", "Gale Spark 1 × 15", "Lark Kite Fragment 1 × 2", "Emberdial 1", "Hedgerow Plant"];
        Assert.All(owned, part => Assert.Contains(part, kit));
        Assert.Equal(10, PlayerController.Instance.GetCurrencyAmount(Assets.Get<VirtualCurrency>("currencies/Medals")));
        Assert.True(game.Sees("240"));

        game.Restart();
        game.WaitFor("Not now");
        game.Press("Not now");
        // The text 0/1 is the stock that remains after the restart. Pressing the sold-out card
        // must lead to an explanation and leave the kit as it was.
        game.Press("StoreTab", until: "0/1");
        game.Press(Card("Emberdial"), until: "Sold out. You have bought all there was.");
        Assert.Equal(kit, PlayedGame.Kit());
    }

    [Fact]
    public void Nothing_is_paid_without_a_yes_and_enough_coins()
    {
        game.Press("StoreTab", until: "Every day");
        game.Press(Card("Pulse"), until: "Cancel");
        // Escape closes the popup without a purchase. The later check for 200 coins covers this
        // way out as well as the purchase that was too dear.
        game.Host.Key(KeyCode.Escape);
        game.Play(1);
        game.Press(Card("TrailChest"), until: "Buy");
        game.Press("Buy", until: "Not enough coins!");
        game.Press("Back To Shop");
        Assert.Contains("200 coins", PlayedGame.Kit());

        Buy("BagOfFragments"); // costs exactly the player's balance
        // The leading space matters: without it, a balance of 200 coins would also match, as that
        // text ends in the same characters.
        Assert.Contains(" 0 coins", PlayedGame.Kit());
        game.Press("Back", until: "Find run");
    }

    [Fact]
    public void A_purchase_that_was_interrupted_in_its_last_popup_is_counted_at_the_next_try()
    {
        game.Give("currencies/Coins", 9000);
        game.Press("StoreTab", until: "1/1");
        game.Press(Card("Emberdial"), until: "Buy");
        game.Press("Buy", until: "Done");
        // The restart comes before Done is pressed. The item is already paid for and owned, but
        // the store has not yet counted it as sold.
        game.Restart();
        game.WaitFor("Not now");
        game.Press("Not now");
        var kit = PlayedGame.Kit();

        game.Press("StoreTab", until: "1/1");
        game.Press(Card("Emberdial"), until: "You have one already.");
        // The second try completes the count and charges nothing. The player had 9200 coins and
        // paid 4000 once, so 5200 remain both before and after it.
        game.Press("Buy", until: "You have bought all there was.");
        game.Press("Back To Shop", until: "0/1");

        Assert.Contains("5200 coins", kit);
        Assert.Equal(kit, PlayedGame.Kit());
        game.Restart();
        game.WaitFor("Not now");
        game.Press("Not now");
        game.Press("StoreTab", until: "Sold out");
    }

    [Fact]
    public void The_next_purchase_is_checked_against_the_balance_after_the_last()
    {
        game.Press("StoreTab", until: "Every day");
        game.Press(Card("BagOfFragments"), until: "Buy");
        // The two holds let exactly the purchase through. The service has then taken all 200
        // coins, while the refreshed wallet is still on its way, so the next popup must not rely
        // on the old balance.
        game.Line.Hold();
        game.Press("Buy");
        game.Line.Release();
        game.Line.Hold(); // the purchase has left, the wallet's refresh waits
        game.WaitFor("Done");
        game.Press("Done");

        game.Press(Card("Pulse"), until: "Buy");
        game.Press("Buy", until: "Not enough coins!");
        game.Line.Release();
    }

    [Fact]
    public void A_purchase_is_paid_once_despite_connection_failures()
    {
        game.Press("StoreTab", until: "Every day");
        game.Press(Card("BagOfSparks"), until: "Buy");
        // This first failure happens before the service can sell anything. The next one comes
        // after the sale, and to the player both look the same.
        game.Served.StopService();
        game.Press("Buy", until: "There was an error completing your purchase.");
        game.Served.RestartService();
        game.Press("Back To Shop");
        game.Press(Card("BagOfSparks"), until: "Buy");
        game.Line.Losses.Enqueue(PlayFabErrorCode.ConnectionError); // for good, while the service has sold it
        game.Press("Buy", until: "There was an error completing your purchase.");
        game.Press("Back To Shop");

        game.Press(Card("BagOfSparks"), until: "Buy");
        // Another item is turned down at this point, which the result false shows. The balance at
        // the end confirms that it was not charged.
        Assert.False(game.Host.Run(SceneObject.FindAny<StorePV>()!.InternalPurchaseAsync(Assets.Get<BaseItem>("items/Pulse"))));
        // Both losses hit attempts within a single press of Buy. The client has to repeat the same
        // purchase until an answer arrives, without showing an error.
        game.Line.Losses.Enqueue(PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded);
        game.Line.Losses.Enqueue(PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError);
        game.Press("Buy", until: "Done");
        game.Press("Done", until: "Every day");

        Assert.Empty(game.Line.Losses);
        // One bag costs 90 coins and holds 10 sparks. 110 coins and 10 sparks therefore prove a
        // single sale, although the purchase was sent several times.
        Assert.Contains("110 coins", PlayedGame.Kit());
        Assert.Contains("Gale Spark 1 × 10", PlayedGame.Kit());
    }

    [Fact]
    public void A_purchase_after_a_new_start_repeats_no_earlier_one()
    {
        game.Give("currencies/Coins", 100);
        game.Press("StoreTab", until: "Every day");
        game.Press(Card("BagOfSparks"), until: "Buy");
        game.Line.Losses.Enqueue(PlayFabErrorCode.ConnectionError);
        game.Press("Buy", until: "There was an error completing your purchase.");
        game.Restart();
        game.WaitFor("Not now");
        game.Press("Not now");
        // The purchase whose answer was lost did take place, and the new start shows its sparks.
        Assert.Contains("Gale Spark 1 × 10", PlayedGame.Kit());

        game.Press("StoreTab", until: "Every day");
        Buy("BagOfSparks");

        // Of 300 coins, two bags at 90 leave 120. If the second purchase were taken for a
        // repetition of the first, 210 coins and 10 sparks would remain.
        Assert.Contains("120 coins", PlayedGame.Kit());
        Assert.Contains("Gale Spark 1 × 20", PlayedGame.Kit());
    }

    [Fact]
    public void The_open_store_takes_the_last_donation_at_the_charity_event_s_end()
    {
        DateTimeOffset end = new(2026, 6, 15, 0, 0, 0, TimeSpan.Zero);
        game.SkipTo(end.AddHours(-2));
        // This moves the reminder about email and password a day ahead, beyond the span of the
        // test, so that its prompt cannot get between the presses below.
        OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = Time.Now.AddDays(1);
        game.StartAgain(until: "New tasks in");
        game.Press("Close", until: "Not now");
        game.Press("Not now");
        game.PlayOn(); // the map has ended
        game.Press("StoreTab", until: "1h");
        // The store stays open while the event ends. The donation has to vanish from it without
        // the player leaving the tab.
        game.SkipTo(end);
        game.Play(5);
        Assert.False(game.Sees("Greenbank Trust Donation"));
    }

    [Fact]
    public void A_donation_that_is_planted_at_midnight_leaves_the_open_game_s_inventory()
    {
        game.Press("StoreTab", until: "Every day");
        Buy("GreenbankTrustDonation", "Donate");
        game.Press("Run", until: "Find run");
        Assert.Contains("Hedgerow Plant", PlayedGame.Kit());
        game.SkipTo(new(2026, 6, 4, 0, 0, 30, TimeSpan.Zero));
        // The open game gets a little over a minute to notice that the plant has gone, with no
        // restart and no visit to another tab.
        game.Play(65);
        Assert.DoesNotContain("Hedgerow Plant", PlayedGame.Kit());
    }

    /// <summary>
    /// The path names the parent too, so that a text elsewhere with the item's name is not pressed.
    /// </summary>
    private static string Card(string item) => $"Grid/{item}";

    /// <summary>
    /// The button's label is a parameter because a donation says Donate where other items say Buy.
    /// The method returns after Done and does not wait for the wallet.
    /// </summary>
    private void Buy(string item, string button = "Buy")
    {
        game.Press(Card(item), until: button);
        game.Press(button, until: "Done");
        game.Press("Done");
    }
}
