using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Game.Tests;

/// <summary>The map with the real service. The first map: start, 0.5 miles, barricade, 0.75 miles, treasure, 0.75 miles, stronghold.</summary>
public sealed class MapTests : IDisposable
{
    private readonly PlayedGame game = new();

    public MapTests()
    {
        game.Enter();
        game.SkipFirstRun();
        OskelPlayerPrefs.SawBarrierRatingPrompt = true;
    }

    private static PlayerController Player => PlayerController.Instance;
    private static PathroverMapController Controller => PathroverMapController.Instance;
    private static SingleplayerPathroverMapDetail Map => Controller.CachedMapDetail!;
    private static PathroverMapView View => Controller.pathroverMapMainView!.mapView!;
    private static string Panel => PlayedGame.Panel;
    private static int Pulses => Player.CountOfAllItem(Assets.Get<Item>("items/Pulse"));

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_mission_moves_the_pin_to_the_barricade_and_its_pulse_breaks_it()
    {
        Walk(0.4f);
        game.Host.Phone.Speed = 10;
        game.OpenLobby();
        game.Press("START");
        game.WaitFor("You did it", 400);
        game.Press("Continue", until: "Next");
        game.Play(6);
        game.Press("Next");

        game.PlayOn(until: "AttackBarricade");
        var (coins, pulses) = (Player.Coins, Pulses);
        game.Press("Attack", until: "DESTROYED");
        game.Press("Claim");
        game.Play(2);
        Assert.Contains($"{coins + 100}", game.Host.Texts().Split('\n')); // the reward page's total, counted once
        game.PlayOn(until: "PlatformStory");
        Assert.Contains($"Good throw, {Player.CurrentDisplayName}.", game.Host.Texts());
        game.PlayOn();

        Assert.Equal((coins + 100, pulses - 1, 1), (Player.Coins, Pulses, Map.Player!.BarricadesCleared));
    }

    [Fact]
    public void Every_element_of_every_map_is_reached_and_paid()
    {
        game.Give("items/Pulse", 50);
        using var log = new EngineLogTail();
        HashSet<string> reached = [];
        HashSet<string> mapsPlayed = [];

        // The second and third map follow each other. The second time round, each is walked on its side track.
        for (var round = 0; round < 5; round++)
        {
            var instance = Map.InstanceId;
            if (!mapsPlayed.Add(Map.ContentId))
                game.Host.Run(Controller.actionQueue!.EnqueueSetPath(Map.NodeMap.Values.OfType<MapPlatformNodeDetail>()
                    .Single(platform => platform.PathsFrom.Count > 1).PathsFrom[1].ElementId, flush: true));
            for (var stop = 0; stop < 3 && Map.InstanceId == instance; stop++)
            {
                Walk(2);
                game.PlayOn();
                reached.UnionWith((Map.InstanceId == instance ? Map : Controller.LastMapDetail!).NodeMap.Values.Where(IsPaid).Select(done => done.ElementId));
            }
            Assert.NotEqual(instance, Map.InstanceId);
            Assert.Same(Map.Content, Controller.pathroverMapMainView!.data);
        }

        var maps = Directory.GetFiles(Path.Combine(RepositoryContent.Folder, "maps")).Select(Path.GetFileNameWithoutExtension);
        Assert.Equal(maps.SelectMany(name => Assets.Get<PathroverMap>($"maps/{name}").elementsDict.Keys).Order(), reached.Order());
        Assert.All(log.Errors, error => Assert.Contains("ApplySetPathResult", error));

        static bool IsPaid(MapElementDetail element) => element switch
        {
            MapObstaclePlatformNodeDetail obstacle => obstacle.RewardsClaimed,
            MapCollectableMilestoneNodeDetail milestone => milestone.CollectedReward,
            PlatformConnectionDetail path => path.Cleared && path.LastSeenDistance == path.Distance,
            _ => element.Cleared,
        };
    }

    [Fact]
    public void Ads_give_one_missing_pulse_at_each_obstacle_and_the_bonus_of_a_barricade()
    {
        Walk(0.5f);
        game.PlayOn(until: "AttackBarricade");
        WatchAd("Ad", until: "ItemReward");
        game.PlayOn(until: "AttackBarricade");
        game.Press("Attack", until: "DESTROYED");
        WatchAd("Bonus", until: "CurrencyReward");
        game.PlayOn();
        Assert.Equal((200 + 100 + 100, 50, 0), (Player.Coins, Player.LocalPlayerExp, Pulses));

        // The stronghold takes three pulses: one collected on the way, one from an ad, and then no further ad is offered.
        Walk(0.75f);
        game.PlayOn();
        Walk(0.75f);
        game.PlayOn(until: "AttackStronghold");
        game.Press("Attack");
        Tap("Stronghold", until: "AttackStronghold");
        WatchAd("Ad", until: "ItemReward");
        game.PlayOn(until: "AttackStronghold");
        game.Press("Attack");
        Tap("Stronghold", until: "AttackStronghold");
        Assert.Equal(1, ((MapObstaclePlatformNodeDetail)Map.Player!.CurrentMapElement!).Health);
        Assert.DoesNotContain("Watch for", game.Host.Texts());
    }

    [Fact]
    public void A_claim_on_a_slow_line_shows_that_it_is_on_its_way()
    {
        game.Give("items/Pulse", 1);
        Walk(0.5f);
        game.PlayOn(until: "ObstacleRewards");
        game.Line.Hold();
        game.Press("Claim");
        Assert.NotNull(SceneObject.FindAny<LoadingPV>());
        game.Line.Release();
        game.PlayOn(until: "CurrencyReward");
        Assert.Null(SceneObject.FindAny<LoadingPV>());
    }

    [Fact]
    public void The_back_key_claims_nothing_while_the_bonus_ad_is_starting()
    {
        game.Give("items/Pulse", 1);
        Walk(0.5f);
        game.PlayOn(until: "AttackBarricade");
        game.Press("Attack", until: "DESTROYED");

        game.Host.Click("Bonus");
        game.Host.Key(KeyCode.Escape);
        game.Play(3);

        Assert.Equal("ObstacleRewards", Panel);
    }

    [Fact]
    public void A_bonus_ad_that_outlasts_a_restart_is_not_watched_in_vain()
    {
        game.Give("items/Pulse", 1);
        Walk(0.5f);
        game.PlayOn(until: "AttackBarricade");
        game.Press("Attack", until: "DESTROYED");
        game.Play(6); // until queued pulses have been sent
        game.Press("Bonus", until: "This is where an ad would be.");
        using var log = new EngineLogTail();

        game.Restart();
        game.WaitFor("Not now");
        game.Press("Not now");
        game.Play(30);

        Tap("Barricade", until: "ObstacleRewards");
        Assert.Contains("Redeem for +50", game.Host.Texts());
        Assert.Empty(log.Errors);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_expired_map_gives_way_to_a_new_one(bool isAnswered)
    {
        Walk(0.3f);
        game.PlayOn();
        var old = Map.InstanceId;

        game.SkipDaysTo(Map.EndTime.AddSeconds(-5));
        game.PlayOn(until: "ExpiredMapSummary");
        Assert.True(game.Sees("Distance Travelled: 0.30 mi") && game.Sees("EXPIRED"));
        if (!isAnswered)
            game.Line.Losses.Enqueue(PlayFabErrorCode.ConnectionError);
        game.Press("Next map", until: isAnswered ? "NEW MAP" : "The answer is lost.");
        game.Play(3);

        Assert.NotEqual(old, Map.InstanceId);
        Assert.Equal(Map.Content!.Name, View.data.Name);
        Assert.True(View.AcceptsTaps && game.Sees("7d 23h 59m"));
    }

    [Fact]
    public void On_a_phone_whose_clock_is_ahead_an_expired_map_is_closed_once()
    {
        var old = Map.InstanceId;
        LetTheMapExpire(inSeconds: 60);
        game.Host.UtcNow += TimeSpan.FromSeconds(90);
        game.PlayOn(until: "ExpiredMapSummary");
        game.Press("Next map");
        for (var second = 0; second < 100; second++)
        {
            game.Play(1);
            Assert.NotEqual("ExpiredMapSummary", Panel);
        }
        Assert.NotEqual(old, Map.InstanceId);
    }

    [Theory]
    [InlineData("AttackBarricade")]
    [InlineData("ObstacleRewards")]
    public void A_map_that_expires_during_an_encounter_still_pays_it(string panel)
    {
        game.Give("items/Pulse", 1);
        Walk(0.5f);
        game.PlayOn(until: panel);
        game.Play(6); // until queued pulses have been sent
        LetTheMapExpire();

        game.PlayOn(until: "ExpiredMapSummary");

        Assert.Equal((200 + 100, 0), (Player.Coins, Pulses));
        Assert.True(game.Sees("Barricades Destroyed: 1"));
    }

    [Fact]
    public void A_barricade_destroyed_before_the_game_was_closed_pays_also_once_its_map_has_expired()
    {
        game.Give("items/Pulse", 1);
        Walk(0.5f);
        game.PlayOn(until: "ObstacleRewards");
        game.Play(6); // until queued pulses have been sent
        LetTheMapExpire();
        game.StartAgain(until: "Find run");

        game.PlayOn(until: "ExpiredMapSummary");

        Assert.Equal((200 + 100, 0), (Player.Coins, Pulses));
    }

    [Fact]
    public void On_an_expired_map_no_pulse_is_spent_on_a_stronghold_that_stays()
    {
        game.Give("items/Pulse", 1);
        for (var stop = 0; stop < 2; stop++)
        {
            Walk(1);
            game.PlayOn();
        }
        Walk(1);
        game.PlayOn(until: "AttackStronghold");
        LetTheMapExpire();

        game.PlayOn(until: "ExpiredMapSummary");

        game.Host.Run(Player.RefreshLocalPlayerInventory());
        Assert.Equal(1, Pulses);
    }

    [Fact]
    public void A_travel_that_ends_during_a_restart_starts_no_encounter()
    {
        Walk(0.5f);
        game.Line.Hold(); // the restart waits for its last analytics push
        BootstrapperController.Instance.Restart();

        SceneObject.FindAny<MapNodeItem_Platform_Obstacle_Barricade>()!.OnClick().Forget(); // as the travel's end does
        game.Play(2);

        Assert.True(BootstrapperController.Instance.IsRestarting);
        Assert.Equal(["Home"], PlayedGame.MainStack);
        game.Line.Release();
        game.PlayUntil(() => !BootstrapperController.Instance.IsRestarting, 20);
        game.PlayOn(until: "AttackBarricade");
    }

    /// <summary>
    /// The first map takes four pulses and gives one. It pays 100 coins at the barricade, 10 at a milestone, 200 at the chest and 250 at the
    /// stronghold, whose experience makes a level: 100 coins and a pulse more.
    /// </summary>
    [Theory]
    [InlineData(Interruption.Restart)]
    [InlineData(Interruption.OtherScreen)]
    [InlineData(Interruption.LostAnswer)]
    [InlineData(Interruption.Outage)]
    [InlineData(Interruption.NoSignal)]
    public void An_interruption_at_every_panel_and_on_every_path_loses_and_doubles_nothing(Interruption interruption)
    {
        game.Give("items/Pulse", 3);
        var instance = Map.InstanceId;

        for (var stop = 0; stop < 3; stop++)
        {
            Walk(1);
            Interrupt(interruption);
            HashSet<string> interrupted = [];
            for (var tries = 0; tries < 12 && Map.InstanceId == instance && (tries == 0 || !IsStopDone()); tries++)
            {
                if (tries > 0)
                    ((MapNodeItem_Platform)View.currentElement).OnTap();
                game.PlayOn(before: panel =>
                {
                    if (interrupted.Add(panel) && PlayedGame.MainStack.Last() == panel && panel != "ClaimLevelRewards")
                        Interrupt(interruption);
                });
            }
        }

        game.Host.Run(Player.RefreshLocalPlayerInventory());
        Assert.NotEqual(instance, Map.InstanceId);
        Assert.Equal((2, 1), (Player.LocalPlayerLevel, Pulses));
        Assert.Equal(200 + 100 + 10 + 200 + 250 + 100, Player.Coins);

        static bool IsStopDone() => Map.Player!.CurrentMapElement
            is MapBarricadeObstaclePlatformNodeDetail { RewardsClaimed: true } or MapTreasurePlatformNodeDetail { RewardClaimed: true };
    }

    private void Interrupt(Interruption interruption)
    {
        switch (interruption)
        {
            case Interruption.Restart:
                RestartGame();
                break;
            case Interruption.OtherScreen:
                VisitAnotherScreen();
                break;
            case Interruption.LostAnswer:
                game.Line.Losses.Enqueue(PlayFabErrorCode.CloudScriptAzureFunctionsHTTPRequestError);
                break;
            case Interruption.Outage:
                game.Served.StopService();
                game.Answer(Panel);
                game.Play(40);
                game.Served.RestartService();
                RestartGame();
                break;
            case Interruption.NoSignal:
                game.Host.Phone.Network = Reachability.None;
                game.Answer(Panel);
                game.Play(20);
                Assert.False(game.Sees("Start again"), game.Host.Texts());
                game.Host.Phone.Network = Reachability.Carrier;
                game.Play(15);
                break;
        }
    }

    private void RestartGame()
    {
        game.Restart();
        game.PlayUntil(() => ServedGame.IsInWorld, 60);
        game.Play(1);
    }

    private void VisitAnotherScreen()
    {
        game.Host.Run(PVCHelper.Instance.PushMain(Assets.Get<PanelType>(PlayerPanels.Inventory)).AsFrameTask());
        game.Play(1);
        game.Host.Run(PVCHelper.Instance.MainStack.Cached!.PopSpecificAsync(SceneObject.FindAny<InventoryPV>()!).AsFrameTask());
        game.Play(1);
    }

    /// <summary>Credits a distance as a run does, and returns to home one second into the travel.</summary>
    private void Walk(float miles)
    {
        game.Host.Run(game.Served.Service.World.Players.Use(Player.Id!, call => call.Player.AddRunDistance(DistanceValue.FromMiles(miles))).AsFrameTask());
        Controller.CachedMapDetail = game.Host.Run(Controller.GetCurrentMap());
        VisitAnotherScreen();
    }

    /// <summary>Moves the map's end, not the clock, which would end the session too.</summary>
    private void LetTheMapExpire(int inSeconds = 0)
    {
        var end = game.Host.UtcNow.AddSeconds(inSeconds);
        game.Served.ChangePlayer(player =>
        {
            player.Map.Touch(); // so that the map is saved
            player.Map.Detail!.EndTime = end;
            return FrameTask.CompletedTask;
        });
        Map.EndTime = end;
    }

    private void Tap(string platform, string until)
    {
        game.PlayUntil(() => Panel == "Home" && View.AcceptsTaps, 20);
        game.Press(platform);
        game.PlayOn(until);
    }

    private void WatchAd(string button, string until)
    {
        game.Press(button);
        game.PlayUntil(() => Panel == until, 60);
        game.Play(1);
    }

    public enum Interruption
    {
        Restart,
        OtherScreen,
        LostAnswer,
        Outage,
        NoSignal,
    }
}
