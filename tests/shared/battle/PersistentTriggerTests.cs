/*
 * Checks that triggers also work outside a battle, where firing may have to wait for something. A
 * hand-operated trigger shows that a list runs its entries one after another, and a chain of
 * assignments shows that variables land with their owner whether or not the caller waits. The last
 * test covers the ranking of a player's gear.
 */
namespace OskelShared.Tests;

/// <summary>Flow triggers and variables on quests and live events, where triggers are asynchronous.</summary>
public class PersistentTriggerTests
{
    private readonly PersistentPlayer player = new();

    [Fact]
    public void A_list_waits_for_each_entry_before_it_fires_the_next()
    {
        List<string> log = [];
        var slow = new SlowTrigger(log);
        ITrigger<IEternalPlayerContext> list = new IfThenElseTrigger { IfCondition = new Switch(), ThenTriggers = [slow, new SlowTrigger(log)] };

        // Not awaited on purpose: the test looks at the list while the first entry is still open.
        // The second entry's work is never finished, so this task stays incomplete to the end.
        var firing = list.FireAsync(player.Context);
        Assert.Equal(["started"], log);
        // Finishing the work runs the continuation at once, which is why the next line can already
        // expect the second entry to have started.
        slow.Work.TrySetResult();
        Assert.Equal(["started", "done", "started"], log);

        Assert.False(firing.IsCompleted);
    }

    [Theory, InlineData(true), InlineData(false)]
    public async Task A_variable_is_written_to_the_player_the_event_or_the_task_it_belongs_to(bool waits)
    {
        var ofPlayer = new EternalPlayerVariableDefinition { Id = "player", StartingValue = new IntValue(1) };
        var ofEvent = new GameEventVariableDefinition { Id = "event", StartingValue = new IntValue(1) };
        var ofTask = new GameEventTaskVariableDefinition { Id = "task", StartingValue = new IntValue(1) };

        // The 5 travels from the player to the event and on to the task. Each variable starts at
        // 1, so a 5 at the end proves that every step was both written and read.
        await Fire(new() { SetVariable = ofPlayer, To = SetVariableTrigger.ValueType.Value, Value = new IntValue(5) });
        await Fire(new() { SetVariable = ofEvent, ValueFromVariable = ofPlayer });
        await Fire(new() { SetVariable = ofTask, ValueFromVariable = ofEvent });

        Assert.All(
            [player.Context.GetValue(ofPlayer), player.Event.GetValue(ofEvent), player.EventTask.GetValue(ofTask)],
            value => Assert.Equal(5, ((IntValue)value!).Value));
        Assert.Equal(2, player.VariableLoads);

        // Without waiting, the value has to be in place when the plain call returns, since the
        // next trigger reads it straight away.
        async FrameTask Fire(SetVariableTrigger trigger)
        {
            if (waits)
                await trigger.FireInAsync<IEternalGameEventTaskContext>(player.EventTask);
            else
                trigger.FireIn<IEternalGameEventTaskContext>(player.EventTask);
        }
    }

    [Fact]
    public async Task The_best_gear_comes_first()
    {
        Gear kite = new() { Id = "kite", DisplayName = "Kite" };
        Gear bell = new() { Id = "bell", DisplayName = "Bell" };
        Gear shell = new() { Id = "shell", DisplayName = "Shell" };
        // Kite and Bell tie at level 2 and only one place is left after Shell. Bell takes it
        // although it was given later; its name sorts first.
        player.Give(kite, level: 2);
        player.Give(bell, level: 2);
        player.Give(shell, level: 5);

        var top = await player.Context.LoadTopGearList(2);

        Assert.Equal([("shell", 5), ("bell", 2)], top.Select(gear => (gear.GearId!, gear.GearLevel)));
        Assert.Null(await player.Context.LoadCustomStatistics([]));
    }

    private sealed class SlowTrigger(List<string> log) : ITrigger<IEternalPlayerContext>
    {
        public readonly FrameTaskSource Work = new();

        /// <summary>
        /// Throws so that a list which fires its entries synchronously fails the test.
        /// </summary>
        public void Fire(IEternalPlayerContext tCtx) => throw new NotSupportedException();

        public async FrameTask FireAsync(IEternalPlayerContext tCtx)
        {
            log.Add("started");
            await Work.Task;
            log.Add("done");
        }
    }
}
