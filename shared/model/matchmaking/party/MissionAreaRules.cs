using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Matchmaking.Party;

/// <summary>The validation shared by all requests that name a party's mission area.</summary>
internal static class MissionAreaRules
{
    public const string Invalid = "Invalid mission area id.";

    /// <summary>An unknown area passes here; another rule rejects it.</summary>
    public static ValidationResult? MustBeEnabledIfSpecified(string? missionAreaId) =>
        ContentLink<MissionArea>.Find(missionAreaId) is { Enabled: false }
            ? new ValidationResult(Invalid)
            : ValidationResult.Success;
}
