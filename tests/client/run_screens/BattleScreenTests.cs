/*
 * Plays the battle screen of a run by delivering server messages to it and checking states, texts,
 * bars and pictures. BattleStage holds the game and the view; its Tell methods send objectives,
 * skills and status, while rarer messages go straight through RunGame.Receive. Animations and
 * delays move on only with the game's clock, so a test calls Host.Step or PlayUntil where a change
 * takes time and leaves it out where the change must be immediate. Several tests hide the view
 * behind another screen or call ComeBack to check what is rebuilt afterwards.
 */
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Social;
using Trailvex.Client.UI;
using MessageType = OskelShared.Package.Rules.SendSkillEffectAppliedDetailMessage.MessageType;

namespace Trailvex.Client.Tests;

public sealed class BattleScreenTests : IDisposable
{
    private readonly BattleStage battle = new();

    private RunGame Game => battle.Game;
    private ActiveRunBattlePV View => battle.View;
    private ObjectiveDashboard Objective => View.ObjectiveDashboard;
    private PlayerDashboard Player => View.PlayerDashboard;
    private PartyDashboard Party => View.PartyDashboard;

    public void Dispose() => battle.Dispose();

    [Fact]
    public void The_header_shows_the_time_with_hours_and_an_indoor_runners_steps()
    {
        PlayerCustomDataController.Instance.EnableIndoorMode = true;
        Game.Host.Step(0.5f, 4);
        // The digits of the steps and of the seconds are left open, since both depend on the
        // simulated time; the hour is expected even while it is 0.
        Assert.Matches(@"NOW\n\d+ SPM\nTIME\n0:00:\d\d", Game.Host.Texts());
    }

    [Fact]
    public void The_screen_shows_intro_fight_and_collection_objectives()
    {
        battle.Tell<IntroObjectiveDetail>("TheWeirRoadIntro");
        battle.TellStatus(12);
        Game.Host.ExpectPicture("screens/battle-intro");

        battle.Tell<EnemyObjectiveDetail>("Bramblehog");
        Game.Host.Phone.Speed = 12;
        battle.TellStatus(40, facing: "Bramblehog");
        Game.Host.Step(0.5f, 20);
        battle.TellSkill("Tobi", "StoneStep", MessageType.OnSkillStart);
        battle.TellSkill(RunGame.PlayerId, "StoneStep", MessageType.OnCooldownStart);
        battle.TellSkill(RunGame.PlayerId, "GaleKick", MessageType.OnSkillStart);
        Game.Host.Step(0.5f, 6);
        battle.TellStatus(848, team: 300, enemy: 124, facing: "Bramblehog");
        Game.Host.ExpectPicture("screens/battle");

        battle.Tell<EnemyObjectiveDetail>("Bramblehog", ObjectiveState.Completed);
        battle.Tell<CollectionObjectiveDetail>("GatherSeeds");
        // Three seconds give the beaten raider time to leave before the collection is checked.
        Game.Host.Step(0.5f, 6);
        RunGame.Receive(new CollectionItemEarnedDetail { TitleId = "Tobi" });
        // Progress arrives in thousandths of what is shown: 0.031 of 0.05 becomes 31.0M/50M. The
        // one item earned above takes the count from 12 to 11.
        RunGame.Receive(new ObjectiveCheckpointProgressDetail { ProgressMax = 0.05f, ProgressAmount = 0.031f });
        battle.TellStatus(1052, team: 340);
        Assert.Contains("Gather lantern seeds\n11 left", Game.Host.Texts());
        Assert.Contains("31.0M/50M", Game.Host.Texts());
        Game.Host.ExpectPicture("screens/battle-collect");

        Game.Host.Click("Team");
        Game.Host.Step(0.1f, 5);
        Game.Host.ExpectPicture("screens/battle-team");
    }

    [Theory]
    [InlineData(ObjectiveState.Completed, "Bramblehog beaten", "battle-beaten")]
    [InlineData(ObjectiveState.FailedTimeWindow, "Bramblehog got away", "battle-got-away")]
    [InlineData(ObjectiveState.Failed, "Bramblehog wore you out", "battle-worn-out")]
    public void The_end_of_a_fight_is_shown_until_the_next_objective(ObjectiveState end, string words, string picture)
    {
        battle.Tell<EnemyObjectiveDetail>("Bramblehog");
        battle.TellStatus(40, facing: "Bramblehog");
        battle.Tell<EnemyObjectiveDetail>("Bramblehog", end);
        Game.Host.Step(0.5f, 6);
        Assert.Contains(words, Game.Host.Texts());
        Game.Host.ExpectPicture("screens/" + picture);

        // The closing words have no time limit here: they were still up after three seconds, and
        // it is the next objective that replaces them.
        battle.Tell<ExpositionObjectiveDetail>("BramTalks");
        Assert.DoesNotContain(words, Game.Host.Texts());
        Assert.Contains("Bram talks", Game.Host.Texts());
    }

    [Theory]
    [InlineData(ObjectiveState.Completed, "All seeds gathered", "battle-gathered")]
    [InlineData(ObjectiveState.FailedTimeWindow, "Some seeds went out", "battle-seeds-lost")]
    public void The_end_of_a_gathering_is_shown_until_the_next_objective(ObjectiveState end, string words, string picture)
    {
        battle.Tell<CollectionObjectiveDetail>("GatherSeeds");
        battle.TellStatus(40);
        battle.Tell<CollectionObjectiveDetail>("GatherSeeds", end);
        Game.Host.Step(0.5f, 6);
        Assert.Contains(words, Game.Host.Texts());
        Game.Host.ExpectPicture("screens/" + picture);

        battle.Tell<EnemyObjectiveDetail>("Bramblehog");
        Assert.DoesNotContain(words, Game.Host.Texts());
    }

    [Fact]
    public void A_raiders_guard_stays_on_the_screen_while_its_other_skill_comes_and_goes()
    {
        battle.Tell<EnemyObjectiveDetail>("Bramblehog");
        // The rows build on each other and must stay in this order. Bristle raises the guard,
        // BrambleRush starts and ends without touching it, and only the cooldown of Bristle itself
        // takes it down.
        foreach (var (skill, message, isGuarded) in new[]
        {
            ("Bristle", MessageType.OnSkillStart, true),
            ("BrambleRush", MessageType.OnSkillStart, true),
            ("BrambleRush", MessageType.OnCooldownStart, true),
            ("Bristle", MessageType.OnCooldownStart, false),
        })
        {
            battle.TellSkill("", skill, message);
            battle.TellStatus(40, facing: "Bramblehog");
            // Skill and message stand on both sides only so that a failure names the row it
            // happened in.
            Assert.Equal((skill, message, isGuarded), (skill, message, Objective.DefenseIndicator.ActiveSelf));
        }
    }

    [Fact]
    public void The_next_raider_is_not_lost_while_the_beaten_one_leaves()
    {
        battle.Tell<EnemyObjectiveDetail>("Gloamcrow");
        battle.Tell<EnemyObjectiveDetail>("Gloamcrow", ObjectiveState.Completed);
        // Arrives with no step after the defeat, so the beaten raider has had no time to leave.
        // Its exit must not clear the new raider or its health bar when it finishes during the 2.5
        // seconds below.
        battle.Tell<EnemyObjectiveDetail>("Rustmoth");

        Game.Host.Step(0.5f, 5);

        Assert.Same(Objective.InBattle, Objective.CurrentState);
        Assert.Contains("Rustmoth", Game.Host.Texts());
        Assert.DoesNotContain("beaten", Game.Host.Texts());
        Assert.True(Objective.EnemyHealthContainer.ActiveSelf);
    }

    [Fact]
    public void A_delayed_objective_does_not_replace_the_next_raider()
    {
        battle.Tell<SetBaselineObjectiveDetail>("FindYourPace"); // counts from its 20th second
        battle.Tell<SetBaselineObjectiveDetail>("FindYourPace", ObjectiveState.Failed);
        battle.Tell<EnemyObjectiveDetail>("Gloamcrow");

        // Runs past the 20th second, when a start still pending from the failed objective would
        // take effect and push the raider off the screen.
        Game.Host.Step(1, 25);

        Assert.Equal((Objective.InBattle, Player.Run), (Objective.CurrentState, Player.CurrentState));
    }

    [Fact]
    public void A_skill_goes_through_use_and_cooldown_independently_of_the_others()
    {
        battle.Tell<EnemyObjectiveDetail>("Gloamcrow");
        var fast = Player.SkillDisplaySlots[2];

        battle.TellSkill(RunGame.PlayerId, "GaleKick", MessageType.OnSkillStart);
        // Ten steps of 0.5 make 5 seconds. The range leaves room for a fill that lags or leads by
        // a frame.
        Game.Host.Step(0.5f, 10);
        Assert.Same(Player.UseSkill, Player.CurrentState);
        Assert.InRange(fast.Fill.FillAmount, 0.45f, 0.52f); // half of its ten seconds

        battle.TellSkill(RunGame.PlayerId, "GaleKick", MessageType.OnCooldownStart);
        // Neither the end of another skill's cooldown nor a repeat of the current objective may
        // disturb the GaleKick cooldown that has just begun.
        battle.TellSkill(RunGame.PlayerId, "StoneStep", MessageType.OnCooldownEnd);
        battle.Tell<EnemyObjectiveDetail>("Gloamcrow");
        Assert.Equal((Player.SkillCooldown, true), (Player.CurrentState, fast.StatusIcon.SceneObject.ActiveSelf));

        // Only now, with its own cooldown over, does the skill let go of the dashboard: the state
        // returns to Run and Skill becomes null.
        battle.TellSkill(RunGame.PlayerId, "GaleKick", MessageType.OnCooldownEnd);
        Assert.Equal((Player.Run, false, null), (Player.CurrentState, fast.StatusIcon.SceneObject.ActiveSelf, Player.Skill));
    }

    [Fact]
    public void The_team_is_shielded_until_the_last_shield_is_down()
    {
        battle.TellSkill("Tobi", "StoneStep", MessageType.OnSkillStart);
        battle.TellSkill("Halle", "StoneStep", MessageType.OnSkillStart);
        // Two shields are up and one ends. The indicator has to follow the number of running
        // shields, not the latest message, so it stays on until Halle's ends as well.
        battle.TellSkill("Tobi", "StoneStep", MessageType.OnCooldownStart);
        battle.TellStatus(30);
        Assert.True(Party.DefenseIndicator.ActiveSelf);

        battle.TellSkill("Halle", "StoneStep", MessageType.OnCooldownStart);
        battle.TellStatus(31);
        Assert.False(Party.DefenseIndicator.ActiveSelf);
    }

    [Fact]
    public void Damage_lowers_the_health_bar_at_once_and_healing_raises_it_gradually()
    {
        battle.TellStatus(30, team: 400);
        // 240 of 400 is 0.6, and all three bars must be there without a single step in between.
        battle.TellStatus(31, team: 240);
        Assert.Equal((0.6f, 0.6f, 0.6f), Bars());

        RunGame.Receive(new BattleRunStatusDetail { TeamHealth = 320, TeamMaxHealth = 400 });
        // 320 of 400 is 0.8. After 0.7 seconds the healing bar is already there while the health
        // bar is still climbing from 0.6; after 1.3 seconds all three must stand at exactly 0.8,
        // so the animation has to end on its target and not just near it.
        Game.Host.Step(0.1f, 7);
        var (healing, health, _) = Bars();
        Assert.Equal(0.8f, healing, 0.001f);
        Assert.InRange(health, 0.6f, 0.75f);

        Game.Host.Step(0.1f, 6);
        Assert.Equal((0.8f, 0.8f, 0.8f), Bars());

        (float, float, float) Bars() => (Party.HealingBar.FillAmount, Party.HealthBar.FillAmount, Party.DamageBar.FillAmount);
    }

    /// <summary>
    /// Read as minutes a kilometer, the paces 6, 5 and 4 set below are 10, 12 and 15 km/h. So 12 is
    /// the normal pace itself, 13.5 lies halfway to the fast one and 11 halfway to the slow one. A
    /// speed of 30 is far beyond the fast pace and still gets the top mark of its band.
    /// </summary>
    [Theory]
    [InlineData(RunPace.Normal, 12, 1, "Middle")]
    [InlineData(RunPace.Normal, 13.5f, 1, "Top")]
    [InlineData(RunPace.Normal, 11, 1, "Bottom")]
    [InlineData(RunPace.Fast, 30, 2, "Top")]
    [InlineData(RunPace.Slow, 7.5f, 0, "Middle")]
    public void The_needle_points_at_the_nearest_mark_of_its_band(RunPace pace, float speed, int band, string mark)
    {
        (Game.Run.SlowPace.Value, Game.Run.NormalPace.Value, Game.Run.FastPace.Value) = (6, 5, 4);
        Player.ShowNeedle();

        var slot = Player.SkillDisplaySlots[band];
        Assert.Equal(mark switch { "Top" => slot.Top, "Middle" => slot.Middle, _ => slot.Bottom }, Player.GetSpeedometerTarget(new(speed), pace));
        // Without a speed the needle rests at the start point, whichever pace is passed.
        Assert.Equal(Player.StartPoint, Player.GetSpeedometerTarget(default, pace));
    }

    [Fact]
    public void The_start_panel_pops_only_itself_when_the_run_is_paused()
    {
        var again = SceneObject.FindAny<ActiveRunBattlePVC>(includeInactive: true)!;
        // The sequence is not awaited, because it has to be still running when the pause comes;
        // the frames stepped below move it on.
        again.ShowStartPanelDisplaySequenceAsync().Forget();
        Game.Host.Step(frames: 4);
        Game.Host.ExpectPicture("screens/run-start");
        again.PauseRun();

        // Gives the start sequence time to finish underneath. When it closes its panel, the pause
        // popup lies on top and must survive, so popping whatever is topmost would fail here.
        Game.Host.Step(frames: 12);

        Assert.Contains("Paused", Game.Host.Texts());
        Assert.DoesNotContain("Off you go", Game.Host.Texts());
        Game.Host.ExpectPicture("screens/paused");
        Game.Host.Click("Resume");
        Game.Host.Step(frames: 4);
        Assert.False(Game.Run.IsPaused);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_pace_keeps_its_unit_when_the_time_is_over(bool isFighting)
    {
        battle.TellStatus(60);
        if (isFighting)
            battle.Tell<EnemyObjectiveDetail>("Gloamcrow");
        else
            battle.Tell<OutroObjectiveDetail>("TheWeirRoadOutro");

        // The late status comes on top of a raider in one case and of the outro in the other, and
        // the pace has to keep its unit in both.
        battle.TellStatus(1200);

        Assert.Contains("/Km", Game.Host.Texts());
    }

    [Fact]
    public void After_a_lost_connection_the_screen_shows_the_fight_that_is_on()
    {
        battle.Tell<IntroObjectiveDetail>("TheWeirRoadIntro");
        ComeBack();
        // No objective message follows the reconnection, so the raider's name can only come from
        // the status.
        battle.TellStatus(40, facing: "Gloamcrow");
        Assert.Contains("Gloamcrow", Game.Host.Texts());

        ComeBack();
        // This status names no raider, which after a reconnection means that the fight is over,
        // and the objective panel must fall back to its state between objectives.
        battle.TellStatus(90);
        Game.Host.Step(0.5f, 3); // a Raider takes a second to leave
        Assert.Same(Objective.BetweenObjectives, Objective.CurrentState);
    }

    [Fact]
    public void After_a_lost_connection_no_count_is_shown_that_may_be_old()
    {
        Gather();
        RunGame.Receive(new CollectionItemEarnedDetail { TitleId = "Tobi" });
        battle.TellStatus(40);
        Assert.Contains("11 left", Game.Host.Texts());

        ComeBack();
        battle.TellStatus(60);
        // Items may have been earned while the connection was down, so the count is replaced by
        // the general rule. The space in front of the word limits the search to a number followed
        // by it.
        Assert.DoesNotContain(" left", Game.Host.Texts());
        Assert.Contains("One for every 50 meters", Game.Host.Texts());

        battle.Tell<CollectionObjectiveDetail>("GatherSeeds", ObjectiveState.Completed);
        Game.Host.Step(0.5f, 6);
        // A newly started gathering has a known count again, so it is shown from the full 12 and
        // not from the 11 of before.
        Gather();
        Assert.Contains("12 left", Game.Host.Texts());

        void Gather()
        {
            battle.Tell<CollectionObjectiveDetail>("GatherSeeds");
            Game.Host.Step(0.5f, 6);
            battle.TellStatus(30);
        }
    }

    [Fact]
    public void Behind_another_screen_the_fight_goes_on_and_is_shown_again()
    {
        battle.Tell<EnemyObjectiveDetail>("Gloamcrow");
        battle.TellStatus(40, facing: "Gloamcrow");
        var requests = Assets.Get<PanelType>(SocialPanels.FriendRequests);
        // Run plays the game until the push has finished. The steps after it let the battle view
        // be switched off, which the next check requires, or the test would not cover a hidden
        // screen.
        Game.Host.Run(PVCHelper.Instance.PushMain(requests).AsFrameTask());
        Game.Host.Step(0.5f, 4);
        Assert.False(View.SceneObject.ActiveInHierarchy);

        // Both messages reach the view while it is inactive, so it must keep them and show the
        // result when it comes back, without replaying the start panel.
        battle.Tell<EnemyObjectiveDetail>("Gloamcrow", ObjectiveState.Completed);
        battle.Tell<EnemyObjectiveDetail>("Rustmoth");
        Game.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        Game.Host.Step(0.1f, 10);

        Assert.Contains("Rustmoth", Game.Host.Texts());
        Assert.DoesNotContain("Off you go", Game.Host.Texts());
        Assert.Equal((Objective.InBattle, true, false), (Objective.CurrentState, Objective.EnemyHealthContainer.ActiveSelf, Player.HideSpeedometer));
        battle.TellStatus(70, enemy: 100, facing: "Rustmoth");
        // 100 of a starting health of 200 is half a bar, which shows that the returned view still
        // follows new messages.
        Assert.Equal(0.5f, Objective.EnemyHealthBar.FillAmount);
    }

    [Fact]
    public void A_teammates_skill_that_runs_is_shown_again_after_another_screen()
    {
        battle.Tell<EnemyObjectiveDetail>("Gloamcrow");
        battle.TellSkill("Tobi", "StoneStep", MessageType.OnSkillStart);
        battle.TellSkill("Halle", "StoneStep", MessageType.OnSkillStart);
        var (shown, ended) = (Party.teammate1SkillIcon, Party.teammate2SkillIcon);
        Game.Host.Run(PVCHelper.Instance.PushMain(Assets.Get<PanelType>(SocialPanels.FriendRequests)).AsFrameTask());
        Game.Host.Step(0.5f, 4);

        // Halle's skill ends behind the other screen while Tobi's goes on, so on return the two
        // icons must differ.
        battle.TellSkill("Halle", "StoneStep", MessageType.OnCooldownStart);
        Game.Host.Run(PVCHelper.Instance.PopMain().AsFrameTask());
        Game.Host.Step(0.1f, 10);

        // The resting picture is hidden while a skill runs and visible otherwise; the icon as a
        // whole stays visible in both cases.
        Assert.Equal((1, 0), (shown.canvasGroup.Alpha, shown.restingPicture.Alpha));
        Assert.Equal((1, 1), (ended.canvasGroup.Alpha, ended.restingPicture.Alpha));
        Assert.True(Party.Defending);
    }

    /// <summary>
    /// The first state is what the screen knew before the connection was lost, the second what the
    /// status reports afterwards. The second has to win, also where a skill stopped unnoticed.
    /// </summary>
    [Theory]
    [InlineData(SkillContext.State.Active, SkillContext.State.Active)]
    [InlineData(SkillContext.State.Cooldown, SkillContext.State.Cooldown)]
    [InlineData(SkillContext.State.Active, SkillContext.State.Stopped)]
    [InlineData(SkillContext.State.Cooldown, SkillContext.State.Stopped)]
    public void After_a_lost_connection_a_skill_is_shown_for_as_long_as_it_lasts(SkillContext.State before, SkillContext.State after)
    {
        battle.Tell<EnemyObjectiveDetail>("Gloamcrow");
        foreach (var player in new[] { RunGame.PlayerId, "Tobi" })
        {
            battle.TellSkill(player, "StoneStep", MessageType.OnSkillStart);
            if (before == SkillContext.State.Cooldown)
                battle.TellSkill(player, "StoneStep", MessageType.OnCooldownStart);
        }
        var isActive = after == SkillContext.State.Active;

        ComeBack();
        RunGame.Receive(new BattleRunStatusDetail { Players = [Describe(RunGame.PlayerId), Describe("Tobi")], TimeElapsed = TimeSpan.FromSeconds(40) });
        Game.Host.Step(0.1f, 10);

        // The shield counts only while the skill is active, but the player's dashboard stays busy
        // through the cooldown too. Active gives true and true, Cooldown false and true, Stopped
        // false and false.
        Assert.Equal((isActive, after != SkillContext.State.Stopped), (Party.Defending, Player.IsBusyWithSkill));
        Assert.Equal(after == SkillContext.State.Cooldown, Player.SkillDisplaySlots[1].CoolingDown);
        // A teammate's icon makes no difference between cooldown and stopped: the resting picture
        // is back in both.
        Assert.Equal(isActive ? 0 : 1, Party.teammate1SkillIcon.restingPicture.Alpha);

        BattleTeamDetailPlayer Describe(string id) => new()
        {
            TitleId = id,
            Equipment = [new() { Skills = [new() { SkillId = Assets.Get<Skill>("skills/StoneStep").Id, CurrentState = after }] }],
        };
    }

    [Fact]
    public void After_a_lost_connection_a_newer_message_wins_over_the_status_before_it()
    {
        battle.Tell<EnemyObjectiveDetail>("Gloamcrow");
        ComeBack();
        RunGame.Receive(new BattleRunStatusDetail { EnemyObjectiveId = Assets.Get<BaseObjective>("objectives/Bramblehog").Id, EnemyStartingHealth = 200 });
        // The status naming Bramblehog came first, so whatever it set going must give way to this
        // message. Two seconds of steps would reveal a late switch back.
        battle.Tell<EnemyObjectiveDetail>("Rustmoth");

        Game.Host.Step(0.1f, 20);

        Assert.Contains("Rustmoth", Game.Host.Texts());
    }

    [Fact]
    public void After_a_lost_connection_no_skill_is_shown_whose_end_was_missed()
    {
        battle.Tell<EnemyObjectiveDetail>("Gloamcrow");
        var slot = Player.SkillDisplaySlots[1];
        // Remembers how the slot looks at rest, before any skill changes it, for comparison at the
        // end. The background is optional, and a slot without one compares null with null.
        var (name, ground) = (slot.SkillNameText.Color, slot.ActiveBackground?.SceneObject.ActiveSelf);
        battle.TellSkill(RunGame.PlayerId, "StoneStep", MessageType.OnSkillStart);
        battle.TellSkill("Tobi", "StoneStep", MessageType.OnSkillStart);
        Assert.True(Party.Defending);

        ComeBack();
        // The status reports no running skill, so both skills started above must be cleared
        // although no cooldown message came for either.
        battle.TellStatus(40);

        Assert.Equal((false, false, false), (Party.Defending, Player.IsBusyWithSkill, slot.Fill.SceneObject.ActiveSelf));
        Assert.Equal((name, ground), (slot.SkillNameText.Color, slot.ActiveBackground?.SceneObject.ActiveSelf));
    }

    [Fact]
    public void A_teammates_skill_stays_shown_when_the_cooldown_of_an_earlier_one_ends()
    {
        battle.Tell<EnemyObjectiveDetail>("Gloamcrow");
        battle.TellSkill("Tobi", "FernBreath", MessageType.OnSkillStart);
        battle.TellSkill("Tobi", "FernBreath", MessageType.OnCooldownStart);
        battle.TellSkill("Tobi", "StoneStep", MessageType.OnSkillStart);
        // FernBreath finishes cooling down while StoneStep is running. The icon must check which
        // skill has ended, or this message would bring back the resting picture too early.
        battle.TellSkill("Tobi", "FernBreath", MessageType.OnCooldownEnd);
        Game.Host.Step(0.1f, 10);
        Assert.Equal(0, Party.teammate1SkillIcon.restingPicture.Alpha);

        battle.TellSkill("Tobi", "StoneStep", MessageType.OnCooldownStart);
        Game.Host.Step(0.1f, 10);
        Assert.Equal(1, Party.teammate1SkillIcon.restingPicture.Alpha);
    }

    [Fact]
    public void The_info_button_explains_what_the_player_sees()
    {
        Assert.Contains("Three paces, three skills", Explanation());
        Game.Host.Click("Team");
        Assert.Contains("One heart for three", Explanation());
        battle.Tell<CollectionObjectiveDetail>("GatherSeeds");
        Assert.Contains("One every 50 meters", Explanation());

        string Explanation()
        {
            View.OnInfoButton();
            Game.PlayUntil(() => Game.Host.Texts().Contains("Got it"));
            // The texts are read while the popup is open, because they are gone once it is closed.
            // Waiting for it to disappear afterwards keeps the next call from taking the old popup
            // for its own.
            var texts = Game.Host.Texts();
            Game.Host.Step(frames: 2);
            Game.Host.Click("Got it");
            Game.PlayUntil(() => !Game.Host.Texts().Contains("Got it"));
            return texts;
        }
    }

    [Fact]
    public void A_practice_run_that_ends_during_the_question_to_skip_it_keeps_its_last_screen()
    {
        Game.Host.Click("Skip");
        Game.PlayUntil(() => Game.Host.Texts().Contains("Keep running"));

        // The run ends while the question is still open. The question must go, but the closing
        // must not take the final screen with its Continue button along.
        Game.Run.EndRun(RunEndReason.GameEnd);
        Game.Host.Step(frames: 12);

        Assert.Contains("Continue", Game.Host.Texts());
        Assert.DoesNotContain("Keep running", Game.Host.Texts());
    }

    [Fact]
    public void Skipping_a_practice_run_needs_confirmation()
    {
        Game.Host.Click("Skip");
        Game.PlayUntil(() => Game.Host.Texts().Contains("Keep running"));
        Game.Host.Step(frames: 2);
        Game.Host.ExpectPicture("screens/skip-practice");
        Game.Host.Click("Keep running");
        Game.Host.Step(frames: 4);
        // Declining leaves both the run and the battle view as they were, so the same button can
        // be clicked again for the second half.
        Assert.Equal((true, true), (Game.Run.IsRunning, View.Exists()));

        Game.Host.Click("Skip");
        Game.PlayUntil(() => Game.Host.Texts().Contains("Skip it"));
        Game.Host.Step(frames: 2);
        Game.Host.Click("Skip it");
        Game.PlayUntil(() => Game.Host.Texts().Contains("Home it is"));
        // The recorded reason proves that the run was ended by quitting, not just that the home
        // text came up.
        Assert.Equal(RunEndReason.Quit_Running, Game.Run.LastRunDetails!.RunEndReason);
    }

    /// <summary>Delivers the message with which the server greets a client that has reconnected.</summary>
    private static void ComeBack() =>
        RunGame.Receive(new PlayerListDetail { Players = [.. ActiveRunController.Instance.Team.OfType<PlayerDetail>()] });
}
