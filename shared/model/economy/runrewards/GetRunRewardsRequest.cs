/*
 * Asks for the rewards of one match, with the match id checked by attributes.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Economy;

public class GetRunRewardsRequest : BaseJsonObject
{
    private const string invalidMatchId = "Invalid match id.";

    /// <summary>
    /// MinLength accepts null, so Required has to catch it; each rule gives the same message.
    /// </summary>
    [Required(ErrorMessage = invalidMatchId)]
    [MinLength(1, ErrorMessage = invalidMatchId)]
    [MustBeValidGuid(ErrorMessage = invalidMatchId)]
    public string? MatchId { get; set; }
}
