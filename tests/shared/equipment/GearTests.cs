/*
 * Checks gear: its level table, skill descriptions, the digest for the backend, loadout validation
 * and the faults found in badly made gear. Table tests use a small three-row gear built here,
 * while skill tests read real gear from the content store. xUnit makes a new instance for each
 * test case, so a test may change the gear's rows without touching the others.
 */
namespace OskelShared.Tests;

public sealed class GearTests : IDisposable
{
    private readonly Gear gear = new()
    {
        Id = "7a110013-0000-4000-8000-000000000002",
        GearLevels = [new() { ExperiencePoints = 0 }, new() { ExperiencePoints = 100 }, new() { ExperiencePoints = 300 }],
        Skills = [],
    };

    /// <summary>
    /// Keeps the game's content registered while a test runs, so that the loadout request can
    /// resolve gear ids; Dispose ends it.
    /// </summary>
    private readonly TestContent content = GameContent.Register();

    public void Dispose() => content.Dispose();

    /// <summary>
    /// Levels count from 1 and rows from 0, so level 2 is row 1. Levels below 1 take the first row
    /// and levels past the end the last.
    /// </summary>
    [Theory, InlineData(-5, 0), InlineData(0, 0), InlineData(2, 1), InlineData(9, 2)]
    public void A_level_beyond_the_table_takes_the_nearest_row(int level, int row) =>
        Assert.Same(gear.GearLevels[row], gear.GetGearFromLevel(level));

    /// <summary>
    /// The level is one more than the number of rows whose points are reached: 50 reaches just the
    /// row at 0 and gives 2, while 1000 reaches all three and gives 4, one past the table.
    /// </summary>
    [Theory, InlineData(50, 2), InlineData(100, 3), InlineData(1000, 4)]
    public void Experience_leads_to_a_level(int experience, int level) => Assert.Equal(level, gear.GetLevelFromXP(experience));

    [Fact]
    public void The_first_level_costs_nothing_and_the_second_starts_from_there()
    {
        // Formatting resets the first row to 0, and a row's minimum is the points of the row
        // before it. Without the reset the second minimum would be 50.
        gear.GearLevels[0].ExperiencePoints = 50;
        gear.FormatGearLevels();
        Assert.Equal([0, 0, 100], gear.GearLevels.Select(row => row.MinimumExperiencePoints));
    }

    /// <summary>
    /// The hex digits are read in written order, with 7a the most significant. Guid.ToByteArray
    /// swaps bytes in the first groups, so using it directly would give another number.
    /// </summary>
    [Fact]
    public void The_id_is_one_number_as_well() => Assert.Equal("162254086037690218575650169763282288642", gear.IdAsU128Str);

    [Theory, InlineData("gear/GaleCleats"), InlineData("gear/HushShell")]
    public void Skills_are_described_from_fast_to_slow(string id)
    {
        var skills = GameContent.Store.Get<Gear>(id).GatherSkillsMetadatas(3);

        Assert.Equal([RunPace.Fast, RunPace.Normal, RunPace.Slow], skills.Select(skill => skill.ActivationPace));
        Assert.All(skills, skill => Assert.NotEqual(PlayerRole.None, skill.SkillType));
    }

    [Fact]
    public void A_skill_grows_with_its_gear()
    {
        var kick = GameContent.Store.Get<Gear>("gear/GaleCleats").GatherSkillsMetadatas(11)[0];

        // These numbers come from the authored gear at level 11, so rebalancing that gear means
        // updating them.
        Assert.Equal((36, 2, 20), (kick.EffectAmount, kick.EffectInterval!.Value.TotalSeconds, kick.MaxDuration!.Value.TotalSeconds));
    }

    [Fact]
    public void The_backend_hears_of_the_levels_that_can_be_bought()
    {
        var digest = new GearExtraDataMap([gear, new Gear { Id = "plain", GearLevels = [new()], Skills = [], IsDefault = true }]).GearDataMap;

        // The starting row at 0 points is left out, which is why gear with a single row has no
        // level configs at all.
        Assert.Equal([100, 300], digest[gear.Id].GearLevelConfigs.Select(level => level.ExperiencePoints));
        Assert.Empty(digest["plain"].GearLevelConfigs);
        Assert.True(digest["plain"].IsUnlockedByDefault);
    }

    /// <summary>
    /// An instance id alone is enough. A gear id is checked first for its form and then for
    /// existence; a null refusal means that validation found nothing.
    /// </summary>
    [Theory]
    [InlineData(null, null, "GearId is required when GearItemInstanceId is not specified.")]
    [InlineData(null, "instance", null)]
    [InlineData("cleats", null, "InvalidParams|Invalid gear id.")]
    [InlineData("7a110013-0000-4000-8000-000000000099", null, "ItemNotFound|Gear not found for id.")]
    [InlineData("7a110013-0000-4000-8000-000000000001", null, null)]
    public void A_loadout_names_gear_that_exists(string? gearId, string? instance, string? refusal)
    {
        var request = new SetPlayerRoleAndLoadoutRequest { RoleId = "7a110014-0000-4000-8000-000000000001", GearId = gearId, GearItemInstanceId = instance };

        CustomValidator.TryValidateObject(request, out var results, null);

        Assert.Equal(refusal, results.FirstOrDefault()?.ErrorMessage);
    }

    [Fact]
    public void Faults_of_gear_are_named()
    {
        var broken = new Gear
        {
            Id = "broken",
            Tags = [Gear.NpcGearTag],
            IsDefault = true,
            IsInitialGearForNewPlayers = true,
            Skills = [new()],
            GearLevels = [new(), new() { ExperiencePoints = 20 }, new() { ExperiencePoints = 20 }],
        };

        Assert.Equal(
        [
            "Gear cannot be 'default' when the tags contain the 'NpcGear' tag.",
            "This gear cannot be the initial gear equipped for new players when its tags contains the 'NpcGear' tag.",
            "Experience points required to reach level 3 must be greater than the 20 experience points required to reach level 2",
        ], broken.Check());
    }
}
