/*
 * Tests the map view on the home screen: how it is built from the node map, how the pin travels,
 * and what happens when home is hidden, the map expires or is replaced, or a tutorial is due. A
 * journey starts when the miles last seen lie behind the current ones. MapStage.Open returns when
 * it has only just begun, so the tests play a chosen number of seconds to look at it midway or
 * after its end. The view reports progress through the action queue, and the stage's Sent list
 * shows what has arrived.
 */
using System.Numerics;
using Trailvex.Client.Map;
using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

/// <summary>Out of Lockside: start, 0.5 miles, barricade, 0.75 miles, treasure, 0.75 miles, stronghold.</summary>
public sealed class MapViewTests : IDisposable
{
    private readonly MapStage stage = new();

    private PlatformConnector FirstPath => stage.Item<PlatformConnector>();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData("OutOfLockside")]
    [InlineData("UpToTheMill")]
    [InlineData("ThroughThePines")]
    public void Every_element_has_an_item_and_every_obstacle_a_story_and_a_bonus(string name)
    {
        stage.Open(MapDetails.New(name));

        Assert.Equal(stage.Map.NodeMap.Keys.Order(), stage.View.elementsDict.Keys.Order());
        Assert.All(stage.View.elementsDict.Values, item => Assert.Equal(item.Id, item.detail?.ElementId));
        Assert.All(stage.View.elementsDict.Values.OfType<MapNodeItem_Platform_Obstacle>(), obstacle => Assert.True(obstacle.hasStoryData));
        Assert.Contains(stage.Item<MapNodeItem_Platform_Obstacle_Barricade>().data!.BonusRewardsForWatchingAd, reward => reward is PlayerExpReward);
        Assert.True(stage.Item<MapNodeItem_Platform_Treasure>().distanceAway > DistanceValue.Zero);
        Assert.True(stage.Item<MapNodeItem_Platform_Spawn>() is { isRootPlatform: true, isCurrentElement: true });
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void A_map_without_a_previous_element_opens_at_its_start()
    {
        var map = MapDetails.New();
        map.Player!.PreviousMapElementId = null;
        stage.Open(map);

        Assert.True(stage.View.AcceptsTaps);
        Assert.Equal(stage.Item<MapNodeItem_Platform_Spawn>().Transform.Position, stage.View.mapPin.Transform.Position);
        Assert.Empty(stage.Errors);
    }

    [Theory]
    [InlineData(0.99f, "0.9mi")]
    [InlineData(0.7f, "0.7mi")]
    [InlineData(0, "0.0mi")]
    public void The_distance_is_cut_to_a_tenth(float miles, string text)
    {
        // Cut and not rounded: 0.99 must not become 1.0. As a float 0.7 lies slightly below 0.7,
        // and it must still not drop to 0.6.
        stage.Open(MapDetails.New().At(miles));

        Assert.Equal($"<sprite=0>{text}", stage.Tab.mapDistanceTraveledLabel.Text);
    }

    [Fact]
    public void The_pin_travels_from_the_last_seen_share_to_the_current_one_and_only_once()
    {
        // The first path is 0.5 miles long, so the pin goes from 0.125 / 0.5 = 0.25 to 0.375 / 0.5
        // = 0.75 and is near 0.5 midway.
        stage.Open(MapDetails.New().At(0.375f, seenMiles: 0.125f));
        stage.Play(0.4f);
        Assert.InRange(FirstPath.fillRenderer.Fill, 0.4f, 0.6f);
        Assert.False(stage.View.AcceptsTaps);

        stage.Play(0.7f);
        Assert.Equal(0.75f, FirstPath.fillRenderer.Fill, 1e-4f);
        Assert.True(FirstPath.milestones[0].visited && stage.View.AcceptsTaps);
        Assert.True(FirstPath.endPlatform!.isNextElement);

        // Nothing new is left to show, so the call ends at once and no second update is sent.
        Assert.True(stage.Tab.DisplayChanges().IsCompleted);
        stage.Play(5);
        Assert.Equal([EMapActionType.UpdateLastSeenState], stage.Sent);
    }

    [Fact]
    public void A_long_frame_skips_no_milestone_and_the_arrival_opens_the_encounter()
    {
        stage.Open(MapDetails.New().At(0.5f, seenMiles: 0));

        // A single frame longer than the whole journey. The milestone on the way must be marked
        // all the same, and the pin must stop at the platform.
        stage.Host.Step(3);
        stage.Play(2);

        Assert.True(FirstPath.milestones[0].visited);
        Assert.Equal("Home AttackBarricade", stage.Sight);
        Assert.Equal(0, Vector2.Distance(FirstPath.endPlatform!.Transform.Position, stage.View.mapPin.Transform.Position), 0.1f);
    }

    [Theory]
    [InlineData(1f, false)]
    [InlineData(2.3f, true)]
    [InlineData(2.6f, true)]
    public void Hiding_home_on_the_way_releases_the_input_and_opens_no_encounter(float seconds, bool wasSeen)
    {
        stage.Open(MapDetails.New().At(0.5f, seenMiles: 0));
        // After 1 s the pin is still on its way and nothing may be reported as seen. By 2.3 s the
        // progress has been reported, but the encounter has not opened and must not open behind a
        // hidden home.
        stage.Play(seconds);

        stage.Tab.ViewWillDisappear();
        stage.Play(6);

        Assert.Equal(("Home", false, wasSeen), (stage.Sight, stage.View.BlockInputs, stage.Sent.Any()));
        Assert.Empty(stage.Errors);
    }

    [Fact]
    public void A_milestone_that_is_refused_shows_no_reward_and_is_collected_at_the_next_appearance()
    {
        var map = MapDetails.New().At(1.1f, seenMiles: 0.9f);
        var milestone = ((PlatformConnectionDetail)map.Player!.CurrentMapElement!).Milestones.Values.OfType<MapCollectableMilestoneNodeDetail>().Single();
        milestone.CanCollectReward = true;
        stage.OnAction = _ => "Not now.";
        stage.Open(map);
        stage.Play(8);
        Assert.Equal([EMapActionType.CollectMilestone], stage.Sent);
        Assert.True(stage.View.AcceptsTaps);

        // Changes the backend's own milestone before the answer is built, so the map that comes
        // back shows the reward as collected.
        stage.OnAction = _ =>
        {
            (milestone.CanCollectReward, milestone.CollectedReward) = (false, true);
            return null;
        };
        stage.Tab.DisplayChanges().Forget();
        stage.Play(2);
        Assert.Equal("Home CurrencyReward", stage.Sight);
        // The player's real share is (1.1 - 0.5) / 0.75 = 0.8 of this path. A fill near 0.7 shows
        // that the pin waits at the milestone while the reward is open.
        Assert.InRange(((PlatformConnector)stage.View.currentElement).fillRenderer.Fill, 0.66f, 0.72f);
    }

    [Fact]
    public void A_map_at_rest_draws_nothing()
    {
        stage.Open(MapDetails.New().At(0.5f));
        var before = stage.Host.FramesDrawn;
        // Gives the effects of opening time to end. That frames were drawn here proves that the
        // counter works, so the 20 s without a change mean something.
        stage.Play(2);
        var settled = stage.Host.FramesDrawn;

        stage.Play(20);

        Assert.True(settled > before);
        Assert.Equal(settled, stage.Host.FramesDrawn);
    }

    [Fact]
    public void The_way_back_to_the_pin_is_offered_while_it_is_out_of_sight()
    {
        stage.Open(MapDetails.New());
        stage.Play(1);
        var button = stage.Tab.returnToPinButton.Transform;
        // The button is hidden by a scale of zero, so it has to be zero again after the return.
        Assert.Equal(0, button.LocalScale.X);

        stage.Host.Drag("Map", new(0, -400));
        stage.Play(4);
        stage.Click("ReturnToPin");

        Assert.True(stage.Tab.mapRoot.Transform.Contains(stage.View.mapPin.Transform));
        Assert.Equal(0, button.LocalScale.X);
    }

    [Fact]
    public void An_expiry_modal_that_was_taken_away_comes_back()
    {
        var map = MapDetails.New();
        map.EndTime = Time.UtcNow;
        stage.Open(map);
        stage.Play(3);
        Assert.Equal("Home ExpiredMapSummary", stage.Sight);

        // Takes the modal away without a result. The map is still expired, so the next check has
        // to show it again.
        stage.Host.Run(PVCHelper.Instance.MainStack.Cached!.PopAsync().AsFrameTask());
        Assert.Equal("Home", stage.Sight);
        stage.Play(3);
        Assert.Equal("Home ExpiredMapSummary", stage.Sight);
    }

    [Theory]
    [InlineData("OutOfLockside", false)]
    [InlineData("UpToTheMill", true)]
    public void A_reset_uncovers_the_map_and_announces_only_a_new_one(string next, bool isAnnounced)
    {
        stage.Open(MapDetails.New());
        // The first row travels to a map of the same name as the open one, which must be loaded
        // without the NEW MAP banner.
        stage.Backend.Answer(nameof(MapFunctions.TravelToMap), new GetCurrentSingleplayerMapResponse { MapDetail = MapDetails.New(next) });

        stage.Tab.ResetMap().Forget();
        stage.Play(1);

        Assert.Equal((next, 0, isAnnounced), (stage.Tab.data!.Name, stage.Tab.fadeGroup.Alpha, stage.Host.Texts().Contains("NEW MAP")));
        stage.Play(2);
        Assert.DoesNotContain("NEW MAP", stage.Host.Texts());
        // Inactive objects are included, so an old view that was only hidden and not destroyed
        // would be counted too.
        Assert.Single(SceneObject.FindAll<PathroverMapView>(includeInactive: true));
    }

    [Fact]
    public void Without_a_map_home_still_becomes_ready()
    {
        // Home is opened directly here, because the stage's own Open would put a map into the
        // cache.
        MapStage.Controller.CachedMapDetail = null;

        stage.Home.Open();
        stage.Click("Not now");

        Assert.True(stage.Home.Home.ReadyForAction);
        Assert.Contains("Exception was caught during map initialization", Assert.Single(stage.Errors));
    }

    [Fact]
    public void The_second_tutorial_needs_a_later_call_and_a_pulse()
    {
        stage.Open(MapDetails.New());
        PlayerCustomDataController.Instance.MapBasicTutorialSeen = PlayerCustomDataController.Instance.MapPulsesTutorialSeen = false;

        Assert.Equal("Home MapBasicTutorial", NextTutorial());
        // The basic tutorial is done, but without a pulse the second is not due. It takes both a
        // pulse and a new call, and each of the two is shown once.
        Assert.Equal("Home", NextTutorial());
        stage.Give("Pulse", 1);
        Assert.Equal("Home MapPulsesTutorial", NextTutorial());
        Assert.Equal("Home", NextTutorial());

        string NextTutorial()
        {
            // The task ends only when the pages are closed, so it is started here and the loop
            // closes up to two pages with Escape. The map stays hidden until then.
            var shown = stage.Tab.ShowMapTutorialsIfNeeded();
            stage.Play(1);
            var sight = stage.Sight;
            for (var page = 0; page < 2 && !shown.IsCompleted; page++)
            {
                Assert.False(stage.Tab.mapRoot.SceneObject.ActiveSelf);
                stage.Host.Key(KeyCode.Escape);
                stage.Play(1);
            }
            Assert.True(shown.IsCompleted && stage.Tab.mapRoot.SceneObject.ActiveSelf);
            return sight;
        }
    }

    [Fact]
    public void A_story_must_be_written_for_its_kind_of_platform()
    {
        stage.Open(MapDetails.New());
        var story = Assets.Get<PlatformStoryData>("stories/TheLockKeeper");

        // The story belongs to a stronghold; a barricade gets the message of a wrong kind, a chest
        // that of an unsupported one. The helper returns an empty text when the story fits.
        Assert.Equal("", ProblemAt<MapNodeItem_Platform_Obstacle_Stronghold>());
        Assert.StartsWith("This platform is a Barricade platform.", ProblemAt<MapNodeItem_Platform_Obstacle_Barricade>());
        Assert.StartsWith("Story data is currently only supported", ProblemAt<MapNodeItem_Platform_Treasure>());

        string ProblemAt<T>() where T : MapNodeItem_Platform => stage.Item<T>().VerifyStoryDataCompatibleWithThisNode(story, out var text, out _) ? "" : text;
    }
}
