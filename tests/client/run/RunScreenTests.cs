/*
 * Plays the popups and screens around a run in a simulated game and reads what they show as text.
 * The constructor opens the world; a test then simulates a lobby or pushes a screen by hand, moves
 * the game on with PlayUntil or Step, and checks texts and stored values. Two tests overwrite the
 * static PlayFab title, which outlives a test, so Dispose puts back the value that was saved when
 * the fixture was created.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Run;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

/// <summary>The popups around a run, in the game's own world.</summary>
public sealed class RunScreenTests : IDisposable
{
    private readonly RunGame game = new();
    private readonly string title = PlayFabSettings.TitleId;

    public RunScreenTests() => game.OpenWorld();

    public void Dispose()
    {
        PlayFabSettings.TitleId = title;
        game.Dispose();
    }

    [Fact]
    public void A_runner_who_stops_sees_the_time_that_is_left_and_then_the_way_home()
    {
        PlayFabSettings.TitleId = BootstrapperController.Instance.ProdPlayFabSharedSettings.TitleId;
        MatchmakingController.Instance.SimulateLobby(Assets.Get<ContentDefinition>("missions/TheWeirRoad"), null);

        game.PlayUntil(() => game.Host.Texts().Contains("Still there?"), 120);
        game.Host.Step(1, 10);
        Assert.Contains("Run for 5 seconds", game.Host.Texts());
        // The exact second depends on where PlayUntil stopped, so 19 and 20 both pass; the leading
        // \b keeps a text such as 120s from matching.
        Assert.Matches(@"\b(19|20)s\b", game.Host.Texts());

        game.PlayUntil(() => !game.Run.IsRunning, 40);
        game.Host.Step();
        Assert.Contains("The road has gone quiet", game.Host.Texts());
        game.Host.Click("Back home");
        game.PlayUntil(() => !game.Host.Texts().Contains("The road has gone quiet"), 5);
    }

    [Fact]
    public void The_warning_goes_when_the_run_ends_for_another_reason()
    {
        PlayFabSettings.TitleId = BootstrapperController.Instance.ProdPlayFabSharedSettings.TitleId;
        MatchmakingController.Instance.SimulateLobby(Assets.Get<ContentDefinition>("missions/TheWeirRoad"), null);
        game.PlayUntil(() => game.Host.Texts().Contains("Still there?"), 120);

        // Ends the run while the warning is still up, so the popup has to close without its
        // countdown running out.
        game.Run.EndRun(RunEndReason.GameEnd_ExceededEndTimeThreshold);

        game.PlayUntil(() => !game.Host.Texts().Contains("Still there?"), 5);
    }

    [Fact]
    public void The_game_asks_once_where_the_player_runs()
    {
        var screen = SceneObject.FindAny<PermissionsRequestLocationPVC>(includeInactive: true)!;
        PVCHelper.Instance.PushCritical(screen);
        game.PlayUntil(() => game.Host.Texts().Contains("Follow my run"));
        Assert.False(screen.complete);

        game.Host.Click("Follow my run");
        game.PlayUntil(() => !screen.IsVisible);

        Assert.Equal((true, true, true), (screen.complete, OskelPlayerPrefs.LocationConfirmation, LocationController.Instance.LocationSource.LocationReady));
    }

    /// <summary>
    /// A pace of 10 km/h is shown as it is, while 0 gives the usual 8; as time for a mile these
    /// come to about 9:39 and 12:04.
    /// </summary>
    [Theory]
    [InlineData(10, 10)]
    [InlineData(0, 8)]
    public void The_treadmill_shows_the_runners_pace_or_a_usual_one(float own, float shown)
    {
        game.Paces = new() { BaselinePaceKmh = own };
        var screen = SceneObject.FindAny<IndoorModePVC>(includeInactive: true)!;

        PVCHelper.Instance.PushMain(screen);
        game.PlayUntil(() => game.Host.Texts().Contains("Run where you are"));

        Assert.Equal(shown, DataStore.Get<PaceValue>(DataPaths.PlayerBaselinePace).KilometersPerHour);
        Assert.Contains($@"Your own pace: {new PaceValue(shown).TimePerMile:mm\:ss} min a mile", game.Host.Texts());
    }
}
