/*
 * Fires triggers from game, character, skill and objective contexts and checks where their effects
 * land. A plain variable is stored on the character that the context leads to, a global one on the
 * game, and `Read` and `Remembered` look into those stores directly. For the objective index, the
 * test supplies the static hooks itself in place of a running battle.
 */
namespace OskelShared.Tests;

public class BattleTriggerTests : BattleTest
{
    private readonly VariableDefinition own = new() { Id = "own", StartingValue = Int(1) };
    private readonly GlobalVariableDefinition global = new() { Id = "global", StartingValue = Int(2) };

    [Fact]
    public void A_variable_is_written_where_it_lives()
    {
        var skill = Equip(Player, new Skill());

        // The order matters: the skill's trigger copies the global value while it is still 2 and
        // stores it on the skill's owner. After the second trigger it would copy 9.
        new SetVariableTrigger { SetVariable = own, ValueFromVariable = global }.FireIn(skill);
        new SetVariableTrigger { SetVariable = global, To = SetVariableTrigger.ValueType.Value, Value = Int(9) }.FireIn<ICharacterContext>(Player);

        Assert.Equal((2, 9), (Read(Player, own), Read(Game, global)));
    }

    [Fact]
    public void A_spawned_character_can_be_remembered()
    {
        var lamp = new GenericCharacter { Id = "lamp" };

        new SpawnCharacterTrigger { CharacterToSpawn = lamp }.FireIn<IGameContext>(Game);
        new SpawnCharacterTrigger { CharacterToSpawn = lamp, Variable = own }.FireIn<ICharacterContext>(Player);
        new SpawnCharacterTrigger { CharacterToSpawn = lamp, Variable = global }.FireIn<ICharacterContext>(Player);

        // The first lamp has no variable, so the expected list takes it from `Characters[1]`; the
        // other two must be the very contexts that were remembered.
        Assert.Equal([Team, Game.Characters[1], Remembered(Player, own)!, Remembered(Game, global)!], Game.Characters);
    }

    [Fact]
    public void An_enemy_objective_brings_its_enemy_and_removes_it()
    {
        var fight = (ObjectiveContext)new EnemyObjective { Enemy = new EnemyNpc { Id = "moth" } }.CreateNewContext(Team, TimeSpan.Zero);
        var gather = (ObjectiveContext)new CollectionObjective().CreateNewContext(Team, TimeSpan.Zero);

        // A collection objective has no enemy, so this trigger adds no character.
        new SpawnEnemyObjectiveTrigger { Variable = global }.FireIn(gather);
        Assert.Equal([Team], Game.Characters);
        new SpawnEnemyObjectiveTrigger { Variable = global }.FireIn(fight);
        Assert.Equal("moth", ((EnemyNpcContext)Remembered(Game, global)!).CharacterId);
        new RemoveAllNPCsTrigger().FireIn(fight);

        Assert.Equal([Team], Game.Characters);
        new RemoveAllNPCsTrigger().FireIn(new SkillContext());  // a context without an owner
    }

    [Fact]
    public void A_character_joins_the_team()
    {
        var lamp = new GenericCharacter().CreateNewContext(Game);
        Game.AddCharacter(lamp);

        new AddCharacterToTeamTrigger { CharacterToAdd = new CharacterContextValue(lamp) }.Fire(Team);
        // A value without a character leaves the members as they are.
        new AddCharacterToTeamTrigger { CharacterToAdd = new CharacterContextValue() }.Fire(Team);

        Assert.Equal([Player, lamp], Team.Members);
        Assert.Same(Team, lamp.Owner);
    }

    /// <summary>
    /// The hook returns the index of the next entry, so counting starts one lower: with 3 stored,
    /// incrementing by 2 gives 2 + 2 = 4 and decrementing by 1 gives 2 - 1 = 1. Setting ignores the
    /// live index.
    /// </summary>
    [Theory]
    [InlineData(ObjectiveIndexOperation.SetObjectiveIndex, 0, 0)]
    [InlineData(ObjectiveIndexOperation.IncrementObjectiveIndex, 1, 3)]
    [InlineData(ObjectiveIndexOperation.IncrementObjectiveIndex, 2, 4)]
    [InlineData(ObjectiveIndexOperation.DecrementObjectiveIndex, 1, 1)]
    [InlineData(ObjectiveIndexOperation.EndGame, 0, -99)]
    public void The_next_objective_is_counted_from_the_live_one(ObjectiveIndexOperation operation, int value, int expected)
    {
        var index = 3;  // the current objective is at index 2
        ChangeObjectiveIndexTrigger.GetObjectiveIndex = () => index;
        ChangeObjectiveIndexTrigger.SetObjectiveIndex = next => index = next;
        ChangeObjectiveIndexTrigger.EndTheGame = () => index = -99;

        new ChangeObjectiveIndexTrigger { Operation = operation, Value = value }.FireIn<IGameContext>(Game);

        Assert.Equal(expected, index);
    }

    private static int Read(IVariableContext store, VariableDefinition variable) => ((IntValue)store.GetValue(variable)!).Value;

    private static ICharacterContext? Remembered(IVariableContext store, VariableDefinition variable) =>
        (store.GetValue(variable) as CharacterContextValue)?.Value;
}
