/*
 * Checks the triggers that steer other triggers: lists, conditions, delays, loops and changes of
 * context. Two spies share one log, so the tests can compare the order of firing as well as the
 * contexts each spy received. Delays and loops begin when they are fired; `Frames` then passes the
 * time that makes them due.
 */
namespace OskelShared.Tests;

public class FlowTriggerTests : BattleTest
{
    private readonly List<string> log = [];
    private readonly Spy a, b;

    public FlowTriggerTests()
    {
        a = new("a", log);
        b = new("b", log);
    }

    [Fact]
    public void A_list_becomes_one_trigger_without_its_comments()
    {
        var comment = new CommentTrigger();

        Assert.Null(GenericMultiTrigger.GetSingleTrigger<ICharacterContext>(null));
        Assert.Null(GenericMultiTrigger.GetSingleTrigger<ICharacterContext>([]));
        Assert.Null(GenericMultiTrigger.GetSingleTrigger<ICharacterContext>([comment, comment]));
        Assert.Null(GenericMultiTrigger.GetSingleTrigger<ICharacterContext>([null!]));
        Assert.Same(a, GenericMultiTrigger.GetSingleTrigger<ICharacterContext>([a]));
        // A lone trigger comes back as itself, while a longer list keeps its wrapper even when
        // filtering leaves one entry or, with a comment and a null, none. A list of nothing but
        // comments gives null instead.
        Assert.Equal([a], Children([comment, a]));
        Assert.Equal([a, b], Children([a, null!, b]));
        Assert.Empty(Children([comment, null!]));
        // The spy is no trigger for this context type, and the cast fails while the list is
        // converted, not when it is fired.
        Assert.Throws<InvalidCastException>(() => GenericMultiTrigger.GetSingleTrigger<IEternalPlayerContext>([a]));

        static List<ITrigger<ICharacterContext>> Children(List<ITrigger> list) =>
            Assert.IsType<GenericMultiTrigger<ICharacterContext>>(GenericMultiTrigger.GetSingleTrigger<ICharacterContext>(list)).Triggers;
    }

    [Fact]
    public void Combined_triggers_fire_in_the_order_in_which_they_were_added()
    {
        ITrigger<ICharacterContext>? slot = null;
        foreach (var action in new[] { a, b, a })
            slot = GenericMultiTrigger.CombineTriggers(slot, action);
        slot = GenericMultiTrigger.CombineTriggers(new Spy("first", log), slot);

        slot!.Fire(Player);

        Assert.Equal(["first", "a", "b", "a"], log);
    }

    [Fact]
    public void A_list_stops_at_the_entry_that_fails()
    {
        ITrigger<ICharacterContext> list = new MultiTrigger { Triggers = [a, null!, b] };

        // Entries are not filtered here as they are in `GetSingleTrigger`: the null fails after
        // `a` has fired, and `b` is not reached.
        Assert.Throws<NullReferenceException>(() => list.Fire(Player));

        Assert.Equal(["a"], log);
    }

    [Theory, InlineData(true, "a"), InlineData(false, "b")]
    public void A_condition_chooses_one_branch(bool holds, string fired)
    {
        ITrigger<IGameContext> trigger = new IfThenElseTrigger { IfCondition = new Switch(holds), ThenTriggers = [a], ElseTriggers = [b] };

        trigger.Fire(Game);

        Assert.Equal([fired], log);
    }

    [Fact]
    public void A_branch_with_nothing_but_a_comment_fires_nothing_on_any_context()
    {
        ITrigger<IGameContext> trigger = new IfThenElseTrigger { IfCondition = new Switch(), ThenTriggers = [new CommentTrigger()] };

        // The test passes when this call does not throw.
        trigger.Fire(Game);
    }

    [Theory]
    [InlineData(0.0004, 0)]  // rounds to nothing: fires at once
    [InlineData(1, 4)]
    [InlineData(1.1, 5)]
    public void A_delay_fires_when_its_time_has_passed(double seconds, int frames)
    {
        ITrigger<ICharacterContext> delay = new TriggerDelay { DelaySeconds = seconds, Triggers = [a] };

        delay.Fire(Player);
        // For zero frames the count is -1 and the loop in `Frames` does nothing. A delay of 1.1 s
        // is still waiting after four frames of 0.25 s and fires in the fifth, at 1.25 s.
        Frames(frames - 1, 0.25);
        Assert.Equal(frames == 0 ? 1 : 0, a.Fired.Count);
        Frames(4, 0.25);

        Assert.Equal([Player], a.Fired);
    }

    [Fact]
    public void A_delay_without_a_battle_fires_nothing()
    {
        ITrigger<ICharacterContext> delay = new TriggerDelay { DelaySeconds = 1, Triggers = [a] };

        // This player has joined no team, so there is no game to keep the delay.
        delay.Fire(new TestPlayer("nobody"));

        Assert.Empty(a.Fired);
    }

    [Fact]
    public void A_delay_whose_trigger_fails_is_over()
    {
        ITrigger<ICharacterContext> delay = new TriggerDelay { DelaySeconds = 1, Triggers = [new Spy(onFire: _ => throw new FormatException())] };
        delay.Fire(Player);

        Assert.Throws<FormatException>(() => Frames(1));

        // Throws again if the delay is still there; it must be removed even when its trigger
        // fails.
        Frames(3);
    }

    [Fact]
    public void A_loop_waits_before_each_test_and_ends_with_its_condition()
    {
        var condition = new Switch();
        ITrigger<ICharacterContext> loop =
            new WhileLoopTrigger { PreLoopDelaySeconds = 1, PostLoopDelaySeconds = 2, WhileCondition = condition, LoopBodyTriggers = [a] };
        loop.Fire(Player);

        // One round takes 2 s after the body and 1 s before the next test, so the body fires at 1,
        // 4 and 7 s.
        var firedAfter = Enumerable.Range(1, 7).Where(_ =>
        {
            var before = a.Fired.Count;
            Frames(1);
            return a.Fired.Count > before;
        }).ToList();
        // The next test is due at 10 s, three frames on. It finds the condition false and ends the
        // loop, so switching it on again has no effect.
        condition.On = false;
        Frames(3);
        condition.On = true;
        Frames(9);

        Assert.Equal([1, 4, 7], firedAfter);
        Assert.Equal(3, a.Fired.Count);
    }

    [Fact]
    public void A_loop_without_condition_or_body_ends_when_it_is_due()
    {
        foreach (var loop in new ITrigger<ICharacterContext>[]
        {
            new WhileLoopTrigger { LoopBodyTriggers = [a] },
            new WhileLoopTrigger { WhileCondition = new Switch() },
        })
            loop.Fire(Player);

        // The first loop must not run its body without a condition, and the second must not throw
        // for lack of a body.
        Frames(2);

        Assert.Empty(a.Fired);
    }

    [Fact]
    public void Triggers_can_act_on_another_character()
    {
        var enemy = AddEnemy();
        ITrigger<ICharacterContext> trigger = new TriggerUsingCharacterContext
        {
            CharacterInstanceValue = new CharacterContextValue(enemy),
            TriggersList = [a],
        };

        trigger.Fire(Player);
        Game.RemoveCharacter(enemy);
        trigger.Fire(Player);

        Assert.Equal([enemy], a.Fired);
    }

    [Fact]
    public void Triggers_can_act_on_the_battle_and_on_each_member_of_the_team()
    {
        Join(new("ben"));
        ITrigger<ICharacterContext> onGame = new TriggerUsingGameContext { TriggersList = [a] };
        ITrigger<ICharacterContext> onMembers = new TriggerForEachChildCharacterContext { TriggersList = [b] };

        onGame.Fire(Player);
        onMembers.Fire(Team);
        // The player has no members, so this adds nothing to `b`.
        onMembers.Fire(Player);

        Assert.Equal([Game], a.Fired);
        Assert.Equal(Team.Members, b.Fired);
    }

    [Fact]
    public void A_delay_that_outlives_its_character_leaves_the_battles_variables_alone()
    {
        var score = new GlobalVariableDefinition { Id = "score", StartingValue = Int(1) };
        var own = new VariableDefinition { Id = "own", StartingValue = Int(2) };
        var setScore = new SetVariableTrigger { SetVariable = score, To = SetVariableTrigger.ValueType.Value, Value = Int(5) };
        var delay = new TriggerDelay
        {
            DelaySeconds = 1,
            Triggers =
            [
                setScore,
                new TriggerUsingGameContext { TriggersList = [setScore] },
                new SetVariableTrigger { SetVariable = own, ValueFromVariable = score },
                new SetVariableTrigger { SetVariable = own, To = SetVariableTrigger.ValueType.Value, Value = new VariableCurrentValue(score) },
                a,
            ],
        };
        var enemy = AddEnemy();
        delay.FireIn<ICharacterContext>(enemy);

        // The character leaves while the delay is waiting. The triggers still run, as `a` shows by
        // firing last, but none of the writes takes effect: the score stays 1 and the own variable
        // 2, even through the game context.
        Game.RemoveCharacter(enemy);
        Frames(2);

        Assert.Equal(["a"], log);
        Assert.Equal((1, 2), (Game.GetValue(score).AsIntOrZero(), enemy.GetValue(own).AsIntOrZero()));
    }

    [Fact]
    public async Task An_awaited_trigger_sets_a_global_variable_on_the_battle()
    {
        var score = new GlobalVariableDefinition { Id = "score", StartingValue = Int(0) };
        var count = new SetVariableTrigger
        {
            SetVariable = score,
            To = SetVariableTrigger.ValueType.Value,
            Value = new MathValue(new VariableCurrentValue(score), ValueOperation.Add, Int(1)),
        };

        // Each run reads the score anew, so the first gives 1 and the second 2, whether fired on a
        // character or on a skill.
        await count.FireInAsync<ICharacterContext>(Player);
        await count.FireInAsync(Equip(Player, new Skill()));

        Assert.Equal(2, Game.GetValue(score).AsIntOrZero());
    }
}
