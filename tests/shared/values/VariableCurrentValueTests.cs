/*
 * Checks which owner VariableCurrentValue reads from, given a variable's definition type and the
 * context it is evaluated in. Battle variables are set on a character or on the game and read
 * through an equipped skill; persistent ones are set on a player, event or task and read through
 * task contexts. Read wraps the evaluation for most assertions, while VariableLoads tracks how
 * often player variables are loaded.
 */
namespace OskelShared.Tests;

public class VariableCurrentValueTests : BattleTest
{
    private readonly VariableDefinition own = new() { Id = "own", Name = "Score", StartingValue = Int(1) };
    private readonly GlobalVariableDefinition global = new() { Id = "global", StartingValue = Int(1) };

    /// <summary>
    /// Null comes back both for a missing result and for one that is not an IntValue, so tests that
    /// care about the difference call ProvideIn directly.
    /// </summary>
    private static int? Read<C>(VariableDefinition variable, C context) => (new VariableCurrentValue(variable).ProvideIn(context) as IntValue)?.Value;

    [Fact]
    public void A_battles_variables_live_on_the_character_or_on_the_battle()
    {
        var enemy = AddEnemy();
        var skill = Equip(enemy, new Skill());
        Assert.Equal(1, Read(own, skill));
        enemy.SetValue(own, Int(2));
        // This 3 on the enemy must not show up: reading the global variable through the enemy's
        // skill gives the game's 4.
        enemy.SetValue(global, Int(3));
        Game.SetValue(global, Int(4));
        Assert.Equal(2, Read(own, skill));
        Assert.Equal(4, Read(global, skill));
        Assert.Equal(4, Read<IGameContext>(global, Game));

        // Once removed, the enemy still supplies its own variable, but the global one yields null,
        // not its starting value of 1.
        Game.RemoveCharacter(enemy);
        Assert.Equal(2, Read(own, skill));
        Assert.Null(new VariableCurrentValue(global).ProvideIn(skill));
    }

    [Fact]
    public async Task Persistent_variables_live_on_the_player_the_event_or_the_task()
    {
        var player = new PersistentPlayer();
        var ofPlayer = new EternalPlayerVariableDefinition { Id = "player", StartingValue = Int(0) };
        var ofEvent = new GameEventVariableDefinition { Id = "event", StartingValue = Int(0) };
        var ofTask = new GameEventTaskVariableDefinition { Id = "task", StartingValue = Int(0) };
        player.SetValue(ofPlayer, Int(1));
        player.Event.SetValue(ofEvent, Int(2));
        player.EventTask.SetValue(ofTask, Int(3));

        IEternalGameEventTaskContext task = player.EventTask;
        Assert.Equal([1, 2, 3], [Read(ofPlayer, task), Read(ofEvent, task), Read(ofTask, task)]);
        Assert.Equal(1, Read(ofPlayer, player.QuestTask));
        // The count is 2 after reads through two tasks, stays 2 when the player's own context is
        // used, and reaches 3 with the asynchronous read through a task.
        Assert.Equal(2, player.VariableLoads);
        Assert.Equal(1, Read(ofPlayer, player.Context));
        Assert.Equal(2, player.VariableLoads);
        Assert.Equal(1, (await new VariableCurrentValue(ofPlayer).ProvideInAsync(task)).AsIntOrZero());
        Assert.Equal(3, player.VariableLoads);
    }

    [Fact]
    public void A_reader_is_no_value_itself()
    {
        IValue reader = new VariableCurrentValue(own);
        Assert.Equal("Variable(\"Score\")", reader.DescribeValue);
        // Both comparisons are false, so IsNotEqualTo is not simply the negation of IsEqualTo for
        // a reader.
        Assert.False(reader.IsEqualTo(Int(1)) || reader.IsNotEqualTo(Int(1)));
        Assert.Throws<InvalidOperationException>(() => new VariableCurrentValue().ProvideIn<ICharacterContext>(Player));
        Assert.Throws<InvalidCastException>(() => reader.ProvideIn<IMapBarricadeNodeContext>(new PersistentPlayer().Barricade));
    }
}
