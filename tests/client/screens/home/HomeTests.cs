/*
 * Tests what happens when home opens: it shows the player and the event, then brings up the
 * prompts that are due, one at a time, and is ready for action once the last is answered. A test
 * sets the player's state on the stage, calls Open and reads Sight, which names the visible panels
 * from the bottom up. State that home reads while opening has to be set before Open. With the
 * stage's defaults only the prompt for another game is due, so CrossPromoPrompt shows that nothing
 * else was.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class HomeTests : IDisposable
{
    private readonly HomeStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void It_shows_the_player_and_the_event_and_is_ready_when_its_popups_are_done()
    {
        stage.Backend.Answer("GetGameEvents", new GetGameEventsResponse { GameEvents = [Event("WheelWeek"), Event("LightsAlongTheRoad")] });
        stage.Open();

        // The event ends in 5.1 hours, of which the banner shows the whole ones.
        Assert.Contains("EVENT ONGOING\n5h", stage.Host.Texts());
        Assert.Equal(("Home CrossPromoPrompt", false), (stage.Sight, stage.Home.ReadyForAction));

        stage.Click("Not now");
        Assert.Equal(("Home", true), (stage.Sight, stage.Home.ReadyForAction));
        Assert.Equal(-1, DataStore.Get<int>(DataPaths.daily_ClaimableDailyRewardsCount));
        Assert.Empty(stage.World.Errors);
    }

    /// <summary>
    /// Either value is enough for the badge, so each is switched on and off alone.
    /// </summary>
    [Theory]
    [InlineData(DataPaths.InventoryHasUpgradeableGear)]
    [InlineData(DataPaths.InventoryHasCraftableGear)]
    public void The_kit_tab_has_a_badge_while_gear_can_be_improved(string path)
    {
        stage.Open();
        stage.Click("Not now");
        // Splitting into lines finds a text that is just the mark; a search in the whole string
        // would also hit an exclamation mark in a sentence.
        Assert.DoesNotContain("!", stage.Host.Texts().Split('\n'));

        DataStore.Set(path, true);
        stage.Host.Step();
        Assert.Contains("!", stage.Host.Texts().Split('\n'));

        DataStore.Set(path, false);
        stage.Host.Step();
        Assert.DoesNotContain("!", stage.Host.Texts().Split('\n'));
    }

    [Theory]
    [InlineData(0, 0, 0)] // no profile
    [InlineData(4, 300, 0.5f)]
    [InlineData(30, 99999, 1)] // the maximum level
    public void The_level_bar_is_never_out_of_bounds_and_nobody_waits_for_a_level_that_does_not_exist(int level, int experience, float bar)
    {
        (stage.World.Profile.PlayerLevel, stage.World.Profile.PlayerExp) = (level, experience);
        // Loads the level and experience set above into the controller before home reads them.
        stage.Host.Run(PlayerController.Instance.RefreshLocalPlayerLevelAndExp());
        stage.Open();
        stage.Click("Not now");

        Assert.Equal(("Home", true), (stage.Sight, stage.Home.ReadyForAction));
        // 99999 at level 30 must fill the bar to 1 and no further, and level 0 must give 0 instead
        // of failing on a level without data.
        Assert.Equal(bar, SceneObject.FindAny<PlayerLevelProgress>()!.ProgressValue);
    }

    /// <summary>
    /// At level 1 the step to the next level costs 300, so 360 is enough and a granted claim leaves
    /// 60.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_level_that_was_earned_is_offered_and_a_refused_claim_holds_nobody_up(bool isGranted)
    {
        (stage.World.Profile.PlayerLevel, stage.World.Profile.PlayerExp) = (1, 360);
        if (isGranted)
            stage.Backend.Answer<BaseJsonObject>("UpgradePlayerLevel", _ =>
            {
                (stage.World.Profile.PlayerLevel, stage.World.Profile.PlayerExp) = (2, 60);
                return new PlayerLevelUpResponse { NewPlayerLevel = 2, NewPlayerExp = 60 };
            });
        else
            stage.Backend.Refuse("UpgradePlayerLevel", PlayFabErrorCode.EntityProfileVersionMismatch);
        stage.Open();
        // 120 steps of 0.05 seconds make 6 seconds, which gives the level bar time to fill before
        // the rewards appear.
        stage.Host.Step(0.05f, 120);
        Assert.Equal("Home ClaimLevelRewards", stage.Sight);

        // Granted or refused, the claim must let the chain of prompts go on.
        stage.Click("Next");
        Assert.Equal("Home CrossPromoPrompt", stage.Sight);
    }

    [Fact]
    public void A_level_up_that_a_slow_service_confirms_does_not_come_up_over_another_screen()
    {
        // Home is opened and cleared before the experience is raised, so that the check further
        // down is the one that finds the level.
        stage.Open();
        stage.Click("Not now");
        (stage.World.Profile.PlayerLevel, stage.World.Profile.PlayerExp) = (1, 360);
        stage.Backend.Answer("UpgradePlayerLevel", new PlayerLevelUpResponse { NewPlayerLevel = 2, NewPlayerExp = 60 });
        var answer = new TaskCompletionSource();
        stage.Backend.Hold = answer.Task;
        stage.Home.TryCheckForLevelupAndDisplay().Forget();
        // The request has to be under way before the hold is lifted. It then keeps waiting for the
        // answer, while the requests made by the settings screen pass.
        stage.World.Settle();
        stage.Backend.Hold = null;
        stage.World.Push("Settings");

        answer.SetResult();
        // The late confirmation gets 6 seconds in which it could wrongly bring up the rewards.
        stage.Host.Step(0.05f, 120);
        Assert.DoesNotContain("ClaimLevelRewards", stage.Sight);
    }

    [Fact]
    public void A_level_is_offered_once_when_reward_pages_open_while_home_asks_for_it()
    {
        stage.Open();
        stage.Click("Not now");
        (stage.World.Profile.PlayerLevel, stage.World.Profile.PlayerExp) = (1, 240);
        // 240 is short of the 300 that level 1 takes, so this refresh finds no level to claim.
        stage.Host.Run(PlayerController.Instance.RefreshLocalPlayerLevelAndExp());
        DataStoreValues.CachedLocalPlayerExp = 240;
        // The service now knows of the 120 from the run: 240 + 120 = 360, enough for a level.
        // Home's check learns of it only when the held answer arrives.
        stage.World.Profile.PlayerExp = 360;
        var answer = new TaskCompletionSource();
        stage.Backend.Hold = answer.Task;
        var check = stage.Home.TryCheckForLevelupAndDisplay();
        stage.World.Settle();
        stage.Backend.Hold = null;
        // The reward pages open while that check is still waiting, so both could offer the same
        // level.
        RewardsController.Instance.DisplayRewards(new GetRunRewardsResponse { PlayerExpRewards = [new() { Quantity = 120 }] }).Forget();

        answer.SetResult();
        stage.World.Settle();

        // Home's check has to give way: it ends without moving the cached experience on to 360.
        Assert.Equal((true, 240), (check.IsCompleted, DataStoreValues.CachedLocalPlayerExp));
    }

    [Fact]
    public void A_logout_while_a_popup_is_loading_ends_the_popups_quietly()
    {
        stage.Open();
        stage.Click("Not now");
        OskelPlayerPrefs.LocationConfirmation = false;
        // Nothing is settled between this call and the logout, so the popup is still loading when
        // the session ends.
        var popup = stage.Home.TryShowLocationConfirmation();

        GameSession.End();
        PVCHelper.Instance.ClearAllStacksAndProvidersAsync().Forget();

        // The cancellation is the quiet end; any other exception would fail the test. Derived
        // types such as TaskCanceledException are accepted too.
        Assert.ThrowsAny<OperationCanceledException>(() => stage.Host.Run(popup));
    }

    [Fact]
    public void Popups_come_one_after_the_other_and_never_twice()
    {
        // Makes two more prompts due: the reminder, whose time has passed, and the offer to rejoin
        // a match that should run for another five minutes.
        OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = Time.Now.AddDays(-1);
        var player = PlayerCustomDataController.Instance;
        (player.LastMatchID, player.LastMatchEstimatedEndTimestamp) = ("match", Time.UtcNow.UtcDateTime.AddMinutes(5));
        stage.Open();
        Assert.Equal("Home ThreeButtonPopup", stage.Sight);

        stage.Click("Later");
        Assert.Equal("Home ReconnectAfterLogin", stage.Sight);

        // Home is covered and reappears while a popup waits for an answer.
        stage.World.Push("Inventory");
        // Home appears again while the offer is unanswered. It must not start a second chain,
        // which would show the same prompts twice.
        stage.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        stage.World.Settle();
        Assert.Equal("Home ReconnectAfterLogin", stage.Sight);
        stage.Click("Let them run");
        Assert.Equal("Home CrossPromoPrompt", stage.Sight);
        stage.Click("Not now");
        Assert.Equal(("Home", true), (stage.Sight, stage.Home.ReadyForAction));

        // After the chain has ended, a return to home must not start it over.
        stage.World.Push("Inventory");
        stage.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        stage.World.Settle();
        Assert.Equal(("Home", true), (stage.Sight, stage.Home.ReadyForAction));
    }

    [Fact]
    public void A_popup_that_was_taken_away_holds_nobody_up_and_the_rest_waits_while_the_player_is_elsewhere()
    {
        OskelPlayerPrefs.LocationConfirmation = false;
        stage.Open();
        Assert.Equal("Home PermissionsRequestLocation", stage.Sight);

        stage.World.Push("Inventory");
        // Clearing the stack removes the popup without an answer. The flow that waits for it has
        // to notice, or home would never get ready.
        Assets.Get<PanelStackSystem>("panels/CriticalStack").Clear();
        stage.World.Settle();
        // The next prompt is due by now, but must not appear over another screen.
        Assert.Equal("Inventory", stage.Sight);

        // The location is confirmed by now, so the way back to home leads to the next prompt and
        // not to this one again.
        OskelPlayerPrefs.LocationConfirmation = true;
        stage.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        stage.World.Settle();
        Assert.Equal("Home CrossPromoPrompt", stage.Sight);
    }

    /// <summary>
    /// The reminder comes up only when its time has passed: -1 is yesterday, 1 is tomorrow, and
    /// null means none is planned. A player with a confirmed address gets neither the terms nor the
    /// reminder.
    /// </summary>
    [Theory]
    [InlineData(false, null, null, "AgeAndTerms")] // never asked before: no reminder first
    [InlineData(true, -1, null, "ThreeButtonPopup")]
    [InlineData(true, 1, null, "CrossPromoPrompt")]
    [InlineData(true, null, null, "CrossPromoPrompt")]
    [InlineData(false, null, "ada@example.com", "CrossPromoPrompt")]
    public void Guests_are_asked_to_secure_their_account_once_a_week(bool wasAsked, int? daysToReminder, string? email, string expected)
    {
        PlayerCustomDataController.Instance.HasSeenRegistrationPrompt = wasAsked;
        OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = daysToReminder is { } days ? Time.Now.AddDays(days) : null;
        if (email != null)
            Register(email, EmailVerificationStatus.Confirmed);
        stage.Open();
        Assert.Equal($"Home {expected}", stage.Sight);
        // Asking sets the next reminder a week ahead. One decimal of a day leaves room for the
        // time that passes between the prompt and this line.
        if (expected != "CrossPromoPrompt")
            Assert.Equal(7, (OskelPlayerPrefs.NextEmailAndPasswordRepromptTime!.Value - Time.Now).TotalDays, 1);
    }

    [Fact]
    public void A_player_who_has_not_answered_the_mail_can_have_it_sent_again()
    {
        Register("ada@example.com", EmailVerificationStatus.Pending);
        stage.Backend.Answer("SendAccountVerificationEmail", null);
        stage.Open();
        stage.Click("Send it again");
        // The toast doesn't count as a prompt: the next one appears while it is still showing.
        Assert.Equal((1, "Home MailSentToast CrossPromoPrompt"), (stage.Backend.CountOf("SendAccountVerificationEmail"), stage.Sight));
    }

    [Fact]
    public void A_guest_may_look_at_the_form_again_and_stay_a_guest()
    {
        PlayerCustomDataController.Instance.HasSeenRegistrationPrompt = false;
        stage.Open();
        foreach (var statement in new[] { "I accept the terms of service", "I have read the privacy policy", "I am 16 or older" })
        {
            // The button is tried before each tick, so it must refuse with none, one and two of
            // the three statements accepted.
            Assert.Throws<TestHostException>(() => stage.Host.Click("Agree"));
            stage.Click(statement);
        }

        stage.Click("Agree");
        Assert.Equal("Home UserRegistration", stage.Sight);
        // Leaving the form leads to the reminder, which offers the form once more. Only Later ends
        // the round.
        stage.Host.Key(KeyCode.Escape);
        stage.World.Settle();
        Assert.Equal("Home ThreeButtonPopup", stage.Sight);
        stage.Click("Link Account");
        Assert.Equal("Home UserRegistration", stage.Sight);
        stage.Host.Key(KeyCode.Escape);
        stage.World.Settle();
        stage.Click("Later");

        Assert.Equal("Home CrossPromoPrompt", stage.Sight);
        Assert.True(PlayerCustomDataController.Instance.HasSeenRegistrationPrompt);
    }

    /// <summary>
    /// The map the player has reached decides whether the review is due, and the stored flag keeps
    /// it from coming a second time.
    /// </summary>
    [Theory]
    [InlineData("OutOfLockside", false, "CrossPromoPrompt")]
    [InlineData("UpToTheMill", false, "ReviewPrompt")]
    [InlineData("UpToTheMill", true, "CrossPromoPrompt")]
    public void A_player_who_has_come_far_is_asked_for_a_review_once(string map, bool wasAsked, string expected)
    {
        OskelPlayerPrefs.SawBarrierRatingPrompt = wasAsked;
        var detail = MapDetails.New(map);
        stage.Backend.Answer("GetCurrentSingleplayerMap", new GetCurrentSingleplayerMapResponse { MapDetail = detail });
        // Skipping the cache makes the controller take up the map answered above before home asks
        // for it.
        stage.Host.Run(PathroverMapController.Instance.GetLocalMapDetail(ignoreCache: true));
        stage.Open();
        Assert.Equal($"Home {expected}", stage.Sight);
        if (expected != "ReviewPrompt")
            return;

        stage.Click("Not yet");
        Assert.Equal("Home ReviewPrompt LeaveFeedback", stage.Sight);
        stage.Click("Not now");
        Assert.Equal("Home CrossPromoPrompt", stage.Sight);
        // Declining counts as having been asked, so the prompt won't return.
        Assert.True(OskelPlayerPrefs.SawBarrierRatingPrompt);
    }

    /// <summary>
    /// The address goes into both the login's account data and the player profile, and the
    /// verification status only into the latter. Call it before home opens, since the prompts are
    /// chosen then.
    /// </summary>
    private static void Register(string email, EmailVerificationStatus status)
    {
        AuthenticationManagementController.Login!.InfoResultPayload!.AccountInfo!.PrivateInfo = new() { Email = email };
        PlayerController.Instance.PlayerProfile = new() { ContactEmailAddresses = [new() { EmailAddress = email, VerificationStatus = status }] };
    }

    /// <summary>
    /// The extra tenth of an hour keeps the time left above five full hours while the test runs.
    /// </summary>
    private static GameEventDetail Event(string name) => new()
    {
        ContextId = name,
        ContentId = Assets.Get<GameEvent>($"events/{name}").Id,
        EndTimeUtc = Time.UtcNow.AddHours(5.1),
        DisappearTimeUtc = Time.UtcNow.AddHours(53),
    };
}
