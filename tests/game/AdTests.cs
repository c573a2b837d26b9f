/*
 * Plays rewarded ads in an entered game and checks payment, sound and the offer on the summary.
 * Start opens an ad and returns its unfinished task; the test may then close the ad or cut the
 * service, and End waits for the result and checks that the sound is back. Coins asks the service
 * for the balance, so payments are judged by what was booked there.
 */
using System.Reflection;
using Trailvex.Client.Player;
using Trailvex.Client.Store;

namespace Trailvex.Game.Tests;

/// <summary>Rewarded ads, with the simulated phone's ad page and the real service.</summary>
public sealed class AdTests : IDisposable
{
    private readonly PlayedGame game = new();

    public AdTests()
    {
        game.Enter();
        game.SkipFirstRun();
    }

    private static PlayerController Player => PlayerController.Instance;

    /// <summary>
    /// Reads the non-public Gain of the master bus by reflection, so renaming that property breaks
    /// this. Only a gain of exactly 1 counts as on.
    /// </summary>
    private static bool IsSoundOn =>
        typeof(SoundBus).GetProperty("Gain", BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(Assets.Get<SoundBus>("sound/buses/Master")) is 1f;

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_ad_watched_to_its_end_pays_once_at_each_place()
    {
        foreach (var unit in AdsController.Instance.adUnits.Values)
        {
            var show = Start(unit);
            Assert.False(IsSoundOn);
            // TryLoad runs only after TryShow has returned false, so both must refuse while the ad
            // is open.
            Assert.False(game.Host.Run(unit.TryShow()) || game.Host.Run(unit.TryLoad()), "A second press must not disturb the show.");
            Assert.True(End(show), unit.Name);
        }

        // The 200 coins of a new player plus the coin rewards make 391; an ad paid twice would
        // exceed that.
        Assert.Equal(200 + 40 + 60 + 90 + 1, Coins());
        Assert.Contains("Pulse 1 × 1", PlayedGame.Kit());
        Assert.Contains("Salvage Key 1 × 1", PlayedGame.Kit());
        var shown = new AdRewardResponse(Unit("MissingPulse").lastRewardResult!.RewardResults!);
        Assert.Equal("Pulse", Assert.Single(shown.ItemRewards!).Item?.DisplayName);
    }

    [Fact]
    public void An_ad_pays_nothing_when_it_is_closed_early_or_the_phone_or_the_service_is_offline()
    {
        var unit = Unit("RunBonusShort");
        var show = Start(unit);
        game.Press("Close");
        Assert.False(End(show));

        var network = game.Host.Phone.Network;
        game.Host.Phone.Network = Reachability.None;
        // No Start here: without a network no ad page appears to wait for.
        Assert.False(End(unit.TryShow()));
        game.Host.Phone.Network = network;

        show = Start(unit);
        // The service stops while the ad is already open, so the ad can end but its claim can't
        // arrive.
        game.Served.StopService();
        Assert.False(End(show));
        game.WaitFor("The ad's reward didn't arrive. Please try again.");
        game.Served.RestartService();
        Assert.Equal(200, Coins());

        // A claim whose response is lost is retried, and paid once.
        show = Start(unit);
        // One answer is lost. The balance must go from 200 to 240; 280 would mean that the retry
        // paid again.
        game.Line.Losses.Enqueue(PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError);
        Assert.True(End(show));
        Assert.Equal(240, Coins());
    }

    [Fact]
    public void The_summary_offers_its_bonus_until_the_ad_was_watched()
    {
        game.Host.Phone.Speed = 10;
        game.OpenLobby();
        game.Press("START");
        game.WaitFor("You did it", 600);
        game.Press("Continue", until: "Next");
        game.Play(8); // waits out the daily task toasts
        // Single fails if the offer is missing or shown twice. The full text is kept because the
        // presses below need it.
        var (coins, offer) = (Coins(), game.Host.Texts().Split('\n').Single(text => text.StartsWith("Watch for +40")));

        // The first showing is closed early and pays nothing, so the same offer must still be
        // there for the second press.
        game.Press(offer);
        game.Press("Close");
        game.Press(offer);
        game.WaitFor("Reward Claimed!");
        game.ClaimPages();

        // Read without a refresh, unlike Coins(), so the claim itself must have updated the
        // client's balance.
        Assert.Equal(coins + 40, Player.Coins);
        Assert.Throws<TestHostException>(() => game.Host.Click("Reward Claimed!"));
    }

    [Fact]
    public void Ads_that_are_ready_only_after_a_logout_wait_for_the_next_start()
    {
        AuthenticationManagementController.Instance.LogoutAndRestartAsync(forcedLogout: true).Forget();
        game.WaitFor("New User");
        // Opened after the logout, so only errors from the late ad callback count.
        using var log = new EngineLogTail();

        AdsController.Instance.OnInitializationComplete();
        game.Play(1);

        Assert.Empty(log.Errors);
    }

    private static AdUnit Unit(string name) => Assets.Get<AdUnit>($"ads/{name}");

    private FrameTask<bool> Start(AdUnit unit)
    {
        var show = unit.TryShow();
        game.WaitFor("This is where an ad would be.");
        return show;
    }

    private bool End(FrameTask<bool> show)
    {
        // The limit leaves room for an ad that plays to its end as well as for retries of its
        // claim.
        game.PlayUntil(() => show.IsCompleted, 120);
        Assert.True(IsSoundOn);
        return game.Host.Run(show);
    }

    private int Coins()
    {
        game.Host.Run(Player.RefreshLocalPlayerInventory());
        return Player.Coins;
    }
}
