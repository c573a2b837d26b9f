/*
 * Finds the mistakes in a gear's content and numbers its level table. Check chains the flag, level
 * and skill checks and then those of the base class; all are lazy, so each runs only when the
 * caller reads that far. The level check also writes to the rows, because it numbers the table
 * before it compares them.
 */
namespace OskelShared.Package.Model.Economy.Equipment;

public partial class Gear
{
    /// <summary>Numbers the level table.</summary>
    public void FormatGearLevels()
    {
        // Must come before the loop, since row 2 copies its minimum from row 1. Experience of 5,
        // 100, 250 becomes 0, 100, 250, with levels 1, 2, 3 and minimums 0, 0, 100.
        if (GearLevels.Count > 0)
            GearLevels[0].ExperiencePoints = 0;
        for (var i = 0; i < GearLevels.Count; i++)
        {
            GearLevels[i].Level = i + 1;
            GearLevels[i].MinimumExperiencePoints = i == 0 ? 0 : GearLevels[i - 1].ExperiencePoints;
        }
    }

    public override IEnumerable<string> Check()
    {
        if (Skills is not { Count: > 0 })
            yield return "Gear needs at least one skill.";
        if (GearLevels is not { Count: > 0 })
            yield return "Gear needs at least one level.";

        foreach (var problem in CheckFlags().Concat(CheckLevels()).Concat(CheckSkills()).Concat(base.Check()))
            yield return problem;
    }

    private IEnumerable<string> CheckFlags()
    {
        // The three pairs are tested separately, so a gear with all three settings gets three
        // messages.
        if (IsForNPC && IsDefault)
            yield return "Gear cannot be 'default' when the tags contain the 'NpcGear' tag.";
        if (IsForNPC && DevOnly)
            yield return "Gear cannot be 'Dev Only' when the tags contain the 'NpcGear' tag.";
        if (IsDefault && DevOnly)
            yield return "Gear cannot be 'Dev Only' when the tag is also 'Default'.";

        if (!IsInitialGearForNewPlayers)
            yield break;
        // NPC gear gets only this message, since advice to make it default would contradict the
        // check above.
        if (IsForNPC)
            yield return "This gear cannot be the initial gear equipped for new players when its tags contains the 'NpcGear' tag.";
        else if (!IsDefault)
            yield return "The initial gear granted to new players must also be unlocked by default. Please set the 'IsDefault' flag to true.";
    }

    private IEnumerable<string> CheckLevels()
    {
        // The comparison reads each row's minimum and level, so they must be up to date first.
        FormatGearLevels();
        // The first row is skipped because its 0 can't exceed its own minimum of 0. After a row of
        // 100, another 100 fails and 101 passes.
        foreach (var row in GearLevels.Skip(1))
            if (!row.RequiresMoreExperiencePointsThanPreviousLevel(row.ExperiencePoints, out var error))
                yield return error;
    }

    private IEnumerable<string> CheckSkills()
    {
        if (IsForNPC || Skills is not { Count: > 1 })
            yield break;

        if (Skills.Find(skill => !skill.EquipableByPlayer) is { } unfit)
            yield return $"Skill {unfit.Name} cannot be added its not set to be equippable by a player!";

        var seen = new HashSet<RunPace>();
        // Add returns false for a pace already seen, so Find stops at the first repeat. The list
        // is sorted by pace and keeps the order of equals: with Fast, Slow, Fast, the third skill
        // is named.
        if (GatherSkillsMetadatas(1).Find(metadata => !seen.Add(metadata.ActivationPace)) is { } repeated)
            yield return $"Skill {repeated.Skill?.Name} cannot be added since it uses {repeated.ActivationPace} as its pace, "
                + "which is already used by another skill on this gear!";
    }
}
