using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Matchmaking.Party;

/// <summary>What every request that names a party's mission area has in common.</summary>
internal static class MissionAreaRules
{
    public const string Invalid = "Invalid mission area id.";

    /// <summary>An unknown area passes: that it must exist is a rule of its own.</summary>
    public static ValidationResult? MustBeEnabledIfSpecified(string? missionAreaId) =>
        ContentLink<MissionArea>.Find(missionAreaId) is { Enabled: false }
            ? new ValidationResult(Invalid)
            : ValidationResult.Success;
}
