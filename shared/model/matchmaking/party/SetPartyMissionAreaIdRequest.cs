/*
 * Commands a server to change the mission area of the party that has the given code.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Matchmaking.Party;

public class SetPartyMissionAreaIdRequest : BaseServerCommand
{
    [Required(ErrorMessage = GetPartyDetailsRequest.CodeRequired)]
    [MinLength(1, ErrorMessage = GetPartyDetailsRequest.CodeRequired)]
    [ValidPartyCode(ErrorMessage = GetPartyDetailsRequest.CodeInvalid)]
    public string? PartyCode { get; set; }

    /// <summary>
    /// Null is allowed here, unlike for the party code.
    /// </summary>
    [MustBeValidGuid(AllowNull = true, ErrorMessage = MissionAreaRules.Invalid)]
    [GameDataExists(typeof(MissionArea), ErrorMessage = MissionAreaRules.Invalid)]
    [ValidationMethod(nameof(MissionAreaMustBeEnabledIfSpecified))]
    public string? MissionAreaId { get; set; }

    /// <summary>
    /// Rejects an area that is found but disabled; an unknown one is left to GameDataExists.
    /// </summary>
    public ValidationResult? MissionAreaMustBeEnabledIfSpecified() => MissionAreaRules.MustBeEnabledIfSpecified(MissionAreaId);
}
