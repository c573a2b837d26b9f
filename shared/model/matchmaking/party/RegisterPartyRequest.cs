/*
 * Registers a party by its network id, with an optional mission area.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Matchmaking.Party;

public class RegisterPartyRequest : BaseJsonObject
{
    private const string NetworkRequired = "NetworkId is required.";

    /// <summary>
    /// Required rejects null, which MinLength alone would let pass.
    /// </summary>
    [Required(ErrorMessage = NetworkRequired)]
    [MinLength(1, ErrorMessage = NetworkRequired)]
    public string? NetworkId { get; set; }

    /// <summary>
    /// Null is allowed; an area that is given must be a GUID, exist and be enabled.
    /// </summary>
    [MustBeValidGuid(AllowNull = true, ErrorMessage = MissionAreaRules.Invalid)]
    [GameDataExists(typeof(MissionArea), ErrorMessage = MissionAreaRules.Invalid)]
    [ValidationMethod(nameof(MissionAreaMustBeEnabledIfSpecified))]
    public string? MissionAreaId { get; set; }

    public ValidationResult? MissionAreaMustBeEnabledIfSpecified() => MissionAreaRules.MustBeEnabledIfSpecified(MissionAreaId);
}
