/*
 * Asks for a party by its code, which must be given and valid.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Matchmaking.Party;

public class GetPartyDetailsRequest : BaseJsonObject
{
    /// <summary>
    /// Internal, as SetPartyMissionAreaIdRequest reports the same messages.
    /// </summary>
    internal const string CodeRequired = "PartyCode is required.";
    internal const string CodeInvalid = "PartyCode is invalid.";

    [Required(ErrorMessage = CodeRequired)]
    [MinLength(1, ErrorMessage = CodeRequired)]
    [ValidPartyCode(ErrorMessage = CodeInvalid)]
    public string? PartyCode { get; set; }
}
