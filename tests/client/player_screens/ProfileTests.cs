/*
 * Checks the Profile panel for the player's own profile, a stranger, a friend and an unknown
 * player. The constructor fills the stage's profile and drops the controller's cache, so that the
 * panel shows these figures; other players are built with Fill, served by the fake backend and
 * shown through Open. The expected texts come straight from the numbers in Fill, so a change there
 * needs a change in the assertions as well.
 */
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class ProfileTests : IDisposable
{
    private readonly WorldStage stage = new();
    private readonly FakeShare share = new();

    public ProfileTests()
    {
        Device.Share = share;
        Fill(stage.Profile);
        stage.Profile.PlayerExp = 450;
        // Must come after the profile is filled, since the controller could otherwise go on using
        // what it had loaded before.
        PlayerController.Instance.ResetLocalCache();
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void The_own_profile_shows_statistics_and_can_be_shared()
    {
        stage.Push("Profile");
        var texts = stage.Host.Texts();
        Assert.Contains("450 / 600", texts);
        Assert.Contains("KILOMETERS", texts);
        // This and the next line name the same pace in two units: 6 minutes per kilometre times
        // 1.609 is about 9.66 minutes per mile, or 9:39.
        Assert.Contains("Baseline now: 09:39 Min/Mile", texts);
        Assert.Contains("= 6'00 Min/Km", texts);
        stage.Host.ExpectPicture("screens/profile");
        // The sprite is the trend mark, so it appears just for the figures that have a Trend in
        // Fill. Distance and lantern seeds have none.
        Assert.Equal([true, true, false, true, false, true], Figures().Select(figure => figure.NumericValue.Text.Contains("<sprite")));

        stage.Press("All time");
        // The all-time figures carry no trend mark. The pace of 10 is a speed in kilometres per
        // hour, so 60 / 10 gives 6'00".
        Assert.Equal(["140", "630", "482.00", "6'00\"", "210", "52"], Figures().Select(figure => figure.NumericValue.Text));

        stage.Host.Click("Share");
        stage.Host.StepUntil(() => share.Shared.Count > 0);
        Assert.StartsWith("Look at my stats! #", share.Shared[0].Text);
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void Back_from_the_settings_the_selected_tab_tells_whose_figures_are_shown()
    {
        stage.Push("Profile");
        stage.Press("All time");
        stage.Press("Settings");
        stage.Press("Back");

        // The panel has gone back to the recent figures: 14 missions instead of 140. Splitting at
        // the space cuts off the trend mark.
        Assert.Equal("14", Figures()[0].NumericValue.Text.Split(' ')[0]);
        // The first tab must be on again too, or the tabs would contradict the figures below them.
        Assert.Equal([true, false], SceneObject.FindAny<SegmentedTabs>()!.SceneObject.GetComponentsInChildren<Toggle>().Select(tab => tab.IsOn));
    }

    [Fact]
    public void A_new_name_shows_at_once()
    {
        stage.Backend.Answer("UpdateUserTitleDisplayName", new UpdateUserTitleDisplayNameResult { DisplayName = "Alma" });
        stage.Push("Profile");
        stage.Press("Change name");
        stage.Host.Type("Layer/Input", "Alma");
        stage.Press("Set name");
        // The name stands on the profile as soon as the dialog closes, without the panel being
        // opened again.
        Assert.StartsWith("Alma", stage.Host.Texts());
        Assert.Equal("Profile", stage.Sight());
    }

    [Fact]
    public void A_stranger_can_become_a_friend()
    {
        // The name contains a markup tag on purpose: it must appear literally and not turn the
        // text bold.
        var stranger = Fill(new() { TitlePlayerId = "bo", DisplayName = "<b>Bo", PlayerLevel = 9, OnlineStatus = PlayerOnlineStatus.InMission });
        // Answers by the requested id, so the player's own profile can still be looked up while
        // the stranger's is on screen.
        stage.Backend.Answer<LookupPlayerProfileRequest>("LookupPlayerProfile", request => request.TitlePlayerId == "bo" ? stranger : stage.Profile)
            .Answer("SendFriendshipRequest", new PlayerRelationshipResponse { TitlePlayerId = "bo", RelationshipType = PlayerRelationshipType.FriendRequest });
        Open("bo");
        Assert.StartsWith("<b>Bo\n", stage.Host.Texts());
        Assert.DoesNotContain("Change name", stage.Host.Texts());
        Assert.DoesNotContain("In mission", stage.Host.Texts()); // only friends see the online status

        stage.Press("More");
        stage.Host.ExpectPicture("screens/profile-stranger");
        stage.Press("Add friend");
        Assert.Equal("bo", stage.Backend.RequestOf<PlayerRelationshipRequest>("SendFriendshipRequest").TargetTitlePlayerId);

        // The menu is opened again because its entries depend on the relationship, which the
        // answer has just changed to a pending request.
        stage.Press("More");
        Assert.Contains("Cancel request", stage.Host.Texts());
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void A_friend_is_removed_only_after_a_question()
    {
        var friend = Fill(new()
        {
            TitlePlayerId = "bo",
            DisplayName = "Bo",
            PlayerLevel = 9,
            OnlineStatus = PlayerOnlineStatus.InMission,
            RelationshipType = PlayerRelationshipType.Friends,
        });
        stage.Backend.Answer("LookupPlayerProfile", friend)
            .Answer("RemoveFriendshipWithPlayer", new PlayerRelationshipResponse { TitlePlayerId = "bo", RelationshipType = PlayerRelationshipType.None });
        Open("bo");
        Assert.Contains("In mission", stage.Host.Texts());
        // The counts are running totals: going back must send nothing, and confirming in the
        // second round sends the one request.
        foreach (var (answer, calls) in (ReadOnlySpan<(string, int)>)[("Go Back", 0), ("Remove Friend", 1)])
        {
            stage.Press("More");
            stage.Press("Remove friend");
            stage.Press(answer);
            Assert.Equal(calls, stage.Backend.CountOf("RemoveFriendshipWithPlayer"));
        }

        // The answer sets the relationship to None, so the former friend's online status must
        // vanish like a stranger's.
        Assert.DoesNotContain("In mission", stage.Host.Texts());
    }

    [Fact]
    public void An_unknown_player_shows_an_empty_state()
    {
        // A null answer stands for a player the server does not know. The panel must still open,
        // and Back must still work.
        stage.Backend.Answer("LookupPlayerProfile", null);
        Open("nobody");
        Assert.Contains("The fog has this one. Come back in a moment.", stage.Host.Texts());
        stage.Host.ExpectPicture("screens/profile-nobody");
        stage.Press("Back");
        Assert.Equal("", stage.Sight());
    }

    /// <summary>
    /// Reads the first statistics list in the scene, in display order. The cast throws if a row is
    /// of another type.
    /// </summary>
    private static List<StatisticsListItem> Figures() =>
        [.. SceneObject.FindAll<StatisticsKeyedListHandler>()[0].AllEntries.Cast<StatisticsListItem>()];

    /// <summary>
    /// Changes the profile it is given and returns that same object, so it serves both the stage's
    /// own profile and newly built ones.
    /// </summary>
    private static LookupPlayerProfileResponse Fill(LookupPlayerProfileResponse profile)
    {
        profile.TopGear =
        [
            new() { GearId = Assets.Get<Gear>("gear/GaleCleats").Id, GearLevel = 12 },
            new() { GearId = Assets.Get<Gear>("gear/CairnShell").Id, GearLevel = 9 },
            new() { GearId = Assets.Get<Gear>("gear/FernFlask").Id, GearLevel = 7 },
        ];
        // Recent and All differ clearly, so a test can tell which tab is shown. Leaving out Trend
        // gives a figure without a mark.
        profile.PlayerStatistics = new()
        {
            MissionsCompleted = new() { Recent = 14, All = 140, Trend = StatisticTrend.Upward },
            EnemiesDefeated = new() { Recent = 63, All = 630, Trend = StatisticTrend.Downward },
            DistanceTraveled = new() { Recent = 48.2, All = 482 },
            BaselinePace = new() { Recent = 10.2, All = 10, Trend = StatisticTrend.Upward },
        };
        // These figures are keyed by the id of their statistic's asset, and they follow the four
        // fixed ones on the panel.
        profile.AdditionalPlayerStatistics = new()
        {
            [Assets.Get<StatisticDefinition>("statistics/LanternSeeds").Id] = new() { Recent = 21, All = 210 },
            [Assets.Get<StatisticDefinition>("statistics/FightSeconds").Id] = new() { Recent = 48, All = 52, Trend = StatisticTrend.Downward },
        };
        return profile;
    }

    /// <summary>
    /// Sets the id on the panel through the action that goes with the push, so the panel knows
    /// whose profile to load when it opens.
    /// </summary>
    private void Open(string player)
    {
        stage.Host.Run(
            PVCHelper.Instance.MainPVCActionThenPush<ProfilePVC>(Assets.Get<PanelType>("panels/Profile"), profile => profile.TitleID = player).AsFrameTask());
        stage.Settle();
    }
}
