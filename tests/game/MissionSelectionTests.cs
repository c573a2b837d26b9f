using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using static Trailvex.Client.Missions.MissionAreasListHandler;

namespace Trailvex.Game.Tests;

/// <summary>The screen behind "Find run", against the service's schedule.</summary>
public sealed class MissionSelectionTests : IDisposable
{
    private readonly PlayedGame game = new();

    public MissionSelectionTests()
    {
        game.Enter();
        game.SkipFirstRun();
    }

    private static List<MissionArea> Scheduled =>
        [.. MissionAreasController.Instance.ActiveMissionAreas!.Select(entry => entry.MissionArea!).OrderBy(area => area.RequiredPlayerLevel)];

    private static IEnumerable<MissionAreaListItem> Cards => SceneObject.FindAny<MissionAreasListHandler>()!.AllEntries.Cast<MissionAreaListItem>();
    private static IEnumerable<string> Titles => Cards.Select(card => card.Context!.MissionArea!.Title);

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_chosen_area_is_run_and_a_double_tap_opens_one_lobby()
    {
        game.Learn(300);
        game.Host.Run(PlayerController.Instance.UpgradePlayerLevel());
        Open();
        Assert.Equal(Scheduled.Select(area => area.Title), Titles);
        Assert.Equal([true, false, false, false], Cards.Select(card => card.Selected));

        var second = Cards.ElementAt(1);
        var area = second.Context!.MissionArea!;
        second.OnSelected();
        second.OnSelected();
        game.WaitFor("START");
        Assert.Equal(["Home", "Missions", "Lobby"], PlayedGame.MainStack);
        Assert.Equal(area, PlayerCustomDataController.Instance.SelectedMissionArea);

        game.Press("START");
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
        Assert.Equal(area.Missions.Single().Mission!.Id, ActiveRunController.Instance.CurrentRun!.Definition!.Id);
    }

    [Fact]
    public void A_locked_or_downloading_card_says_why_it_cannot_be_chosen()
    {
        Open();
        var (open, locked) = (Scheduled[0], Scheduled[2]);
        Assert.True(game.Sees($"Unlocks at Lv. {locked.RequiredPlayerLevel}"));
        game.Press(locked.Title, until: $"Mission is locked until you get to level {locked.RequiredPlayerLevel}");
        game.Play(3);

        var progress = DataPaths.GetMissionAreaAddressablesLoadingProgressPath(open);
        DataStore.Set(progress, new ProgressValue(0.4f));
        game.WaitFor("40%");
        game.Press(open.Title, until: "Downloading extra content for this mission.");
        game.Play(3);
        Assert.Equal(["Home", "Missions"], PlayedGame.MainStack);

        DataStore.Set(progress, ProgressValue.Completed);
        game.Press(open.Title, until: "START");
    }

    [Fact]
    public void The_filter_narrows_the_missions_but_not_the_tutorials()
    {
        Open();
        game.Press("Filter");
        game.Press("Hard");
        game.Press("Done");
        Assert.Equal([Scheduled[^1].Title], Titles);

        game.Press("Filter");
        game.Press("Short");
        game.Press("Done", until: "No mission fits the filter.");
        game.Press("Tutorials");
        Assert.Equal(["First Steps", "First Light", "Find Your Pace", "Test Your Pace", "Treadmill Mile"], Titles);
        Assert.False(game.Sees("No mission fits the filter."));

        game.Press("First Steps", until: "Go on");
        Assert.Null(PlayerCustomDataController.Instance.SelectedMissionArea);
        Assert.Equal(["Home", "Missions"], PlayedGame.MainStack);
    }

    [Theory]
    [InlineData("Find it on a run", ESpecializedLobbyState.FTUEPaceCalibration, "Find Your Pace")]
    [InlineData("Set it by hand|Set and try it", ESpecializedLobbyState.FTUEPaceTesting, "Test Your Pace")]
    [InlineData("Set it by hand|Set pace", ESpecializedLobbyState.None, null)]
    [InlineData("Set it by hand|Not now", ESpecializedLobbyState.None, null)]
    [InlineData("Cancel", ESpecializedLobbyState.None, null)]
    public void The_calibration_card_asks_how_to_find_the_pace(string answers, ESpecializedLobbyState lobby, string? chosen)
    {
        Open();
        game.Press("Tutorials");
        game.Press("Find Your Pace");
        foreach (var answer in answers.Split('|'))
        {
            game.WaitFor(answer);
            game.Press(answer);
        }

        game.Play(2);
        Assert.Equal(chosen, PlayerCustomDataController.Instance.SelectedMissionArea?.Title);
        Assert.Equal(lobby, SceneObject.FindAny<LobbyPVC>()!.LastBuiltLobby);
        Assert.Equal(chosen == null ? "Missions" : "Lobby", PlayedGame.MainStack.Last());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Leaving_the_tutorials_while_the_pace_is_saved_opens_no_test_run(bool goesHome)
    {
        Open();
        game.Press("Tutorials");
        game.Press("Find Your Pace", until: "Set it by hand");
        game.Press("Set it by hand", until: "Set and try it");
        game.Line.Hold();
        game.Press("Set and try it");
        game.Play(3);
        if (goesHome)
            game.Press("Back");
        else
            SceneObject.FindAny<MissionAreasPVC>()!.SetTab(MissionAreaTab.Mission);

        using var log = new EngineLogTail();
        game.Line.Release();
        game.Play(3);
        Assert.Empty(log.Errors);
        Assert.Equal(goesHome ? "Home" : "Missions", PlayedGame.MainStack.Last());
        Assert.Null(PlayerCustomDataController.Instance.SelectedMissionArea);
    }

    [Fact]
    public void The_rotation_changes_the_cards_while_the_screen_is_open()
    {
        Open();
        var before = Titles.ToList();
        var rotation = MissionAreasController.Instance.ActiveMissionAreas!.Min(entry => entry.NextRefreshTimeUtc);
        game.SkipTo(rotation.AddSeconds(1));
        game.WaitFor("The missions are changing.");
        game.Play(3);

        Assert.NotEqual(before, Titles);
        Assert.Equal(Scheduled.Select(area => area.Title), Titles);
        Assert.Null(SceneObject.FindAny<LoadingPV>());
        game.Press(Scheduled[0].Title, until: "START");
    }

    [Fact]
    public void The_known_missions_show_at_once_and_newer_ones_when_they_arrive()
    {
        var known = Scheduled.Select(area => area.Title).ToList();
        var rotation = MissionAreasController.Instance.ActiveMissionAreas!.Min(entry => entry.NextRefreshTimeUtc);
        game.SkipTo(rotation.AddSeconds(1));
        game.Host.UtcNow = rotation.AddMinutes(-1); // a phone whose clock is behind learns of the rotation only from the answer
        game.Line.Hold();
        game.Press("Find run");
        game.Play(2);
        Assert.Equal(known, Titles);
        Assert.Null(SceneObject.FindAny<LoadingPV>());

        game.Line.Release();
        game.Play(2);
        Assert.NotEqual(known, Titles);
        Assert.Equal(Scheduled.Select(area => area.Title), Titles);
    }

    [Fact]
    public void Missions_that_have_expired_while_the_computer_slept_are_not_offered()
    {
        game.Line.Hold("ListCurrentMissionAreas");
        game.SkipTo(MissionAreasController.Instance.ActiveMissionAreas!.Min(entry => entry.NextRefreshTimeUtc).AddHours(5));
        game.Press("Find run");
        game.Play(2);
        Assert.Null(SceneObject.FindAny<MissionAreasPV>());

        game.Line.Release();
        game.Play(2);
        Assert.Equal(Scheduled.Select(area => area.Title), Titles);
    }

    [Fact]
    public void A_lobby_names_the_mission_that_will_be_run_after_the_rotation()
    {
        Open();
        var chosen = Scheduled[0];
        game.Press(chosen.Title, until: "START");
        game.SkipTo(MissionAreasController.Instance.ActiveMissionAreas!.Min(entry => entry.NextRefreshTimeUtc).AddSeconds(1));
        game.Play(3);
        var shown = SceneObject.FindAny<LobbyPV>()!.runHeader.Text;

        game.Press("START");
        game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 60);
        var run = GameDataController.Instance.Get<MissionArea>(ActiveRunController.Instance.CurrentRun!.MissionAreaId!);
        Assert.NotEqual(chosen, run);
        Assert.Equal(run!.Title, shown);
    }

    [Fact]
    public void A_rotation_without_the_service_is_caught_up_with_afterwards()
    {
        Open();
        var (areas, expired, updated) = (MissionAreasController.Instance, 0, 0);
        areas.MissionAreasExpired += (_, _) => expired++;
        areas.MissionAreasUpdated += (_, _) => updated++;
        var rotation = areas.ActiveMissionAreas!.Min(entry => entry.NextRefreshTimeUtc);
        game.Served.StopService();
        game.SkipTo(rotation.AddSeconds(1));
        game.Play(25);
        Assert.False(game.Sees("Start again"), game.Host.Texts());
        Assert.Equal(1, expired);
        Assert.InRange(updated, 2, 3);

        game.Served.RestartService();
        game.Play(12);
        Assert.True(areas.ActiveMissionAreas!.Min(entry => entry.NextRefreshTimeUtc) > rotation);
    }

    /// <summary>A run, and home, go on over a rotation that the phone can't hear of.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_signal_that_is_away_while_the_missions_rotate_leaves_no_panel(bool isInRun)
    {
        var areas = MissionAreasController.Instance;
        var rotation = areas.ActiveMissionAreas!.Min(entry => entry.NextRefreshTimeUtc);
        game.SkipTo(rotation.AddSeconds(-60));
        if (isInRun)
        {
            game.Host.Phone.Speed = 10;
            game.OpenLobby();
            game.Press("START");
            game.PlayUntil(() => ActiveRunController.Instance.IsRunning, 30);
        }

        game.PlayUntil(() => Time.UtcNow > rotation.AddSeconds(-5), 60);
        game.Host.Phone.Network = Reachability.None;
        game.Play(20);
        game.Host.Phone.Network = Reachability.Carrier;
        game.Play(10);

        Assert.False(game.Sees("Start again"), game.Host.Texts());
        Assert.Equal(isInRun, ActiveRunController.Instance.IsRunning);
        Assert.True(areas.ActiveMissionAreas!.Min(entry => entry.NextRefreshTimeUtc) > rotation);
    }

    [Fact]
    public void Coming_back_from_the_kit_shows_the_first_tab_and_no_second_wifi_advice()
    {
        game.Host.Phone.Network = Reachability.Local;
        game.Press("Find run", until: "Going outside?");
        game.Press("Got it");
        game.Play(2);
        game.Press("Tutorials");
        game.Press("EquippedGear", until: "Items");
        game.Press("Back", until: "Tutorials");
        Assert.Equal(0, SceneObject.FindAny<SegmentedTabs>()!.Chosen);
        game.Play(2);
        Assert.Equal(["Home", "Missions"], PlayedGame.MainStack);
    }

    private void Open() => game.Press("Find run", until: "Tutorials");
}
