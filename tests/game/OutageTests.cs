/*
 * Plays the game against its service while that service is stopped, answers get lost or the game
 * restarts, and checks what the player is told and what he owns afterwards. Each test brings a
 * PlayedGame home with Enter and SkipFirstRun, then disturbs it. Served stops and restarts the
 * service, Phone.Network cuts the signal, and Line holds requests back or fails them with the
 * errors queued in Losses. The checks read the visible texts, the stack of screens and the kit,
 * and some compare the client's copy with the service's own record.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.UI;

namespace Trailvex.Game.Tests;

/// <summary>The service is slow, down, or restarted during play.</summary>
public sealed class OutageTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so no case sees the game or
    /// the service state of another.
    /// </summary>
    private readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_run_that_cannot_begin_is_tried_again_and_a_start_waits_for_the_service()
    {
        game.Enter();
        game.SkipFirstRun();
        var kit = PlayedGame.Kit();
        game.OpenLobby();
        // The service stops only once the lobby is open, so START is the request that fails. The
        // error must appear in place, without the "Start again" offer.
        game.Served.StopService();
        game.Press("START", until: "The game service can't be reached.");
        Assert.False(game.Sees("Start again"), game.Host.Texts());

        // This restart happens while the service is still down, so the game gets no further than
        // the blocked screen. The service must be back before "Got it" is pressed, because that
        // press tries the start again.
        game.Restart();
        game.WaitFor("The way in is blocked");
        game.Served.RestartService();
        game.Press("Got it", until: "Not now");
        game.Press("Not now", until: "Find run");
        Assert.Equal(kit, PlayedGame.Kit());

        game.OpenLobby();
        game.Host.Phone.Network = Reachability.None;
        game.Press("START", until: "The phone has no connection.");
        game.Host.Phone.Network = Reachability.Carrier;
        game.Press("START");
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
    }

    /// <summary>
    /// Both changes are started while the line is held, so the second is asked for before the first
    /// has failed. Each must throw to its caller, and the stored pace must still be the one read
    /// before either began.
    /// </summary>
    [Fact]
    public void Paces_that_could_not_be_saved_are_told_and_the_old_one_stays()
    {
        game.Enter();
        game.SkipFirstRun();
        var pace = DataStore.Get<PaceValue>(DataPaths.PlayerBaselinePace);
        game.Host.Phone.Network = Reachability.None;
        game.Line.Hold();
        FrameTask[] changes = [PaceConfigurationController.Instance.SetBaselineAsync(new(9)), PaceConfigurationController.Instance.SetBaselineAsync(new(10))];
        game.Line.Release();
        Assert.All(changes, change => Assert.Throws<RequestErrorException>(() => game.Host.Run(change)));
        game.Play(2);

        Assert.True(game.Sees("The phone has no connection."), game.Host.Texts());
        Assert.False(game.Sees("Start again"), game.Host.Texts());
        Assert.Equal(pace, DataStore.Get<PaceValue>(DataPaths.PlayerBaselinePace));
    }

    /// <summary>
    /// The loop queues lostFetches + 1 errors: one for the upgrade's answer, the others for the
    /// inventory fetches after it. Coins start at 200 + 500 = 700 and the first upgrade costs 50.
    /// With 0 lost fetches the screen already shows level 2, so the next press buys level 3 for 75
    /// more: 575. With 3 the screen still shows level 1, and the second press asks for level 2
    /// again without a second charge: 650.
    /// </summary>
    [Theory]
    [InlineData(0, 2, "Level 3", 575)]
    [InlineData(3, 1, "Level 2", 650)] // the inventory isn't fetched either, so the player presses again for the same level
    public void An_upgrade_whose_answer_is_lost_for_good_is_repeated_until_the_screen_shows_it(int lostFetches, int shown, string next, int coins)
    {
        game.Enter();
        game.SkipFirstRun();
        game.Give("items/GaleSpark", 500);
        game.Give("currencies/Coins", 500);
        game.Press("Kit", until: "Details");
        game.Press("Details", until: "Upgrade");
        for (var loss = 0; loss <= lostFetches; loss++)
            game.Line.Losses.Enqueue(PlayFabErrorCode.ConnectionError);
        game.Press("Upgrade", until: "The answer is lost.");
        game.Play(5);

        Assert.False(game.Sees("Start again"), game.Host.Texts());
        // An empty queue proves that the planned errors were all used up. Otherwise a leftover one
        // would hit the next press and blur the result.
        Assert.Empty(game.Line.Losses);
        Assert.Equal(shown, PlayerController.Instance.EquippedGearItem!.GetGearLevelOrOne());

        game.Press("Upgrade", until: next);
        Assert.Equal(coins, PlayerController.Instance.Coins);
    }

    /// <summary>
    /// The first attempt meets a stopped service. The second loses two answers in a row and must
    /// still reach the reward screen from a single press.
    /// </summary>
    [Fact]
    public void A_craft_happens_once_whatever_becomes_of_the_answers()
    {
        game.Enter();
        game.SkipFirstRun();
        game.Give("items/LarkKiteFragment", 23);
        game.Give("currencies/Coins", 500);
        game.Press("Kit", until: "Details");
        OpenRecipe();
        game.Served.StopService();
        game.Press("Craft Gear", until: "That didn't hold together. Try again: nothing is used up twice.");
        game.Served.RestartService();

        OpenRecipe();
        game.Line.Losses.Enqueue(PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded);
        game.Line.Losses.Enqueue(PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError);
        game.Press("Craft Gear", until: "Tap to continue");
        game.Press("Tap to continue", until: "Items");

        Assert.Empty(game.Line.Losses);
        var kit = PlayedGame.Kit();
        // One craft takes 300 coins and 10 fragments: 700 - 300 = 400 and 23 - 10 = 13. A second
        // craft would have left 100 coins and 3 fragments.
        Assert.Contains("400 coins", kit);
        Assert.Contains("Lark Kite 1 × 1", kit);
        Assert.Contains("Lark Kite Fragment 1 × 13", kit);
        // The refresh fetches the inventory from the service, so an unchanged kit shows that the
        // client's own bookkeeping agreed with it.
        game.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
        Assert.Equal(kit, PlayedGame.Kit());

        void OpenRecipe()
        {
            game.Choose("Lark Kite").OnShowCraftingDetailsPanel();
            game.WaitFor("Craft Gear");
        }
    }

    [Fact]
    public void What_a_run_has_earned_outlives_the_service()
    {
        game.Enter();
        game.SkipFirstRun();
        game.Host.Phone.Speed = 10;
        game.OpenLobby();
        game.Press("START");
        // Experience is read from the service, so the loop ends only when the run has earned
        // something there, before the service is stopped.
        game.PlayUntil(() => Experience() > 0, 300);
        game.Served.StopService();
        game.WaitFor("Connection lost");
        game.Served.RestartService();
        game.WaitFor("The trail is out of reach");
        game.Press("Start again", until: "REWARDS FOUND");
        // Taken after the summary has appeared, as the amount may have grown since the loop above
        // ended. The kit text must then name this very number.
        var earned = Experience();
        game.LeaveSummary(until: "Find run");

        var kit = PlayedGame.Kit();
        Assert.Contains($"level 1 and {earned},", kit);
        game.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
        Assert.Equal((earned, kit), (Experience(), PlayedGame.Kit()));
    }

    [Fact]
    public void Who_leaves_a_run_without_a_signal_is_not_asked_to_return()
    {
        game.Enter();
        game.SkipFirstRun();
        game.OpenLobby();
        game.Press("START");
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
        game.Host.Phone.Network = Reachability.None;
        game.WaitFor("Leave run");

        game.Press("Leave run");
        // The signal returns only after the run has been left. The ten seconds below give a prompt
        // to return time to show up, if one were coming.
        game.Host.Phone.Network = Reachability.Carrier;
        game.WaitFor("Find run");
        game.Play(10);

        Assert.False(game.Sees("Do you want to catch up?"), game.Host.Texts());
    }

    [Fact]
    public void A_match_that_is_found_during_a_restart_is_not_entered()
    {
        game.Enter();
        game.SkipFirstRun();
        game.OpenLobby();
        game.Host.Click("START");
        game.Line.Hold(); // the restart waits for its last analytics push
        BootstrapperController.Instance.Restart();
        game.Play(1);

        // The held line keeps the restart from finishing, which makes sure that the check below is
        // made in the middle of it.
        Assert.True(BootstrapperController.Instance.IsRestarting);
        Assert.False(ActiveRunController.Instance.IsInRun);
        game.Line.Release();
    }

    [Fact]
    public void No_test_run_is_offered_while_the_game_restarts()
    {
        using var log = new EngineLogTail();
        game.Enter();
        game.SkipFirstRun();
        PaceConfigurationPopupController.Instance.CalibrateByHandAsync().Forget();
        game.Play(1);
        // The line is held before the click, so the request to set the pace is still open when the
        // restart begins. Its answer arrives only after Release, when it must no longer open the
        // lobby.
        game.Line.Hold();
        game.Host.Click("Set and try it");
        game.Host.Step();
        BootstrapperController.Instance.Restart();
        game.Line.Release();
        game.Play(3);

        Assert.DoesNotContain("Lobby", PlayedGame.MainStack);
        Assert.Empty(log.Errors);
    }

    /// <summary>
    /// Profile cannot finish loading while the line is held, so Home is still the visible panel
    /// when Escape arrives. The key must neither act on Home nor cancel the push: both screens are
    /// on the stack in the end.
    /// </summary>
    [Fact]
    public void The_back_key_does_not_act_on_the_screen_below_one_that_is_still_loading()
    {
        game.Enter();
        game.SkipFirstRun();
        game.Skip(TimeSpan.FromMinutes(30)); // the cached profile has expired
        game.Line.Hold();
        PVCHelper.Instance.PushMain(Assets.Get<PanelType>("panels/Profile")).Forget();
        game.Play(1);
        Assert.Equal("Home", PlayedGame.Panel);

        game.Host.Key(KeyCode.Escape);
        game.Line.Release();
        game.Play(3);

        Assert.Equal(["Home", "Profile"], PlayedGame.MainStack);
    }

    [Fact]
    public void A_second_press_on_back_does_not_pop_the_screen_that_is_still_loading()
    {
        game.Enter();
        game.SkipFirstRun();
        game.Press("QuestsTab", until: "Under way");
        var stack = PlayedGame.MainStack.ToList();
        game.Press("First Light (1/2)", until: "Finish a mission");
        game.Line.Hold();
        // The flag makes the quest hub wait for a request when it is shown again. With the line
        // held, the second Back arrives during that wait and must not pop the hub as well.
        QuestController.Instance.DidPlayerActionDirtiedQuests = true;

        game.Host.Click("Back");
        game.Host.Click("Back");
        game.Line.Release();

        Assert.Equal(stack, PlayedGame.MainStack);
    }

    private int Experience()
    {
        // The id is read before the work moves to the thread pool. Running the read there keeps
        // the blocking wait from deadlocking on a synchronization context of the calling thread.
        var player = PlayerController.Instance.Id!;
        return Task.Run(() => game.Served.Service.World.Players.Read(player, known => known.Account.Exp)).GetAwaiter().GetResult();
    }
}
