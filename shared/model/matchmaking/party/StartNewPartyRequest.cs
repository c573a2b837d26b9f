/*
 * Starts a party, with the mission area as an optional choice.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Matchmaking.Party;

public class StartNewPartyRequest : BaseJsonObject
{
    [MustBeValidGuid(AllowNull = true, ErrorMessage = MissionAreaRules.Invalid)]
    [GameDataExists(typeof(MissionArea), ErrorMessage = MissionAreaRules.Invalid)]
    [ValidationMethod(nameof(MissionAreaMustBeEnabledIfSpecified))]
    public string? MissionAreaId { get; set; }

    /// <summary>
    /// ValidationMethod refers to this by name, and the check itself is shared with the other party
    /// requests.
    /// </summary>
    public ValidationResult? MissionAreaMustBeEnabledIfSpecified() => MissionAreaRules.MustBeEnabledIfSpecified(MissionAreaId);
}
