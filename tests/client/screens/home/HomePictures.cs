/*
 * Puts the home screen and its prompts into fixed states and compares each with a stored picture.
 * Most tests call Stock, which opens home, dismisses its prompt and fills in level and amounts,
 * then adjust the view directly and end with Shoot. Those that show a prompt of home itself open
 * the stage and leave the prompt standing.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Player;
using Trailvex.Client.Screens;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

/// <summary>Reference pictures of the home screen and its prompts.</summary>
public sealed class HomePictures : IDisposable
{
    private readonly HomeStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void An_event_with_rewards_and_a_friend_who_waits()
    {
        // Stock comes first because it opens home, and the lines after it change what home shows.
        Stock(coins: 2480, pulses: 7);
        DataStore.Set(DataPaths.MissionInviteCount, 1);
        DataStore.Set(DataPaths.HasClaimableEventRewards, true);
        ShowEvent(isLocked: false);
        Shoot("home");
    }

    [Fact]
    public void A_locked_event_and_large_amounts()
    {
        Stock(coins: 123_456_789, pulses: 1234);
        ShowEvent(isLocked: true);
        Shoot("home-locked");
    }

    [Fact]
    public void No_event()
    {
        Stock(coins: 0, pulses: 0);
        Shoot("home-quiet");
    }

    [Fact]
    public void Before_the_first_run()
    {
        Stock(coins: 200, pulses: 0);
        // The stage's player has already finished the first run, so the parts that a new player
        // doesn't see are hidden by hand.
        View.JoinButton.SceneObject.SetActive(false);
        foreach (var part in View.GameobjectsToDisableForFTUE)
            part.SetActive(false);
        Shoot("home-new");
    }

    [Fact]
    public void Terms()
    {
        // Home then opens with the terms, which are left unanswered for the picture.
        PlayerCustomDataController.Instance.HasSeenRegistrationPrompt = false;
        stage.Open();
        Shoot("terms");
    }

    [Fact]
    public void Reminder()
    {
        // A time in the past makes the reminder due as soon as home opens.
        OskelPlayerPrefs.NextEmailAndPasswordRepromptTime = Time.Now.AddDays(-1);
        stage.Open();
        Shoot("reminder");
    }

    [Fact]
    public void Two_ways_to_a_pace()
    {
        OpenQuietly();
        // The task ends only with the player's choice, which never comes here, so it isn't waited
        // for.
        stage.Home.OpenChooseBaselineCalibrationModal().Forget();
        stage.World.Settle();
        Shoot("calibration");
    }

    [Fact]
    public void The_introduction() => Popup<TapThroughPanelPV>("first-words");

    [Fact]
    public void The_advice_before_the_first_run() => Popup<PreRunTutorialPanelPV>("last-words");

    private FindRunScreenPV View => stage.Home.View!;

    /// <summary>Opens home and dismisses its prompt.</summary>
    private void OpenQuietly()
    {
        stage.Open();
        stage.Click("Not now");
    }

    private void Stock(int coins, int pulses)
    {
        OpenQuietly();
        View.ShowLevel(12, 0.68f);
        // Running the updates to their end keeps the meters from being caught while they still
        // count.
        stage.Host.Run(View.CoinsMeter.UpdateCount(coins));
        stage.Host.Run(View.PulsesMeter.UpdateCount(pulses));
    }

    private void ShowEvent(bool isLocked)
    {
        // The times are relative to the current clock, so the time left in the picture is the same
        // on each run.
        View.ToggleEventBanner(true);
        stage.Host.Run(View.SetBannerDetails(
            new()
            {
                ContentId = Assets.Get<GameEvent>("events/MothTide").Id,
                EndTimeUtc = Time.UtcNow.AddHours(53.5),
                DisappearTimeUtc = Time.UtcNow.AddHours(90),
            },
            isLocked));
    }

    /// <summary>
    /// Shows the view directly on the host, without home or a panel stack beneath it.
    /// </summary>
    private void Popup<T>(string picture) where T : PanelViewBase, ILayout<T>, new()
    {
        var view = stage.Host.Show<T>();
        stage.Host.Run(view.ShowAsync(default).AsFrameTask());
        Shoot(picture);
    }

    private void Shoot(string picture)
    {
        // 24 steps of 0.05 seconds make 1.2 seconds, the same for each picture, so that animations
        // stand at the same point.
        stage.Host.Step(0.05f, 24);
        stage.Host.ExpectPicture($"home/{picture}");
    }
}
