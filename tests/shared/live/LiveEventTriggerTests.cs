/*
 * Checks the triggers that change a live event: updating scores and points, running custom
 * actions, and adding, using and removing tasks. Most tests fire a trigger in the context of a
 * player's event or task and then read the score or points. The test for adding a task uses a stub
 * backed by TaskLog instead, to see exactly what the trigger passes on. Several tests fire both
 * synchronously and asynchronously, since the two ways must agree.
 */
namespace OskelShared.Tests;

public class LiveEventTriggerTests
{
    private static readonly GameEventVariableDefinition slot = new() { Id = "slot" };

    private readonly PersistentPlayer player = new();

    /// <summary>
    /// Every case starts from 25. Stepping by one needs no operand, and the operation cast from 5
    /// gives the same result as Set.
    /// </summary>
    [Theory]
    [InlineData(ScoreValueOperation.IncrementBy1, null, 26)]
    [InlineData(ScoreValueOperation.DecrementBy1, null, 24)]
    [InlineData(ScoreValueOperation.Add, 5, 30)]
    [InlineData(ScoreValueOperation.Subtract, 5, 20)]
    [InlineData(ScoreValueOperation.Set, 40, 40)]
    [InlineData((ScoreValueOperation)5, 40, 40)]
    public async Task Scores_and_points_change_alike(ScoreValueOperation operation, int? value, int result)
    {
        var operand = value is { } number ? new IntValue(number) : null;
        var score = new UpdateGameEventScoreTrigger { Operation = operation, Value = operand };
        player.Event.Score = player.EventTask.Points = 25;

        score.FireIn<IEternalGameEventContext>(player.Event);
        new UpdateGameEventTaskPointsTrigger { Operation = operation, Value = operand }.FireIn<IEternalGameEventTaskContext>(player.EventTask);
        Assert.Equal((result, result), (player.Event.Score, player.EventTask.Points));

        // The score is put back to 25 so the second firing starts afresh. This time the trigger
        // gets a task context and has to reach the score through the task's event.
        player.Event.Score = 25;
        await score.FireInAsync<IEternalGameEventTaskContext>(player.EventTask);
        Assert.Equal(result, player.Event.Score);
    }

    [Theory, InlineData(false), InlineData(true)]
    public async Task A_custom_action_sees_its_own_parameters(bool async)
    {
        // Adds whatever value Tier has at that moment, so the score reveals which parameters were
        // in force.
        ITrigger showParameter = new UpdateGameEventScoreTrigger
        {
            Operation = ScoreValueOperation.Add,
            Value = new CustomActionParameterValue { ParameterName = "Tier" },
        };
        using var content = new TestContent(new GameEvent
        {
            Id = player.Event.ContentId = "steps",
            CustomActions =
            [
                new() { ActionId = "Inner", Triggers = [showParameter] },
                new() { ActionId = "Outer", Triggers = [Execute("Inner", 100), showParameter] },
                new() { ActionId = "Inner", Triggers = [new UpdateGameEventScoreTrigger()] },
            ],
        });

        // Ids are matched by exact case, so "outer" finds nothing, and like "Missing" it is passed
        // over without an exception. Of the two actions called Inner, the first is the one that
        // runs.
        foreach (var id in new[] { "Outer", "outer", "Missing" })
            if (async)
                await Execute(id, 7).FireAsync(player.Event);
            else
                Execute(id, 7).Fire(player.Event);

        Assert.Equal(107, player.Event.Score);

        static ExecuteGameEventCustomActionTrigger Execute(string id, int tier) =>
            new() { CustomActionId = id, Parameters = [new() { ParameterName = "Tier", ParameterValue = new IntValue(tier) }] };
    }

    [Fact]
    public void A_new_task_starts_with_its_own_variables_and_is_remembered()
    {
        var goal = new GameEventTaskVariableDefinition { Id = "goal" };
        var log = new TaskLog();
        var gameEvent = Stub.Of<IEternalGameEventContext>(log);
        // The stubbed task needs its event and the log needs the task, so New is filled in after
        // the event stub exists.
        log.New = Stub.Of<IEternalGameEventTaskContext>(new { ContextId = "new", Event = gameEvent });
        var entry = new GameEventTaskEntryWithVariableOverrides
        {
            GameEventTask = new() { Id = "run" },
            OverrideGameEventTaskVariables = new()
            {
                InheritedEntries = [new() { ReadOnlyVariable = goal, InitialValue = new IntValue(3), Value = new IntValue(5) }],
            },
        };

        new AddTaskToGameEventTrigger { TaskToAdd = new GameEventTaskEntryWithVariableOverridesValue { Value = entry }, ContextVariable = slot }
            .FireIn(gameEvent);

        Assert.Equal("run", log.Added?.Id);
        Assert.Equal([(goal, 5)], log.Overrides!.Select(pair => ((GameEventTaskVariableDefinition)pair.Variable!, ((IntValue)pair.Value!).Value)));
        // The trigger stores the task it got back in the variable given as ContextVariable.
        Assert.Same(log.New, log.Remembered?.Value);
    }

    [Fact]
    public async Task A_task_can_be_used_and_removed_by_its_variable()
    {
        player.Event.SetValue(slot, null);
        var use = new UseGameEventTaskContextTrigger
        {
            TaskToUse = new GameEventTaskContextValue(player.EventTask),
            TriggersList = [new UpdateGameEventTaskPointsTrigger()],
        };
        var remove = new RemoveTaskFromGameEventTrigger { TaskToRemove = new GameEventTaskContextValue(player.EventTask) };

        // The inner trigger needs a task context, which the use trigger supplies even when fired
        // from the event. One point from each firing makes 2.
        use.FireIn<IEternalGameEventContext>(player.Event);
        await use.FireInAsync<IEternalGameEventTaskContext>(player.EventTask);
        Assert.Equal(2, player.EventTask.Points);

        remove.FireIn<IEternalGameEventContext>(player.Event);
        remove.FireIn<IEternalGameEventContext>(player.Event);  // it is gone already
        // The removed task can no longer be reached, so the list is skipped and the points stay at
        // 2.
        use.FireIn<IEternalGameEventContext>(player.Event);
        Assert.Empty(((IEternalGameEventContext)player.Event).Tasks);
        Assert.Equal(2, player.EventTask.Points);
    }

    /// <summary>
    /// An obstacle's health cannot be read from an event context. The failed cast must surface
    /// instead of counting as zero.
    /// </summary>
    [Fact]
    public void A_rule_for_another_context_is_a_fault_of_the_content() =>
        Assert.Throws<InvalidCastException>(() => new UpdateGameEventScoreTrigger { Operation = ScoreValueOperation.Add, Value = new ObstacleNodeHealthValue() }
            .FireIn<IEternalGameEventContext>(player.Event));

    /// <summary>
    /// Stands behind the event stub and records the calls made by the trigger.
    /// </summary>
    private sealed class TaskLog
    {
        public IEternalGameEventTaskContext? New { get; set; }
        public GameEventTask? Added { get; private set; }
        public List<VariableValuePair>? Overrides { get; private set; }
        public GameEventTaskContextValue? Remembered { get; private set; }

        public FrameTask<IEternalGameEventTaskContext?> AddTask(GameEventTask task, List<VariableValuePair>? overrides)
        {
            (Added, Overrides) = (task, overrides);
            return FrameTask<IEternalGameEventTaskContext?>.FromResult(New);
        }

        /// <summary>
        /// Returns the new task for any id, so a stored reference to it can be resolved.
        /// </summary>
        public IEternalGameEventTaskContext? GetTask(string id) => New;
        /// <summary>
        /// Keeps the last value whichever variable it was for; a value of another kind fails on the
        /// cast.
        /// </summary>
        public void SetValue(VariableDefinition variable, IValue? value) => Remembered = (GameEventTaskContextValue?)value;
    }
}
