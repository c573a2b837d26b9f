/*
 * Follows objectives from their start to the moment they leave the team, and checks the log that
 * is kept of them. Most tests use one enemy objective with a window of three seconds, whose
 * outcome is steered by two switches while frames are run one at a time. Its triggers write to a
 * shared list, so that list shows both what fired and in which order. Baseline and story
 * objectives are tested apart because they add nothing to the log.
 */
namespace OskelShared.Tests;

public class ObjectiveTests : BattleTest
{
    private readonly List<string> log = [];
    /// <summary>
    /// Both start off, so an objective stays in progress until a test flips one of them or its time
    /// runs out.
    /// </summary>
    private readonly Switch completes = new(false), fails = new(false);
    private readonly EnemyObjective objective;

    public ObjectiveTests() => objective = new()
    {
        Id = "fight",
        Enemy = new EnemyNpc { Id = "moth" },
        TimeWindow = TimeSpan.FromSeconds(3),
        CompletionCondition = completes,
        FailureCondition = fails,
        PointsForFailure = Int(5),
        AlwaysTriggers = [new Spy("always", log)],
        OnObjectiveStartTriggers = [new Spy("start", log)],
        OnObjectiveCompletionTriggers = [new Spy("completed", log)],
        OnObjectiveFailureTriggers = [new Spy("failed", log)],
        OnObjectiveTimeFailureTriggers = [new Spy("time over", log)],
    };

    /// <summary>
    /// The window of three seconds closes in frame 3, so the first and third cases make two or
    /// three endings possible at once and show which one wins. Completion pays 500 with no time
    /// left and 501 with one second left; both kinds of failure pay the configured 5.
    /// </summary>
    [Theory]
    [InlineData(3, true, true, ObjectiveState.Completed, "completed", 500)]
    [InlineData(2, true, false, ObjectiveState.Completed, "completed", 501)]
    [InlineData(3, false, true, ObjectiveState.FailedTimeWindow, "time over", 5)]
    [InlineData(2, false, true, ObjectiveState.Failed, "failed", 5)]
    public void Completion_comes_before_the_time_and_the_time_before_failure(
        int frame, bool complete, bool fail, ObjectiveState state, string fired, int points)
    {
        Join(new("ben"));
        // A team member who is not a player must not turn up among the participants in the log.
        Team.AddTeamMember(new GenericCharacter().CreateNewContext(Game));
        var context = Start();
        Frames(frame - 1);
        Assert.Equal(ObjectiveState.InProgress, context.ObjectiveState);

        (completes.On, fails.On) = (complete, fail);
        Frames(1);

        Assert.Equal(state, context.ObjectiveState);
        // The steady trigger still fires in the frame that ends the objective, before the ending's
        // own trigger. Ending in frame 2 gives start, always, always and then the outcome.
        Assert.Equal(["start", .. Enumerable.Repeat("always", frame), fired], log);
        var entry = Assert.Single(Game.ObjectiveLog!.GetAllObjectiveLogs(true));
        Assert.Equal(("fight", complete, points), (entry.ObjectiveId, entry.Success, entry.Points));
        Assert.Equal(["ada", "ben"], entry.Participants);
        // The remaining time is set back to null once the frame is over, so nothing stale is left
        // for later readers.
        Assert.Null(EventParameters.ObjectiveTimeRemaining);
        Assert.Equal(complete ? ["defeated moth"] : [], Player.Notifications);
    }

    [Fact]
    public void An_ended_objective_waits_and_then_leaves_its_owner()
    {
        completes.On = true;
        // The objective completes in frame 1. One second of waiting has passed after frame 2, less
        // than 1.5, so it is still there; frame 3 brings the wait to two seconds and removes it.
        Start(wait: 1.5);
        Frames(2);
        Assert.Single(Team.Objectives);

        Frames(1);

        Assert.Empty(Team.Objectives);
        Assert.Equal((1, 1), (Team.CompletedObjectives, Team.CompletedEnemyObjectives));
    }

    [Fact]
    public void Ending_an_objective_by_hand_fails_it_unless_it_has_ended_already()
    {
        // Ended while in progress and without a wait, this one counts as failed and leaves at
        // once.
        Start().EndObjectiveNow();
        completes.On = true;
        // The long wait keeps the completed objective with the team, so that it can be ended by
        // hand a second time. That call only removes it: its success stands and no further entry
        // is logged.
        var won = Start(wait: 9);
        Frames(1);
        won.EndObjectiveNow();

        Assert.Empty(Team.Objectives);
        Assert.Equal(1, Team.CompletedEnemyObjectives);
        Assert.Equal([false, true], Game.ObjectiveLog!.GetAllObjectiveLogs(true).Select(entry => entry.Success));
    }

    [Fact]
    public void Triggers_can_overrule_points_and_success()
    {
        var context = Start();
        // Neither switch is on, so time runs out in frame 3. That would be a failure worth 5
        // points, but the overrides turn the entry into a success worth 250.
        Fire(new OverridePointsScoredForObjective { OverridePoints = Int(250) });
        Fire(new OverrideObjectiveSuccessFlag { OverrideFlag = new BooleanValue(true) });
        Frames(3);

        Assert.Equal((true, 250), Game.ObjectiveLog!.GetAllObjectiveLogs(true).Select(entry => (entry.Success, entry.Points)).Single());

        // Clearing wins over the points given in the same trigger. A flag that is not a boolean
        // has the same effect on the success override: both end up null.
        Fire(new OverridePointsScoredForObjective { OverridePoints = Int(250), ClearOverride = true });
        Fire(new OverrideObjectiveSuccessFlag { OverrideFlag = Int(1) });  // not a boolean
        Assert.Equal((null, null), (context.RewardPoints, context.SuccessFlag));

        void Fire(ITrigger<ObjectiveContext> trigger) => trigger.Fire(context);
    }

    [Fact]
    public void A_baseline_objective_is_noted_by_the_team_and_not_in_the_log()
    {
        Team.AddObjective(new SetBaselineObjective { TimeWindow = TimeSpan.FromSeconds(1) }.CreateNewContext(Team, TimeSpan.Zero));

        Frames(2);

        Assert.True(Team.HasSetBaseline);
        Assert.Equal(0, Game.ObjectiveLog!.ObjectiveLogCount);
    }

    [Fact]
    public void Only_time_ends_a_piece_of_the_story()
    {
        var story = new IntroObjective { TimeWindow = TimeSpan.FromSeconds(2), OnObjectiveCompletionTriggers = [new Spy("told", log)] };
        var context = story.CreateNewContext(Team, TimeSpan.Zero);
        Team.AddObjective(context);
        Assert.Equal(ObjectiveState.InProgress, context.ObjectiveState);

        Frames(1);
        Assert.Empty(log);
        // The window closes in frame 2 and fires the completion triggers, but the objective leaves
        // only in the frame after that. The list must not grow in between.
        Frames(1);
        Assert.Equal(["told"], log);
        Frames(1);

        Assert.Empty(Team.Objectives);
        Assert.Equal(0, Game.ObjectiveLog!.ObjectiveLogCount);
    }

    [Fact]
    public void The_log_tells_each_player_how_he_did()
    {
        var service = new MissionObjectiveLogService();
        service.AddObjectiveLog(new("a", true, 10, ["ada"]));
        service.AddObjectiveLog(new("b", true, 20, ["ben"]));

        // Every objective is listed for every player. Ada had no part in the second one, so she
        // gets 0 for it although it earned 20.
        Assert.Equal(
            [("a", true, 10), ("b", false, 0)],
            service.GetPlayerObjectiveLogs("ada").Select(entry => (entry.ObjectiveId, entry.Participated, entry.Points)));
        Assert.Throws<ArgumentNullException>(() => service.AddObjectiveLog(null!));
    }

    /// <summary>
    /// Starts the shared objective for the team; the wait is how many seconds it stays with the
    /// team after it has ended.
    /// </summary>
    private ObjectiveContext Start(double wait = 0)
    {
        var context = (ObjectiveContext)objective.CreateNewContext(Team, TimeSpan.FromSeconds(wait));
        Team.AddObjective(context);
        return context;
    }
}
