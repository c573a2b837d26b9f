/*
 * Leads one player from the first page through a practice run, registration, two missions, a new
 * level, the kit and crafting to a fresh login with the email address. It is a single long test,
 * because each stage needs what the stage before has earned or unlocked. Run, RunMission,
 * TapThrough and Register bundle the stretches that recur or belong together. At the end the log,
 * the sound engine and the telemetry are checked for the whole way, and the kit is compared across
 * the login.
 */
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;

namespace Trailvex.Game.Tests;

/// <summary>One player's path through the whole game, button by button.</summary>
public sealed class StoryTests : IDisposable
{
    private const string Address = "ada@example.org";
    private const string Password = "Keep moving 1";

    private readonly PlayedGame game = new();

    private static PlayerController Player => PlayerController.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_first_quarter_of_an_hour_is_kept()
    {
        // The log is opened before the game starts, so that the check for sounds at the end covers
        // the loading as well.
        using var log = new EngineLogTail();
        game.Served.AsksForNotifications = true;
        game.Enter();
        game.WaitFor("Go on");
        // The phone moves from here on at 10 km/h. Without this the later runs would have a runner
        // who stands still.
        game.Host.Phone.Speed = 10;
        for (var page = 0; page < 3; page++)
            game.Press("Go on");
        game.Press("Let's run");
        game.Press("Set pace", until: "Follow my run");
        game.Press("Follow my run", until: "I'm ready");
        game.Press("I'm ready", until: "Tap to go on");
        TapThrough();
        Run();
        TapThrough();
        Assert.Equal((0, 200), (Player.LocalPlayerExp, Player.Coins)); // a practice run earns nothing

        // Home shows its prompts and tutorials.
        game.Press("Next", until: "Send me news");
        game.Press("Count my steps");
        game.Press("Send me news", until: "Not now");
        game.Press("Not now", until: "Run to move"); // the cross-promotion prompt
        game.PlayOn();
        TapThrough();
        game.Press("Find run");
        TapThrough();
        game.Press("Back");
        TapThrough();

        // On the next return to home, the game asks the player to register.
        game.Press("Find run", until: "Missions");
        game.Press("Back", until: "Before you sign up");
        // All three statements are ticked before Agree is pressed, as the player would have to do
        // before signing up.
        foreach (var statement in new[] { "I accept the terms of service", "I have read the privacy policy", "I am 16 or older" })
            game.Press(statement);
        game.Press("Agree", until: "Secure it now");
        Register();

        // More runs reach the next level, which grants a shield.
        RunMission();
        game.LeaveSummary(until: "You have a pulse");
        game.PlayOn();
        // This tops the experience up to 299 in all. A player with 120, for example, gets 179
        // more. The next mission then brings level 2 whatever the first one has earned.
        game.Learn(299 - Player.LocalPlayerExp);
        RunMission();
        game.LeaveSummary(until: "UNLOCKED!");
        // The claim is called on the panel itself, which needs no button label. It throws if the
        // panel is not there.
        SceneObject.FindAny<ClaimLevelRewardsPV>()!.OnClaimRewards();
        game.TurnPages(until: "Just Right");
        game.Press("Just Right");
        game.PlayOn();
        Assert.Equal(2, Player.LocalPlayerLevel);

        // The player equips the shield, upgrades the shoes and crafts a kite from fragments.
        game.Give("items/LarkKiteFragment", 11);
        // The order matters for the kit at the end: the shield is equipped first, then the shoes
        // are upgraded to level 2, and the kite is crafted last from the fragments just given.
        game.Press("Kit", until: "Details");
        game.Choose("Cairn Shell");
        game.Press("Equip", until: "EQUIPPED");
        game.Choose("Gale Cleats");
        game.Press("Details");
        TapThrough();
        game.Press("Upgrade", until: "Done");
        game.Press("Done", until: "Lv.2");
        game.Play(1);
        game.Press("Back", until: "Items");
        game.Choose("Lark Kite").OnShowCraftingDetailsPanel();
        game.WaitFor("Craft Gear");
        game.Press("Craft Gear", until: "Tap to continue");
        game.Press("Tap to continue", until: "Items");
        // This text is kept for the comparison after the new login, so nothing below may change
        // what the player owns.
        var kit = PlayedGame.Kit();
        Assert.Contains("Ada, level 2", kit);
        Assert.Contains("wears Cairn Shell", kit);
        Assert.Contains("Gale Cleats 2", kit);
        Assert.Contains("Lark Kite 1", kit);

        // Every sound's bank was loaded in time, the menu music plays again, and each analytics event arrived once.
        game.Play(30);
        Assert.DoesNotContain(log.Texts, text => text.Contains("before a bank has loaded it"));
        Assert.True(SoundEngine.IsPlaying(Assets.Get<SoundEvent>("sound/events/Music_Menu")));
        // Looking up an event that never arrived throws, so a missing event fails the test just as
        // a doubled one does. The three finished runs are the practice run and the two missions.
        var events = game.Served.Telemetry().CountBy(entry => entry.Event.Name!).ToDictionary();
        Assert.Equal(
            (1, 1, 1, 3),
            (events["player_finished_tap_tutorial"], events["player_accept_location_permissions"], events["player_accept_notification_permissions"],
                events["player_finished_run"]));
        // The last finished run is a mission. Its payload must say that it was not simulated
        // locally, and it must carry the gear level from before the upgrade, which came later.
        var lastRun = game.Served.Telemetry().FindLast(entry => entry.Event.Name == "player_finished_run")!.Event.PayloadJSON;
        Assert.Contains("\"Run End Reason\":0,\"Locally Simulated\":false,", lastRun);
        Assert.Contains("\"Gear Level\":1,\"Gear Name\":\"Gale Cleats\",", lastRun);

        // Logging in with the email address restores everything.
        AuthenticationManagementController.Instance.LogoutAndRestartAsync(forcedLogout: false).Forget();
        game.WaitFor("I have an account");
        game.Press("I have an account", until: "Welcome back");
        game.Host.Type("you@example.com", Address);
        game.Host.Type("Your password", Password);
        game.Press("Log in", until: "Find run");
        Assert.Equal(kit, PlayedGame.Kit());
    }

    /// <summary>
    /// Starts at home and ends on the summary page. The caller leaves that page, because what
    /// follows it differs from run to run.
    /// </summary>
    private void RunMission()
    {
        game.OpenLobby();
        game.Press("START");
        Run();
        game.Play(6); // waits out the daily task toasts
    }

    private void Register()
    {
        var form = SceneObject.FindAny<UserRegistrationPV>()!;
        form.InputDisplayName.SetText("Ada");
        form.InputEmail.SetText(Address);
        // The form asks for the address twice, and both fields get the same text.
        form.InputEmailAgain.SetText(Address);
        form.InputPassword.SetText(Password);
        game.Press("Secure it now", until: "Check your inbox");
        game.Press("Got it", until: "Find run");
    }

    /// <summary>Plays a run from the lobby to the summary.</summary>
    private void Run()
    {
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
        // The run itself gets up to 400 seconds, far more than the 60 for its start, since the
        // runner has to cover the whole mission.
        game.WaitFor("You did it", 400);
        game.Press("Continue", until: "Next");
    }

    private void TapThrough()
    {
        // The wait makes the test fail if no hint appears at all. The loop then presses through
        // however many follow, so the callers need not know their number.
        game.WaitFor("Tap to go on");
        while (game.Sees("Tap to go on"))
            game.Press("Tap to go on");
    }
}
