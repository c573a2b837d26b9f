/*
 * Holds the authored gear, skill, level and map tables to fixed formulas, so a changed number in
 * the content fails here until the rule is changed with it. Each test registers the whole game
 * content through the field and releases it in Dispose. The gear tests start from PlayerGear, and
 * AmountsOf turns a table by gear level into plain numbers.
 */
namespace OskelShared.Tests;

/// <summary>The balance rules that the content's tables must follow.</summary>
public sealed class BalanceTests : IDisposable
{
    private readonly TestContent content = GameContent.Register();

    public void Dispose() => content.Dispose();

    [Fact]
    public void Gear_grows_evenly_over_twenty_levels()
    {
        // Health at level 1 and the gain per level. Gear with a role that is not listed here fails
        // the lookup.
        var health = new Dictionary<PlayerRole, (int First, int Step)>
        {
            [PlayerRole.Attacker] = (108, 12),
            [PlayerRole.Defender] = (150, 20),
            [PlayerRole.Healer] = (132, 12),
        };

        foreach (var gear in PlayerGear)
        {
            var (first, step) = health[gear.Role!.RoleType];
            // Rows are experience, health and cost. For an attacker, level 1 is (0, 108, 0), level
            // 2 is (8, 120, 50) and level 20 is (44, 336, 500). Comparing whole sequences also
            // demands exactly twenty rows.
            Assert.Equal(
                Enumerable.Range(1, 20).Select(level => (level == 1 ? 0 : 4 + 2 * level, first + step * (level - 1), level == 1 ? 0 : 25 * level)),
                gear.GearLevels.Select(row => (row.ExperiencePoints, row.Health, row.Cost)));
        }
    }

    [Fact]
    public void Damage_and_healing_grow_by_a_fifth_of_the_first_level()
    {
        var tables = PlayerGear.SelectMany(gear => gear.Skills)
            .Select(skill => (skill.DisplayEffect as CharacterHealthSkillEffect)?.AmountValue)
            .OfType<ValueBasedOnGearLevel>().ToList();

        // The casts above silently drop skills with another effect or without a table, so the
        // count reveals a table that got lost. Adding such a skill means raising it.
        Assert.Equal(18, tables.Count);
        // The index starts at 0, so the factor is 1 at level 1, 1.2 at level 2 and 4.8 at level
        // 20: 10 grows to 12 and then to 48.
        foreach (var amounts in tables.Select(AmountsOf))
            Assert.All(amounts, (amount, i) => Assert.Equal(amounts[0] * (0.8 + 0.2 * (i + 1)), amount, 0.001));
    }

    [Fact]
    public void Guarding_grows_by_a_point_a_level_up_to_sixty()
    {
        var tables = PlayerGear.SelectMany(gear => gear.Skills)
            .Select(skill => (skill.DisplayEffect as HealthChangeModifier)?.MultiplierValue)
            .OfType<ValueBasedOnGearLevel>().ToList();

        Assert.Equal(6, tables.Count);
        // The multiplier falls by 0.01 a level but not below 0.4, which is a reduction of sixty
        // percent. From 0.5 it reaches that floor at level 11.
        foreach (var passed in tables.Select(AmountsOf))
            Assert.All(passed, (share, i) => Assert.Equal(Math.Max(0.4, passed[0] - 0.01 * i), share, 0.001));
    }

    [Fact]
    public void Each_player_level_takes_a_hundred_more()
    {
        var levels = Assert.Single(content.GetAllOfType<PlayerLevelUpConfig>()).LevelingEntries;

        // Thirty entries: 300, 400 and so on up to 3100, then a closing 0.
        Assert.Equal(Enumerable.Range(0, 29).Select(i => 300 + 100 * i).Append(0), levels.Select(level => level.RequiredPlayerExp));
    }

    [Fact]
    public void New_players_start_with_one_piece_of_gear_and_a_map()
    {
        Assert.Single(PlayerGear, gear => gear.IsInitialGearForNewPlayers);
        Assert.Contains(content.GetAllOfType<PathroverMap>(), map => map.DefaultMap);
    }

    /// <summary>A run ends at the next stop, and a map begins when the run that finishes the one before is over.</summary>
    [Fact]
    public void Three_runs_a_week_finish_every_following_map()
    {
        const int RunsAWeek = 3;
        // Only maps that follow another one are checked. The spawn platform is no stop to finish,
        // so it is not counted.
        foreach (var map in content.GetAllOfType<PathroverMap>().SelectMany(map => map.NextMaps))
        {
            Assert.InRange(map.elementsDict.Values.OfType<MapNode_Platform>().Count(stop => stop is not MapNode_Platform_Spawn), 1, RunsAWeek);
            Assert.True(map.TimeLimit >= TimeSpan.FromDays(8), $"{map.Name} can expire before the third run, which is on the same weekday a week later.");
        }
    }

    private IEnumerable<Gear> PlayerGear => content.GetAllOfType<Gear>().Where(gear => !gear.IsForNPC);

    private static float[] AmountsOf(ValueBasedOnGearLevel table)
    {
        // The levels must be 1 to 20 in order, because callers take index i for level i + 1.
        Assert.Equal(Enumerable.Range(1, 20), table.Entries.Select(entry => entry.Level));
        return [.. table.Entries.Select(entry => ((INumericValue)entry.Value!).AsFloat())];
    }
}
