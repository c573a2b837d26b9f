namespace OskelShared.Package.Utils;

public static class DistanceExtensions
{
    private static readonly Dictionary<string, float> UnitConversionFactors = new()
    {
        ["Kilometers"] = 1,
        ["Miles"] = 0.6213712f,
    };

    /// <summary>Turns kilometres into the unit that the player reads; an unknown unit leaves them as they are.</summary>
    public static double GetDistanceInPreferredUnits(double distance, string PreferredUnit) =>
        UnitConversionFactors.TryGetValue(PreferredUnit, out var factor) ? factor * distance : distance;
}
