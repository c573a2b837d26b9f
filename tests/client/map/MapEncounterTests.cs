/*
 * Plays the encounters at the obstacles and the treasure chest of one map, from the tap through
 * the modal to the actions that reach the backend. A test usually places the player by miles,
 * opens home through MapStage, taps a platform, clicks buttons by their text, and compares the
 * sight, the sent actions and the texts on screen. The stage's backend accepts actions without
 * changing its map, so cleared nodes and claimed rewards come from flags that the tests set. Flags
 * set before opening reach the client at once, later ones only with the next answer.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Map;
using Trailvex.Client.UI;
using Barricade = Trailvex.Client.Map.MapNodeItem_Platform_Obstacle_Barricade;

namespace Trailvex.Client.Tests;

/// <summary>Up to the Mill: start, 1.25 miles, barricade (3 pulses), 0.75 miles, treasure, 1.25 miles, stronghold (5 pulses).</summary>
public sealed class MapEncounterTests : IDisposable
{
    /// <summary>
    /// Miles from the start, added up over the paths: 1.25, then 1.25 + 0.75 = 2, then 2 + 1.25 =
    /// 3.25.
    /// </summary>
    private const float AtBarricade = 1.25f;
    private const float AtTreasure = 2;
    private const float AtStronghold = 3.25f;

    private readonly MapStage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(0.25f, 2, "Distance to target: 1.00mi", "to attack the barricade.", 2, false)]
    [InlineData(0.25f, 0, "Distance to target: 1.00mi", "Not enough pulses!", 0, false)]
    [InlineData(AtBarricade, 0, "Target reached!", "Not enough pulses!", 0, true)]
    [InlineData(AtBarricade, 5, "Target reached!", null, 3, false)]
    public void The_attack_modal_says_what_is_missing(float miles, int pulses, string distance, string? error, int cost, bool offersAd)
    {
        // The ad is available in all four rows, yet the button may show only where the barricade
        // is reached and pulses are missing. The cost is the smaller of the pulses owned and the 3
        // needed: 5 owned cost 3, 2 owned cost 2.
        MapStage.OfferAds("MissingPulse");
        Open(miles, pulses);

        stage.Tap<Barricade>();

        var modal = SceneObject.FindAny<AttackBarricadeModalPV>()!;
        Assert.Equal((distance, $"Attack <sprite=0>{cost}"), (modal.distanceLabel.Text, modal.buttonCostLabel.Text));
        Assert.Equal((error == null, error != null), (modal.attackButton.Interactable, modal.errorLabel.SceneObject.ActiveSelf));
        Assert.Contains(error ?? "", modal.errorLabel.Text);
        Assert.Equal(offersAd, modal.adButton.SceneObject.ActiveSelf);
    }

    [Fact]
    public void What_is_off_the_path_has_no_distance()
    {
        var map = MapDetails.New("UpToTheMill");
        // With no path chosen at the start, neither the stronghold nor the chest lies on the
        // player's way, so a distance would have no meaning. The modal leaves it blank and the
        // chest says why it stays closed, instead of "not there yet".
        map.RootNode!.ChosenPath = null;
        stage.Open(map, pulses: 1);

        stage.Tap<MapNodeItem_Platform_Obstacle_Stronghold>();
        Assert.Equal("", SceneObject.FindAny<AttackStrongholdModalPV>()!.distanceLabel.Text);
        Assert.DoesNotContain("Mill Gate", stage.Host.Texts());
        stage.Click("Cancel");

        stage.Tap<MapNodeItem_Platform_Treasure>();
        Assert.Contains("Not on the path to this treasure chest.", stage.Host.Texts());
        Assert.DoesNotContain("not there yet", stage.Host.Texts());
        stage.Click("Close");
        Assert.Equal("Home", stage.Sight);
        Assert.Empty(stage.Sent);
    }

    [Fact]
    public void Double_taps_act_once_and_a_refused_attack_leaves_the_map_as_it_was()
    {
        stage.OnAction = _ => "There is none left.";
        Open(AtBarricade, pulses: 2);
        stage.Play(1);
        var barricade = stage.Item<Barricade>();
        var hold = new TaskCompletionSource();

        barricade.OnTap();
        barricade.OnTap();
        stage.Play(1);
        // Home and one modal; a second tap that got through would make it 3.
        Assert.Equal(2, PVCHelper.Instance.MainStack.Cached!.Count);
        // Held only from here, so that the checks below see the state between the click and its
        // answer.
        stage.Backend.Hold = hold.Task;
        stage.Click("Attack");
        // While the request is held the button cannot be pressed again, which the host reports by
        // throwing.
        Assert.Throws<TestHostException>(() => stage.Host.Click("Attack"));
        // The price drops from 3 to 1 before the backend has answered, because both pulses are
        // taken off in advance. The refusal has to bring it back to 3.
        Assert.Equal(("<sprite=0>1", true), (barricade.pulsePriceText.Text, DataStoreValues.BlockMapInputs));
        Assert.NotNull(SceneObject.FindAny<BusyRing>());

        hold.SetResult();
        stage.Play(5);
        // One action for each pulse spent, so a single attack with 2 pulses sends two; a second
        // attack would show here as more.
        Assert.Equal([EMapActionType.UseItem, EMapActionType.UseItem], stage.Sent);
        Assert.Equal(("Home", "<sprite=0>3", true), (stage.Sight, barricade.pulsePriceText.Text, stage.View.AcceptsTaps));
    }

    [Fact]
    public void A_level_that_a_slow_service_confirms_waits_until_the_encounter_is_over()
    {
        Open(AtBarricade, pulses: 3);
        var profile = stage.Home.World.Profile;
        (profile.PlayerLevel, profile.PlayerExp) = (1, 360);
        var answer = new TaskCompletionSource();
        stage.Backend.Hold = answer.Task;
        stage.Home.Home.TryCheckForLevelupAndDisplay().Forget();
        stage.Play(1);
        // Lets later requests through while the level check still waits for its own task, so that
        // the encounter can open before the level is confirmed.
        stage.Backend.Hold = null;
        stage.Tap<Barricade>();

        // The level is confirmed under an open modal. It must neither cover the modal nor get
        // lost, and appears once the encounter is cancelled.
        answer.SetResult();
        stage.Play(2);
        Assert.Equal("Home AttackBarricade", stage.Sight);

        stage.Click("Cancel");
        stage.Play(2);
        Assert.Equal("Home ClaimLevelRewards", stage.Sight);
    }

    [Fact]
    public void An_encounter_waits_while_the_player_chooses_a_pace()
    {
        Open(AtBarricade, pulses: 3);
        stage.Home.Home.OpenChooseBaselineCalibrationModal().Forget();
        stage.Play(1);

        stage.Item<Barricade>().OnClick().Forget(); // as the pin does when it arrives
        stage.Play(1);
        Assert.Equal("Home ChooseCalibrationMethod", stage.Sight);

        // Closing the choice of pace is enough: the waiting encounter opens without another tap.
        stage.Host.Key(KeyCode.Escape);
        stage.Play(2);
        Assert.Equal("Home AttackBarricade", stage.Sight);
    }

    [Theory]
    [InlineData(null, 0, "Watch for +50<sprite=0>")]
    [InlineData(null, 1, "Redeem for +50<sprite=0>")]
    [InlineData(0, 0, null)]
    public void The_bonus_costs_an_ad_or_the_key(int? viewsLeft, int keys, string? offer)
    {
        // No number of views (null) still offers the ad, a key turns the offer into a redemption,
        // and zero views without a key hide the button, which the assertion below reads as null.
        MapStage.OfferAds("BarricadeBonus", viewsLeft);
        stage.Give("SalvageKey", keys);
        OpenAtDestroyedBarricade();

        var panel = SceneObject.FindAny<ObstacleRewardsPanelPV>()!;
        Assert.Equal(offer, panel.adButton.SceneObject.ActiveSelf ? panel.adButtonLabel.Text : null);
    }

    [Theory]
    [InlineData(true, true, "200")]
    [InlineData(true, false, "100")]
    [InlineData(false, false, null)]
    public void Only_confirmed_rewards_are_shown(bool claimAccepted, bool bonusAccepted, string? coins)
    {
        MapStage.OfferAds("BarricadeBonus");
        stage.Give("SalvageKey", 1);
        // This is the backend's own node, so the flags set on it after opening arrive only with
        // the answer to the claims. The backend accepts both actions in every row; what is shown
        // has to follow the flags: 100 coins for the claim, 200 with the bonus, and straight on to
        // the story without either.
        var barricade = OpenAtDestroyedBarricade();
        (barricade.RewardsClaimed, barricade.AdBonusRewardsClaimed) = (claimAccepted, bonusAccepted);

        stage.Click("Bonus");

        // Claim and bonus must travel in one batch, the claim first.
        Assert.Equal([EMapActionType.ClaimClearNode, EMapActionType.ClaimAdReward], Assert.Single(stage.Batches).Select(action => action.Type));
        Assert.Equal(coins == null ? "PlatformStory" : "CurrencyReward", DataStoreValues.CurrentPanel);
        Assert.Contains(coins ?? "Ada, they took my hay.", stage.Host.Texts());
    }

    [Fact]
    public void A_rewards_panel_that_is_taken_away_claims_nothing_and_still_tells_the_story()
    {
        OpenAtDestroyedBarricade();

        // Pops the panel from the stack without pressing any of its buttons. Nothing is claimed
        // then, so the barricade has to keep its mark for a later tap.
        stage.Host.Run(PVCHelper.Instance.MainStack.Cached!.PopAsync().AsFrameTask());
        stage.Play(1);
        stage.Click("Continue");

        Assert.Equal("Home", stage.Sight);
        Assert.Empty(stage.Sent);
        Assert.True(stage.Item<Barricade>().claimableMark.ActiveSelf);
    }

    [Fact]
    public void A_stronghold_that_is_finished_leads_to_the_next_map()
    {
        var map = MapDetails.New("UpToTheMill").At(AtStronghold);
        var stronghold = map.First<MapStrongholdObstaclePlatformNodeDetail>();
        (stronghold.Health, stronghold.Cleared, stronghold.RewardsClaimed) = (0, true, true);
        // The stronghold is cleared and its rewards are claimed, so the tap has nothing left to
        // show and travels at once; the answer must be ready before it.
        stage.Backend.Answer(nameof(MapFunctions.TravelToMap), new GetCurrentSingleplayerMapResponse { MapDetail = MapDetails.New("ThroughThePines") });
        stage.Open(map);

        stage.Tap<MapNodeItem_Platform_Obstacle_Stronghold>();

        Assert.Equal("ThroughThePines", stage.Tab.data!.Name);
        Assert.Empty(stage.Errors);
    }

    [Theory]
    [InlineData(true, 3)]
    [InlineData(false, 0)]
    public void The_summary_counts_the_map_and_lists_rewards_only_for_a_stronghold(bool wasDestroyed, int rows)
    {
        var share = new FakeShare();
        Device.Share = share;
        Open(AtStronghold, pulses: 0);

        // Both rows use the same map, so distance and barricade count do not depend on
        // wasDestroyed; only the reward list does.
        var summary = MapModal.Push<MapSummaryPVC, MapSummaryPV, MapSummaryPVC.EMapSummaryModalResult>(
            new(wasDestroyed ? MapPanels.ClearedMapSummary : MapPanels.ExpiredMapSummary), pvc => pvc.Setup(stage.Map, wasDestroyed));
        stage.Play(2);
        Assert.Contains("Distance Travelled: 3.25 mi\nBarricades Destroyed: 1", stage.Host.Texts());
        Assert.Equal(rows, SceneObject.FindAny<MapSummaryPV>()!.runRewardListHandler.AllEntries.Count);

        stage.Host.Click("Share");
        // The share arrives some frames after the click, so the host steps until the fake has
        // received it. Sharing must not close the summary.
        stage.Host.StepUntil(() => share.Shared.Count > 0);
        Assert.StartsWith("I completed a map with 1 barricades destroyed in Trailvex! #", Assert.Single(share.Shared).Text);
        Assert.False(summary.IsCompleted);
    }

    [Fact]
    public void A_chest_hides_empty_slots_and_shows_no_reward_for_a_refused_choice()
    {
        var map = MapDetails.New("UpToTheMill").At(AtTreasure);
        // Leaves one slot of the chest without an option; it must be hidden, so two items are
        // found.
        map.First<MapTreasurePlatformNodeDetail>().RewardOptions.Remove("fragments");
        stage.OnAction = _ => "Not now.";
        stage.Open(map);
        stage.Tap<MapNodeItem_Platform_Treasure>();
        Assert.Equal(2, SceneObject.FindAll<TreasureChoiceItem>().Count);

        stage.Click("Gale Spark");
        stage.Play(3);

        Assert.Equal("sparks", Assert.IsType<SelectTreasureMapAction>(Assert.Single(Assert.Single(stage.Batches))).RewardOptionId);
        Assert.Equal("Home", stage.Sight);
    }

    [Fact]
    public void A_chest_that_is_left_for_later_stays_open_when_the_next_map_detail_comes()
    {
        // Seen 0.1 miles short of the chest, so the pin still travels and its arrival opens the
        // chest without a tap.
        stage.Open(MapDetails.New("UpToTheMill").At(AtTreasure, seenMiles: AtTreasure - 0.1f));
        stage.Play(2);
        stage.Click("Later");

        // Long enough for the queue to send the last seen state. Its answer brings a new map
        // detail, which must not make the chest look unreached again.
        stage.Play(6);

        var chest = stage.Item<MapNodeItem_Platform_Treasure>();
        Assert.Equal([EMapActionType.UpdateLastSeenState], stage.Sent);
        Assert.Equal((0, 1), (chest.unclearedGroup.Alpha, chest.claimableGroup.Alpha));
    }

    [Fact]
    public void An_answer_without_a_map_is_logged_and_the_game_goes_on()
    {
        Open(AtBarricade, pulses: 1);
        // Replaces the stage's handler with an answer that has neither results nor a map. The
        // attack must still end, log one error and free the input.
        stage.Backend.Answer(nameof(MapFunctions.ApplyActionsToCurrentMap), new ApplyActionsToCurrentMapResponse());
        stage.Tap<Barricade>();

        stage.Click("Attack");
        stage.Play(2);

        Assert.Equal(("Home", true), (stage.Sight, stage.View.AcceptsTaps));
        Assert.Contains("has no map", Assert.Single(stage.Errors));
    }

    [Theory]
    [InlineData(EPlatformStoryMode.Transcript, "OVERHEARD", false)]
    [InlineData(EPlatformStoryMode.Report, "FIELD REPORT", false)]
    [InlineData(EPlatformStoryMode.PrivateMessage, "A MESSAGE FOR YOU", true)]
    [InlineData(EPlatformStoryMode.Test, "DRAFT", true)]
    [InlineData((EPlatformStoryMode)4, null, false)]
    public void A_story_has_the_layout_of_its_mode_and_no_markup(EPlatformStoryMode mode, string? caption, bool hasTitle)
    {
        var modal = stage.Host.Show<PlatformStoryModalPV>();

        // The text holds a size tag that must appear as written and not be applied, and the title
        // looks like a tag as well.
        stage.Host.Run(modal.Setup(new() { PlatformStoryMode = mode }, "<Missing Title>", "Hello, <size=900>Ada"));
        stage.Host.Run(modal.ShowAsync(default).AsFrameTask());

        var texts = stage.Host.Texts().Split('\n');
        // The caption comes first among the texts. The value 4 has no layout, so only the Continue
        // button is left to take that place.
        Assert.Equal(caption ?? "Continue", texts[0]);
        Assert.Equal((hasTitle, caption != null), (texts.Contains("<Missing Title>"), texts.Contains("Hello, <size=900>Ada")));
    }

    [Fact]
    public void The_pulse_meter_of_home_explains_pulses()
    {
        Open(0, pulses: 0);
        stage.Play(1);

        stage.Click("Pulses");
        Assert.Equal("Home PulseInfo", stage.Sight);
        stage.Click("Later");

        Assert.Equal("Home", stage.Sight);
        Assert.Empty(stage.Errors);
    }

    private void Open(float miles, int pulses) => stage.Open(MapDetails.New("UpToTheMill").At(miles), pulses);

    /// <summary>Opens the map at a destroyed barricade and taps it, which shows the rewards panel. Returns the backend's barricade.</summary>
    private MapBarricadeObstaclePlatformNodeDetail OpenAtDestroyedBarricade()
    {
        var map = MapDetails.New("UpToTheMill").At(AtBarricade);
        // Changed before opening, so the client's copy starts with the barricade destroyed and its
        // rewards still unclaimed.
        var barricade = map.First<MapBarricadeObstaclePlatformNodeDetail>();
        (barricade.Health, barricade.Cleared) = (0, true);
        stage.Open(map);
        stage.Tap<Barricade>();
        return barricade;
    }
}
