/*
 * Carries the id of the match to look up, which must be a GUID.
 */
namespace OskelShared.Package.Model.Matchmaking;

public class GetMatchByIdRequest : BaseJsonObject
{
    [MustBeValidGuid(ErrorMessage = "Invalid match id.")]
    public string? MatchId { get; set; }
}
