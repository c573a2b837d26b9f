using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy.Equipment;

/// <summary>One row of a gear's level table.</summary>
public class GearLevel
{
    /// <summary>Filled in by the gear from the row's position.</summary>
    [JsonIgnore, NotAuthored] public int Level;

    /// <summary>The experience that the previous level requires; filled in by the gear.</summary>
    [JsonIgnore, NotAuthored] public int MinimumExperiencePoints;

    /// <summary>Needed to reach this level.</summary>
    public int ExperiencePoints;
    public int Health = 100;
    public VirtualCurrency? Currency;

    /// <summary>The price of reaching this level.</summary>
    public int Cost;

    public bool RequiresMoreExperiencePointsThanPreviousLevel(int experiencePoints, out string errorMessage)
    {
        var passes = MinimumExperiencePoints < experiencePoints;
        errorMessage = passes ? ""
            : $"Experience points required to reach level {Level} must be greater than the {MinimumExperiencePoints} experience points required to reach "
                + $"level {Level - 1}";
        return passes;
    }
}
