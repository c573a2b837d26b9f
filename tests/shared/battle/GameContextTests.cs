/*
 * Checks a match's game context: its one-time id, who takes part in a frame, its variables, the
 * background work it waits for and the wiring of a game mode's events. The first four tests use
 * the context of the base class or a bare one; the last two build a match from a game mode,
 * because that wiring happens while the match is constructed. Spies record each firing, and where
 * several share one list, its order is what the test compares.
 */
namespace OskelShared.Tests;

public class GameContextTests : BattleTest
{
    [Fact]
    public void The_match_id_is_set_once()
    {
        var game = new BattleGameContext(null, null);

        Assert.Throws<InvalidOperationException>(() => game.MatchId);
        // The rejected blank id does not use up the single assignment, so the next line can still
        // set it; the surrounding spaces are trimmed from what is stored.
        Assert.Throws<ArgumentException>(() => game.MatchId = "  ");
        game.MatchId = " a match ";

        Assert.Equal("a match", game.MatchId);
        Assert.Throws<InvalidOperationException>(() => game.MatchId = "another");
    }

    [Fact]
    public void Who_comes_or_goes_during_a_frame_counts_from_the_next_one()
    {
        Spy newcomers = new(), leavers = new();
        var leaver = Add(leavers);
        // This action runs in every frame, so the second frame removes a leaver who has already
        // gone. The condition below keeps that frame from adding a second newcomer.
        new CharacteraAlwaysEvent().AddEventAction(Team, new Spy(onFire: _ =>
        {
            Game.RemoveCharacter(leaver);
            if (newcomers.Fired.Count == 0 && Game.Characters.Count < 2)
                Add(newcomers);
        }));

        Frames(1);
        // The leaver still fires in the frame that removes him, and the newcomer added in that
        // same frame does not. One frame later the leaver stays at 1 and the newcomer reaches 1.
        Assert.Equal((1, 0), (leavers.Fired.Count, newcomers.Fired.Count));
        Frames(1);
        Assert.Equal((1, 1), (leavers.Fired.Count, newcomers.Fired.Count));

        ICharacterContext Add(Spy always)
        {
            var character = (CharacterContext)new GenericCharacter().CreateNewContext(Game);
            new CharacteraAlwaysEvent().AddEventAction(character, always);
            Game.AddCharacter(character);
            return character;
        }
    }

    [Fact]
    public void A_variable_reads_its_starting_value_until_it_is_set_and_after_it_is_cleared()
    {
        var variable = new GlobalVariableDefinition { Id = "threat", StartingValue = Int(1) };

        // One call may name a variable twice, and the later entry wins: 4, then 5. Setting null
        // removes the value, so the next read falls back to the starting value 1 and does not
        // return null.
        Game.SetValues([new(variable, Int(4)), new(variable, Int(5))]);
        Assert.Equal(5, ((IntValue)Game.GetValue(variable)!).Value);
        Game.SetValue(variable, null);

        Assert.Equal(1, ((IntValue)Game.GetValue(variable)!).Value);
    }

    [Fact]
    public async Task Started_work_is_waited_for_at_the_end_and_its_failure_goes_no_further()
    {
        var running = new TaskCompletionSource();
        Game.RegisterTask(running.Task, "slow");
        // Both of these tasks have failed before they are registered, one of them without a name.
        // Neither the frame that follows nor the final wait may throw their exceptions.
        Game.RegisterTask(Task.FromException(new TimeoutException()), null);
        Game.RegisterTask(Task.FromException(new FormatException()), "broken");
        Frames(1);

        var all = Game.CompleteAllRegisteredTasks();
        // Must be checked before the slow task gets its result, since that is the only work still
        // open.
        Assert.False(all.IsCompleted);
        running.SetResult();

        await all;
        Assert.Throws<ArgumentNullException>(() => Game.RegisterTask(null!, "nothing"));
    }

    [Fact]
    public void A_match_of_a_game_mode_wires_its_events_to_the_game_and_to_its_singletons()
    {
        List<string> log = [];
        var keeper = new GlobalSingletonCharacter { Character = new GenericCharacter { Id = "keeper" } };
        // Two singletons that share one character definition must not make the keeper's action
        // fire twice; the single firing asserted below depends on it.
        var twin = new GlobalSingletonCharacter { Character = keeper.Character };
        Spy onGame = new("game", log), onKeeper = new("keeper", log);
        var mode = new GameMode
        {
            GlobalCharacters = [keeper, twin],
            ConfiguredEvents =
            [
                new()
                {
                    Subject = Subject.GameContext, Event = new GameStartEvent(),
                    EventActions = [Action(Subject.GameContext, onGame), Action(keeper.Subject, onKeeper), Action(Subject.GameContext, onGame)],
                },
            ],
        };

        var match = new GenericGameContext(null, null, mode, new ContentDefinition());
        // The constructor has attached the configured actions to this event, so firing it by hand
        // is enough. They run in the order listed, and an action listed twice runs twice.
        match.GameStart!.Fire(match);

        Assert.Equal(["game", "keeper", "game"], log);
        Assert.Same(match.GetSingletonCharacterForSubject(keeper.Subject)!.Value, Assert.Single(onKeeper.Fired));
        Assert.Null(match.GetSingletonCharacterForSubject(new() { Identity = "stranger" }));
        // Singletons are found through their subject and are not counted among the match's
        // characters.
        Assert.Empty(match.Characters);

        static SubjectAction Action(Subject subject, ITrigger action) => new() { Subject = subject, Action = action };
    }

    [Fact]
    public void Singletons_are_spawned_when_all_exist_and_the_modes_events_are_wired()
    {
        List<string> log = [];
        var herald = new GlobalSingletonCharacter { Character = new GenericCharacter { Id = "herald" } };
        var keeper = new GlobalSingletonCharacter { Character = new GenericCharacter { Id = "keeper" } };
        // The herald comes first in the list but calls the keeper, who comes after him. His spawn
        // event can reach its target only if the keeper exists before any singleton is spawned.
        herald.Character.ConfiguredEvents = [WhenCreated(herald.Character.SelfSubject, keeper.Subject, "herald calls keeper")];
        var mode = new GameMode
        {
            GlobalCharacters = [herald, keeper],
            ConfiguredEvents = [WhenCreated(keeper.Subject, Subject.GameContext, "keeper is created")],
        };

        // The result is discarded because the constructor alone creates the singletons, wires the
        // mode's events and spawns them.
        _ = new GenericGameContext(null, null, mode, new ContentDefinition());

        Assert.Equal(["herald calls keeper", "keeper is created"], log);

        EventAndSubjectActions WhenCreated(Subject who, Subject target, string text) =>
            new() { Subject = who, Event = new OnCharacterSpawnEvent(), EventActions = [new() { Subject = target, Action = new Spy(text, log) }] };
    }
}
