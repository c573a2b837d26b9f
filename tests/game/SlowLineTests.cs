/*
 * Delays or withholds the service's answers at a chosen moment and checks what the player sees
 * meanwhile and afterwards. Line.Hold keeps answers back until Line.Release, either all of them or
 * those of one named call, while other tests cut the phone's network or stop the service. The hold
 * has to come before the press whose answer is to be late, or the answer may already be there.
 * StartRun and LeaveRun bring the game into a run and out of it for the tests that need one.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Map;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;

namespace Trailvex.Game.Tests;

/// <summary>Answers take seconds, as on a phone with a weak signal.</summary>
public sealed class SlowLineTests : IDisposable
{
    private readonly PlayedGame game = PlayedGame.AtHome();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_summary_never_lists_the_rewards_of_an_earlier_run()
    {
        StartRun();
        // The first run lasts long enough to earn rewards and the second is left at once, so any
        // reward in the second summary would be the first run's.
        game.Play(100);
        LeaveRun();
        game.WaitFor("Continue");
        game.Press("Continue", until: "REWARDS FOUND");
        game.Play(8);
        game.LeaveSummary(until: "Find run");
        game.Play(5);

        StartRun();
        LeaveRun();
        game.WaitFor("Continue");
        // The second summary has to say that nothing was earned while the answers are held,
        // without falling back on the earlier list.
        game.Line.Hold();
        game.Press("Continue", until: "NO REWARDS EARNED");
        game.Press("Next", until: "Find run");
        game.Line.Release();
    }

    [Theory]
    [InlineData("quest task", "You have")]
    [InlineData("daily task", "250/300")]
    public void A_claim_shows_that_it_is_on_its_way_and_its_page_follows_at_once(string reward, string total)
    {
        string claim;
        if (reward == "quest task")
        {
            game.CompleteQuestTasks();
            game.Press("QuestsTab", until: "Under way");
            // The assignment inside the argument gives one text two uses: the press waits for it
            // here, and it is the button pressed later.
            game.Press("First Light (1/2)", until: claim = "Finish a mission");
        }
        else
        {
            game.CompleteDailyTasks();
            var daily = game.Host.Run(EventsController.Instance.GetDailyTaskGameEventAsync())!;
            game.Press("QuestsTab", until: "Today");
            game.Press(daily.Name!, until: claim = daily.Tasks[0].Name!);
        }
        game.Play(5);
        var screen = PlayedGame.Panel;

        game.Line.Hold();
        game.Press(claim);
        Assert.NotNull(SceneObject.FindAny<LoadingPV>());
        // Tries to leave with the back key. The panel must still be the same, as the loading view
        // covers it until the answer comes.
        game.PressBackUntil(() => PlayedGame.Panel != screen);
        Assert.Equal(screen, PlayedGame.Panel);

        game.Line.Release();
        // The release lets the claim's answer through, and the new hold at once catches the
        // request that follows it. So the page must open before its total is known; with a later
        // hold the total might already be there.
        game.Line.Hold(); // the player's totals
        game.Play(2);
        Assert.EndsWith("Reward", PlayedGame.Panel);
        Assert.False(game.Sees(total), game.Host.Texts());
        game.Line.Release();
        game.WaitFor(total);
        game.ClaimPages();
    }

    [Fact]
    public void A_logout_covers_the_settings_until_it_is_answered()
    {
        game.Host.Run(AuthenticationManagementController.Instance.LinkEmailAddressAndPasswordToAccount("ada@example.org", "Keep moving 1", null));
        game.Host.Run(PVCHelper.Instance.PushMain(Assets.Get<PanelType>("panels/Settings")).AsFrameTask());
        game.WaitFor("Log out");
        // Holds only this call, so the logout hangs on a single answer while everything else goes
        // on.
        game.Line.Hold("UnlinkAndroidDeviceID");
        game.Press("Log out");
        Assert.NotNull(SceneObject.FindAny<LoadingPV>());
        game.PressBackUntil(() => PlayedGame.Panel != "Settings");
        Assert.Equal("Settings", PlayedGame.Panel);

        game.Line.Release();
        game.WaitFor("New User");
    }

    [Fact]
    public void A_reward_page_that_comes_late_waits_until_the_run_is_over()
    {
        StartRun();
        // Not awaited, because the display ends only after the run, and waiting for it here would
        // keep the test from leaving the run.
        RewardsController.Instance.DisplayRewards(new GetRunRewardsResponse { CurrencyRewards = [new() { CurrencyCode = "CN", Quantity = 5 }] }).Forget();
        game.Play(5);
        Assert.Equal("Battle", PlayedGame.Panel);

        LeaveRun();
        game.WaitFor("You have");
        game.ClaimPages();
        game.Press("Continue", until: "Next");
    }

    [Fact]
    public void The_daily_popup_lists_the_known_tasks_while_newer_ones_are_on_their_way()
    {
        game.Line.Hold("GetQuestLines");
        // Marks the quests as out of date, so opening the popup asks for them again. That answer
        // is held, so the name seen below can only come from the quests already known.
        QuestController.Instance.DidPlayerActionDirtiedQuests = true;
        game.Press("DailyTasksButton");
        game.Play(1);
        Assert.True(game.Sees("First Light (1/2)"), game.Host.Texts());
        game.Line.Release();
    }

    [Fact]
    public void Home_appears_at_once_and_shows_what_arrives_later()
    {
        game.Press("Join team", until: "Join a team");
        // The tasks are completed while another screen covers home, and the service stops before
        // home returns. Home therefore has to open with old data and learn of the rewards after
        // the restart.
        game.CompleteQuestTasks();
        game.Skip(TimeSpan.FromMinutes(20)); // the profile is due
        game.Served.StopService();
        game.Press("Back", until: "Find run");
        game.Play(60);
        Assert.False(game.Sees("Start again"), game.Host.Texts());

        game.Served.RestartService();
        game.PlayUntil(() => DataStore.Get<bool>(DataPaths.quests_HasAnyRewards), 30);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // the map is fetched while home's popups are still being checked
    public void After_a_run_whose_end_the_phone_has_not_heard_the_map_shows_how_far_the_player_is(bool hasSignalWhenLeaving)
    {
        StartRun();
        game.Play(90);
        game.Host.Phone.Network = Reachability.None;
        game.WaitFor("Leave run");
        // Decides whether the phone can reach the service while it leaves the run, or only once it
        // is home.
        if (hasSignalWhenLeaving)
            game.Host.Phone.Network = Reachability.Carrier;
        game.Press("Leave run", until: "Find run");
        game.Host.Phone.Network = Reachability.Carrier;
        game.Play(30);
        game.TurnPages("Find run");
        game.Play(15);

        // The cached distance is read before the fetch, so that the fetch cannot be what makes the
        // two agree. At 10 km/h, 90 seconds make 250 m or about 0.16 miles, inside the range
        // below.
        var shown = PathroverMapController.Instance.CachedMapDetail!.Player!.TotalDistance;
        var actual = game.Host.Run(PathroverMapController.Instance.GetCurrentMap())!.Player!.TotalDistance;
        Assert.InRange(actual.Miles, 0.11f, 0.19f);
        Assert.Equal(actual.Meters, shown.Meters, 1f);
        Assert.True(game.Sees("0.1mi"), game.Host.Texts());
    }

    [Fact]
    public void A_run_can_begin_although_the_start_has_telemetry_on_its_way()
    {
        game.Skip(TimeSpan.FromMinutes(2)); // the next status is due
        // Held before the restart, so that the telemetry of the new start gets stuck. StartRun
        // must still reach a running match within its 60 seconds.
        game.Line.Hold("WriteEvents");
        game.Restart();
        game.WaitFor("Not now");
        game.Press("Not now", until: "Find run");
        StartRun();
        game.Line.Release();
    }

    private void StartRun()
    {
        // The speed stays at 10 km/h after this returns, so the runner goes on moving in whatever
        // the test plays next.
        game.Host.Phone.Speed = 10;
        game.OpenLobby();
        game.Press("START");
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
        game.Play(3);
    }

    private void LeaveRun()
    {
        // Calls the battle view directly instead of pressing a button, so it works only while that
        // view is in the scene. The two seconds let the pause panel open before its button is
        // pressed.
        SceneObject.FindAny<ActiveRunBattlePV>()!.OnPauseRun();
        game.Play(2);
        game.Press("Leave mission");
    }
}
