/*
 * Builds a game holding one team, whose player joins in the constructor, and gives derived tests
 * helpers to add enemies, equip skills and pass time. xUnit creates the class anew for each test,
 * so each starts with its own game, team and player.
 */
namespace OskelShared.Tests;

/// <summary>A battle with a team of one player, stepped by hand.</summary>
public abstract class BattleTest
{
    protected readonly BattleGameContext Game = new(null, new MissionObjectiveLogService()) { MatchId = "match" };
    protected readonly TeamContext Team = new();
    protected readonly TestPlayer Player = new("ada");

    protected BattleTest()
    {
        Game.AddCharacter(Team);
        Join(Player);
    }

    protected void Join(TestPlayer player)
    {
        player.Health = player.StartingHealth;
        Team.AddTeamMember(player);
        // The team's starting health is the sum of its members', so it is read after the member is
        // added: 200 with two players of 100.
        Team.Health = Team.StartingHealth;
    }

    protected EnemyNpcContext AddEnemy(float health = 200, params GearWithLevel[] gear)
    {
        var enemy = new EnemyNpc { Id = "enemy", StartingHealth = new FloatValue(health), EquipmentAndLevels = [.. gear] };
        var context = (EnemyNpcContext)enemy.CreateNewContext(Game);
        Game.AddCharacter(context);
        return context;
    }

    protected SkillContext Equip(CharacterContext character, Skill skill)
    {
        var gear = new Gear { Id = "gear", Skills = [skill] }.CreateNewContext(character, 1);
        character.Equipment.Add(gear);
        return gear.Skills[0];
    }

    protected void Frames(int count, double seconds = 1)
    {
        for (var i = 0; i < count; i++)
            Game.Update(TimeSpan.FromSeconds(seconds));
    }

    protected static IntValue Int(int value) => new(value);
}
