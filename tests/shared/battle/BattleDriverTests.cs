/*
 * Runs a battle frame by frame on small made-up missions and checks what comes out of it. `Step`
 * feeds frame times to `Update`, the base class decides when to call `Tick`, and the subclass at
 * the end records each tick, each newly current objective and each status. The tests then compare
 * those records with plain lists.
 */
namespace OskelShared.Tests;

public class BattleDriverTests
{
    [Fact]
    public void A_tick_takes_all_the_time_since_the_last_one_and_frames_never_catch_up()
    {
        var battle = new TestBattle(Mission(Story("a")), 600);
        battle.Step(0);

        // Frames are gathered until half a second is full: 29 frames give 0.493 s and no tick, the
        // 30th gives 0.51 s. The whole 0.51 is handed over, so 60 frames make two ticks.
        battle.Step(0.017, frames: 60);
        Assert.Equal([0.51, 0.51], battle.Ticks);
        battle.Ticks.Clear();
        battle.Step(1.3);
        battle.Step(0.1, frames: 5);

        Assert.Equal([1.3, 0.5], battle.Ticks);
    }

    [Fact]
    public void Fast_forward_makes_one_long_tick_and_brings_the_end_nearer()
    {
        var battle = new TestBattle(Mission(Story("a")), 600);
        battle.Step(0.5);
        var remaining = battle.GetTotalGameTimeRemaining();

        battle.FastForward(TimeSpan.FromSeconds(10));
        battle.FastForward(TimeSpan.FromSeconds(60));
        battle.Step(0.5);

        // The second call replaces the first, so the tick is 60 + 0.5. The time left falls by
        // 120.5: the 60.5 of the tick and another 60 by which the end moves closer.
        Assert.Equal(60.5, battle.Ticks[^1]);
        Assert.Equal(remaining - TimeSpan.FromSeconds(120.5), battle.GetTotalGameTimeRemaining());
    }

    /// <summary>
    /// Each row expects six entries between intro and outro. The pace entry S is played when it
    /// stands first and passed over when the cycle comes round; in the last row it is not played at
    /// all.
    /// </summary>
    [Theory]
    [InlineData("S A B", "intro S A B A B A outro")]
    [InlineData("S A", "intro S A A A A A outro")]
    [InlineData("A B S", "intro A B A B A B outro")]
    public void Objectives_follow_each_other_in_a_cycle_that_finds_the_pace_once(string entries, string played)
    {
        var battle = new TestBattle(Mission([.. entries.Split(' ').Select(name => name == "S" ? (BaseObjective)Pace("S") : Story(name))]), 55);

        battle.PlayToTheEnd();

        Assert.Equal(played.Split(' '), battle.Played);
        Assert.Equal(GameThreadState.Finished, battle.State);
        Assert.True(battle.HasEnded);
    }

    [Fact]
    public void Content_may_step_back_before_the_first_entry_or_end_the_game()
    {
        // The lambdas look up the static hooks when they fire, so they can be made before the
        // battle. Going to -1 from A leads to the last entry, which is why B is missing from the
        // list.
        var back = new Spy(onFire: _ => ChangeObjectiveIndexTrigger.SetObjectiveIndex!(-1));
        var end = new Spy(onFire: _ => ChangeObjectiveIndexTrigger.EndTheGame!());
        var battle = new TestBattle(Mission(Story("A", back), Story("B"), Story("C", end)), 600);

        battle.PlayToTheEnd();

        Assert.Equal(["intro", "A", "C", "outro"], battle.Played);
        Assert.Null(ChangeObjectiveIndexTrigger.EndTheGame);
    }

    [Fact]
    public void The_status_lists_who_has_changed_since_the_last_one()
    {
        var battle = new TestBattle(Mission(Story("A")), 600);
        battle.Step(0.5, frames: 2);
        battle.Player.CurrentRunPace = RunPace.Fast;
        battle.Player.Dirty = true;
        battle.Step(0.5);

        // The first status names the player without any change made here, the second names nobody,
        // and the third follows `Dirty` being set.
        Assert.Equal(["ada", null, "ada"], battle.Statuses.Select(status => status.Players!.SingleOrDefault()?.TitleId));
        Assert.Equal((100, 100, RunPace.Fast), (battle.Statuses[2].TeamHealth, battle.Statuses[2].TeamMaxHealth, battle.Statuses[2].Players![0].Pace));
    }

    [Fact]
    public void A_failed_tick_does_not_stop_the_battle()
    {
        var battle = new TestBattle(Mission(Story("A")), 600);
        battle.Step(0);
        new CharacteraAlwaysEvent().AddEventAction(battle.Player, new Spy(onFire: _ => throw new FormatException()));

        battle.Step(0.5, frames: 3);

        // `Tick` records the time before it calls the base class, so a tick whose action throws is
        // counted too.
        Assert.Equal(3, battle.Ticks.Count);
        Assert.Equal(GameThreadState.Ticking, battle.State);
    }

    private static ContentDefinition Mission(params BaseObjective[] objectives) => new()
    {
        IntroObjectiveEntry = Entry(new IntroObjective { Name = "intro", TimeWindow = TimeSpan.FromSeconds(5) }),
        ObjectiveEntries = [.. objectives.Select(Entry)],
        OutroObjectiveEntry = Entry(new OutroObjective { Name = "outro", TimeWindow = TimeSpan.FromSeconds(5) }),
    };

    private static ContentDefinitionObjectiveEntry Entry(BaseObjective objective) => new() { ObjectiveValue = new ObjectiveValue(objective) };

    private static ExpositionObjective Story(string name, params ITrigger[] onStart) =>
        new() { Name = name, TimeWindow = TimeSpan.FromSeconds(8), OnObjectiveStartTriggers = [.. onStart] };

    private static SetBaselineObjective Pace(string name) => new() { Name = name, TimeWindow = TimeSpan.FromSeconds(8) };

    private sealed class TestBattle(ContentDefinition mission, double seconds) : BattleDriver(null, mission, TimeSpan.FromSeconds(seconds))
    {
        public readonly TestPlayer Player = new("ada");
        public readonly List<double> Ticks = [];
        public readonly List<string> Played = [];
        public readonly List<BattleRunStatusDetail> Statuses = [];
        private IObjectiveContext? live;

        public bool HasEnded { get; private set; }

        public void Step(double seconds, int frames = 1)
        {
            for (var i = 0; i < frames; i++)
                Update(TimeSpan.FromSeconds(seconds));
        }

        public void PlayToTheEnd()
        {
            // The limit of 2000 steps, or 1000 s of battle, ends the loop if the battle does not
            // finish.
            for (var i = 0; i < 2000 && State != GameThreadState.Finished; i++)
                Step(0.5);
        }

        protected override void AddPlayers() => AddPlayer(Player);

        protected override void SendStatus(BattleRunStatusDetail status) => Statuses.Add(status);

        protected override void Tick(TimeSpan elapsedTime)
        {
            Ticks.Add(elapsedTime.TotalSeconds);
            base.Tick(elapsedTime);
            // Contexts are compared, not names, so that five plays of A in a row give five
            // entries. Only the objective that is current after the base tick is seen.
            if (GameContext.CurrentObjective is { } current && current != live)
                Played.Add((live = current).TheObjectiveName);
        }

        protected override void OnEnded() => HasEnded = true;
    }
}
