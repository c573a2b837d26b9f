/*
 * Checks the values that game content uses to read a character, its team, skills, gear and
 * objectives. Read asks a value for its result in a context and compares its text, so one value
 * can be tried from a skill, a character, a team or the whole game. The tests set up state on the
 * battle fixture's Player, Team and Game before they read. A reader with no answer gives the
 * shared NullValue, whose text is "(null)", while some numeric readers have a default instead.
 */
namespace OskelShared.Tests;

public class CharacterReaderTests : BattleTest
{
    private static readonly Gear cleats = new() { Id = "cleats", Name = "GaleCleats", Role = new Role { Id = "attacker" } };

    /// <summary>
    /// C comes from the declared type of the argument, not from the object. Calls therefore name
    /// ICharacterContext or IGameContext where the concrete class would select another context
    /// type.
    /// </summary>
    private static string? Read<C>(IValue value, C context) => value.ProvideIn(context)?.DescribeValue;

    [Fact]
    public void A_skill_reads_the_character_that_owns_it()
    {
        Player.ThreadSafeRunDistance.Add(2.5f);
        Player.BaselinePace = 11;
        Player.Health = 60;
        var skill = Equip(Player, new Skill { Name = "GaleKick" });
        skill.LastImpact = 12;

        Assert.Equal("60", Read(new ThisCharactersHealthValue(), skill));
        Assert.Equal("2.5", Read(new ThisCharactersRunDistance(), skill));
        Assert.Equal("11", Read(new ThisCharactersBaselinePace(), skill));
        Assert.Equal("12", Read(new ThisCharactersLastEffectValue(), skill));
        Assert.Equal("Skill(\"GaleKick\")", Read(new ThisSkillValue(), skill));
        Assert.Equal("100", Read<ICharacterContext>(new TeamHealthValue(), Player));
        // An objective has no health of its own; the value is reached through its Owner.
        Assert.Equal("100", Read(new ThisCharacterTeamMaxHealthValue(), new ObjectiveContext { Owner = Team }));
    }

    [Fact]
    public void Enemies_run_no_distance_and_have_no_team()
    {
        ICharacterContext enemy = AddEnemy();
        Assert.Equal("200", Read(new ThisCharactersHealthValue(), enemy));
        // Assert.Same asks for the shared instance itself, not just for something that reads as
        // null.
        Assert.All<IValue>(
            [
                new ThisCharactersRunDistance(),
                new ThisCharactersBaselinePace(),
                new TeamHealthValue(),
                new ThisCharactersGear(),
                new RandomCharacterSkillValue(),
            ],
            reader => Assert.Same(NullValue.Instance, reader.ProvideIn(enemy)));
        // These two fall back to numbers, so formulas built on rarity or level still work for
        // enemies.
        Assert.Equal("0", Read(new ThisCharactersEquippedGearRarity(), enemy));
        Assert.Equal("1", Read(new ThisCharactersPlayerLevel(), enemy));
    }

    [Fact]
    public void Only_stopped_skills_can_be_drawn()
    {
        var kick = Equip(Player, new Skill { Name = "Kick" });
        Equip(Player, new Skill { Name = "Step" });
        Assert.Equal(["Skill(\"Kick\")", "Skill(\"Step\")"], Drawn());

        // The skill on cooldown stays the context of the draw, but can no longer be its result.
        kick.CurrentState = SkillContext.State.Cooldown;
        Assert.Equal(["Skill(\"Step\")"], Drawn());

        // With two skills to draw from, 100 even draws practically always show both. Distinct and
        // Order turn the random sequence into a list that can be compared.
        IEnumerable<string?> Drawn() => Enumerable.Range(0, 100).Select(_ => Read(new RandomCharacterSkillValue(), kick)).Distinct().Order();
    }

    /// <summary>
    /// Averages of 1.5, 2.5 and 3.5 become 2, 2 and 4: a half goes to the even neighbour, not
    /// always upwards.
    /// </summary>
    [Theory]
    [InlineData(1, 2, "2")]
    [InlineData(2, 3, "2")]
    [InlineData(3, 4, "4")]
    public void Average_levels_are_rounded_to_even(int first, int second, string average)
    {
        Player.EternalPlayerContext = new PersistentPlayer { PlayerLevel = first }.Context;
        Join(new TestPlayer("bo") { EternalPlayerContext = new PersistentPlayer { PlayerLevel = second }.Context });
        // An enemy in the game must not enter the average of the human players.
        AddEnemy();
        Assert.Equal(average, Read<IGameContext>(new AverageHumanPlayerLevel(), Game));
        Assert.Equal(average, Read<ICharacterContext>(new AverageHumanPlayerLevel(), Player));
    }

    [Fact]
    public void A_bot_has_the_level_of_its_personality()
    {
        var bot = new RunBotSession(Stub.Of<IBotAIContext>(new { Personality = new BotPersonality { BotPlayerLevel = new IntValue(9) } }));
        Team.AddTeamMember(bot);
        bot.Equipment.Add(cleats.CreateNewContext(bot, 8));
        Assert.Equal("9", Read<ICharacterContext>(new ThisCharactersPlayerLevel(), bot));
        Assert.Equal("0", Read<ICharacterContext>(new ThisCharactersPlayerExp(), bot));
        // The bot's level of 9 and its gear at 8 are left out of both averages, which stay at 1
        // for the human player.
        Assert.Equal("1", Read<IGameContext>(new AverageHumanPlayerLevel(), Game));
        Assert.Equal("1", Read<IGameContext>(new AverageHumanPlayerGearLevel(), Game));
    }

    [Fact]
    public void Gear_is_read_with_its_level_and_role()
    {
        Player.Equipment.Add(cleats.CreateNewContext(Player, 4));
        // The same gear twice, at different levels: the one added first is read as current, while
        // the maximum looks at both.
        Player.Equipment.Add(cleats.CreateNewContext(Player, 7));
        ICharacterContext player = Player;
        Assert.Equal("Gear(\"GaleCleats\")", Read(new ThisCharactersGear(), player));
        Assert.Equal("4", Read(new ThisCharactersCurrentGearLevel(), player));
        Assert.Equal("7", Read(new ThisCharactersMaximumGearLevel(), player));
        Assert.True(new RoleValue(cleats.Role).IsEqualTo(new RoleOfGear(new ThisCharactersGear()).ProvideIn(player)));
        Assert.Same(NullValue.Instance, new RoleOfGear(new ItemValue(new Item())).ProvideIn(player));

        var enemy = AddEnemy();
        enemy.Equipment.Add(cleats.CreateNewContext(enemy, 2));
        // Counts the player's current level of 4, not the maximum of 7; with the enemy's 2 the
        // average would be 3.
        Assert.Equal("4", Read<IGameContext>(new AverageHumanPlayerGearLevel(), Game));
    }

    [Theory]
    [InlineData(0, "-1")]
    [InlineData(1, "10")]
    [InlineData(4, "10")]
    [InlineData(5, "50")]
    [InlineData(12, "-1")]
    public void A_table_gives_the_row_that_the_gear_has_reached(int level, string value)
    {
        // The rows are out of order on purpose of the search: the highest level reached wins, so
        // level 4 gets the row for 1. Of two rows for 5 the first counts. Level 12 reaches the row
        // for 10, whose missing value gives the default of -1, as does level 0, which reaches no
        // row.
        var table = new ValueBasedOnGearLevel([new(5, Int(50)), new(1, Int(10)), new(5, Int(51)), new(10, null)], Int(-1));
        var skill = Equip(Player, new Skill());
        skill.SkillGearContext!.Level = level;
        Assert.Equal(value, Read(table, skill));
    }

    [Fact]
    public void Objectives_are_counted_for_the_team_and_for_each_player()
    {
        // The log stores only ids, and these assets tell which of them are enemy objectives.
        // "unknown" has no asset, so it counts in the totals but not among the enemies.
        using var content = new TestContent(new EnemyObjective { Id = "moth" }, new CollectionObjective { Id = "seeds" });
        Game.ObjectiveLog!.AddObjectiveLog(new("moth", true, 500, ["ada", "bo"]));
        Game.ObjectiveLog.AddObjectiveLog(new("moth", true, 500, ["bo"]));
        Game.ObjectiveLog.AddObjectiveLog(new("moth", false, 0, ["ada"]));
        Game.ObjectiveLog.AddObjectiveLog(new("seeds", true, 200, ["ada"]));
        Game.ObjectiveLog.AddObjectiveLog(new("unknown", true, 200, ["ada"]));

        // Attempts cover the whole log, even the entry that lists only "bo".
        Assert.Equal("5", Read<ICharacterContext>(new NumberOfObjectivesAttempted(), Player));
        Assert.Equal("3", Read<IGameContext>(new NumberOfEnemyObjectivesAttempted(), Game));
        // Four entries succeeded, and the team gets them all. The player gets the three that list
        // "ada": one moth, the seeds and the unknown one.
        Assert.Equal("4", Read<ICharacterContext>(new NumberOfSuccessfullyCompletedObjectives(), Team));
        Assert.Equal("3", Read<ICharacterContext>(new NumberOfSuccessfullyCompletedObjectives(), Player));
        Assert.Equal("2", Read<IGameContext>(new NumberOfEnemyObjectivesCompletedSuccessfully(), Game));
        Assert.Equal("1", Read<ICharacterContext>(new NumberOfEnemyObjectivesCompletedSuccessfully(), Player));
        Assert.Equal("(null)", Read<ICharacterContext>(new NumberOfSuccessfullyCompletedObjectives(), AddEnemy()));
    }

    [Fact]
    public void A_character_outside_a_battle_has_nothing_to_count()
    {
        ICharacterContext stranger = new TestPlayer("bo");
        // Without a game the answer is null rather than 0, so it can't be mistaken for a battle
        // without objectives.
        Assert.All<IValue>(
            [new NumberOfObjectivesAttempted(), new NumberOfSuccessfullyCompletedObjectives(), new AverageHumanPlayerLevel()],
            reader => Assert.Same(NullValue.Instance, reader.ProvideIn(stranger)));
    }

    [Theory]
    [InlineData(AmountOfSkillActiveTimeThisSkillUsed.Mode.ExactTimeSeconds, "0.125")]
    [InlineData(AmountOfSkillActiveTimeThisSkillUsed.Mode.Proportion, "0.125")]
    [InlineData(AmountOfSkillActiveTimeThisSkillUsed.Mode.ExactPercentage, "12.5")]
    [InlineData(AmountOfSkillActiveTimeThisSkillUsed.Mode.RoundedIntegerPercentage, "12")]
    public void The_time_a_skill_was_active(AmountOfSkillActiveTimeThisSkillUsed.Mode mode, string amount)
    {
        var skill = Equip(Player, new Skill());
        // With a maximum of one second, the exact time and the proportion are both 0.125. As a
        // percentage that is 12.5, which rounds to the even 12.
        skill.CurrentMaxActiveTime = TimeSpan.FromSeconds(1);
        skill.TotalTimeElapsed = TimeSpan.FromSeconds(0.125);
        Assert.Equal(amount, Read(new AmountOfSkillActiveTimeThisSkillUsed(mode), skill));

        // An unlimited skill has no maximum to compare with, and even the mode for exact time then
        // gives null.
        skill.TheSkill = new Skill { IsUnlimited = true };
        Assert.Equal("(null)", Read(new AmountOfSkillActiveTimeThisSkillUsed(mode), skill));
    }
}
