/*
 * Tests the controller that fetches and caches the player's map, and the small state machine
 * beside it. Most tests script the backend's answer by function name or assign CachedMapDetail,
 * run the call to its end on the host, and check what was cached, counted or logged. The
 * controller is reached through a static instance, which the stage sets up and takes down around
 * each test.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Map;

namespace Trailvex.Client.Tests;

public sealed class MapControllerTests : IDisposable
{
    private const string Get = nameof(MapFunctions.GetCurrentSingleplayerMap);
    private const string Travel = nameof(MapFunctions.TravelToMap);

    private readonly MapStage stage = new();

    private static PathroverMapController Controller => MapStage.Controller;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Calls_during_a_fetch_share_it()
    {
        var hold = new TaskCompletionSource();
        stage.Backend.Answer(Get, new GetCurrentSingleplayerMapResponse { MapDetail = stage.Map }).Hold = hold.Task;

        // Both calls start while the answer is held. The second does not ask to skip the cache,
        // yet it has to join the first request and return the same object.
        var (first, second) = (Controller.GetLocalMapDetail(ignoreCache: true), Controller.GetLocalMapDetail());
        Assert.Null(Controller.CachedMapDetail);
        hold.SetResult();

        Assert.Same(stage.Host.Run(first), stage.Host.Run(second));
        Assert.Equal(1, stage.Backend.CountOf(Get));
        Assert.NotNull(Controller.CachedMapDetail!.Player!.Owner);
    }

    [Fact]
    public void Only_a_new_map_detail_raises_the_event_and_it_is_cached_first()
    {
        var (old, next) = (Controller.CachedMapDetail, MapDetails.New());
        List<SingleplayerPathroverMapDetail?> cachedAtEvent = [];
        // Records the cache instead of the argument, which shows whether the new map is already
        // stored when subscribers run.
        void Record(SingleplayerPathroverMapDetail map) => cachedAtEvent.Add(Controller.CachedMapDetail);
        Controller.OnMapDetailUpdated += Record;

        Controller.CachedMapDetail = next;
        // Neither the same reference again nor a null at the end of a run may raise the event, so
        // one entry is expected and LastMapDetail still holds the map from before the first
        // assignment.
        Controller.CachedMapDetail = next;
        Controller.UpdateCachedPathroverMapAtRunEnd(null);

        Controller.OnMapDetailUpdated -= Record;
        Assert.Same(next, Assert.Single(cachedAtEvent));
        Assert.Same(old, Controller.LastMapDetail);
    }

    [Theory]
    [InlineData(PlayFabErrorCode.Success, 1, true, 0)]
    [InlineData(PlayFabErrorCode.GameNotFound, 2, false, 1)]
    [InlineData(PlayFabErrorCode.InvalidParams, 1, false, 1)]
    public void A_player_without_a_map_travels_to_one(PlayFabErrorCode travelCode, int travels, bool getsMap, int fatalEntries)
    {
        // The refused fetch is what sends the player travelling, and it must not be logged. A
        // travel refused with GameNotFound is tried once more, hence 2 requests, while
        // InvalidParams gives up after one.
        stage.Backend.Refuse(Get, PlayFabErrorCode.GameNotFound).Answer(Travel, new GetCurrentSingleplayerMapResponse { MapDetail = stage.Map });
        if (travelCode != PlayFabErrorCode.Success)
            stage.Backend.Refuse(Travel, travelCode);
        Controller.CachedMapDetail = null;

        var map = stage.Host.Run(Controller.GetCurrentMap());

        Assert.Equal((travels, getsMap), (stage.Backend.CountOf(Travel), map != null));
        Assert.Equal(fatalEntries, stage.Errors.Count(error => error.Contains("Unsupported")));
        Assert.DoesNotContain(stage.Errors, error => error.Contains(Get));
    }

    [Theory]
    [InlineData(59.94, "59.9s")]
    [InlineData(93_780, "1d 2h 3m")]
    [InlineData(0, "EXPIRED")]
    public void The_time_left_is_formatted_in_units_that_fit_it(double seconds, string text)
    {
        // 93,780 s is 86,400 + 7,200 + 180, which gives 1d 2h 3m. Below a minute tenths are shown,
        // and an end equal to the present moment already counts as expired.
        stage.Map.EndTime = Time.UtcNow.AddSeconds(seconds);

        Assert.Equal(text, Controller.GetTimeLeftAsString(stage.Map));
        Assert.Equal(seconds == 0, PathroverMapController.IsMapExpired(stage.Map));
    }

    [Fact]
    public void A_passed_stronghold_counts_once_its_map_has_been_replaced_and_until_the_next_start()
    {
        var finished = MapDetails.New("UpToTheMill");
        finished.First<MapStrongholdObstaclePlatformNodeDetail>().Cleared = true;
        // The flag stays false while the cleared map is still the cached one and turns true when
        // another replaces it. It is static, so disposing the controller has to reset it.
        Controller.CachedMapDetail = finished;
        Assert.False(PathroverMapController.HasPassedFirstStronghold);

        Controller.CachedMapDetail = MapDetails.New("ThroughThePines");
        Assert.True(PathroverMapController.HasPassedFirstStronghold);

        stage.Host.Run(Controller.Dispose());
        Assert.False(PathroverMapController.HasPassedFirstStronghold || PathroverMapController.HasPassedFirstBarricade);
        Assert.Null(ClientPathroverMapsControllerProvider.Instance);
    }

    [Theory]
    [InlineData(null, false)]
    [InlineData("Get there first.", true)]
    public void Only_an_accepted_pulse_releases_the_input(string? refusal, bool staysBlocked)
    {
        stage.OnAction = _ => refusal;
        // Blocked by hand, so the release can come only from the result of the pulse. A refusal
        // keeps the block and puts the backend's message on the screen.
        DataStoreValues.BlockMapInputs = true;

        stage.Host.Run(Controller.actionQueue!.EnqueueUseItem(stage.Map.RootNode!.ElementId, "pulse", flush: true));
        stage.Play(1);

        Assert.Equal(staysBlocked, DataStoreValues.BlockMapInputs);
        Assert.Equal(staysBlocked, stage.Host.Texts().Contains("Get there first."));
    }

    [Fact]
    public void A_subscriber_of_the_state_machine_may_set_the_next_state()
    {
        var fsm = new PathroverMapFsm(PathroverMapFsm.EMapState.None);
        List<string> heard = [];
        fsm.OnStateChanged += state =>
        {
            heard.Add($"{state}");
            // Runs again for Traveling and sets the same state once more; that must raise no
            // event, or the handler would call itself without end.
            fsm.State = PathroverMapFsm.EMapState.Traveling;
        };

        fsm.State = PathroverMapFsm.EMapState.Idle;

        Assert.Equal(["Idle", "Traveling"], heard);
    }
}
