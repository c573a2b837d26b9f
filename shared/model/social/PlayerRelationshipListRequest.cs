/*
 * Asks for one page of a list of players.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Social;

public class PlayerRelationshipListRequest : BaseJsonObject
{
    /// <summary>
    /// Both limits are valid. An unset size is 0 and fails, so callers have to choose one.
    /// </summary>
    [Range(25d, 250d, ErrorMessage = "Page size must be between 25 and 250.")]
    public uint PageSize { get; set; }

    /// <summary>Null for the first page.</summary>
    public string? ContinuationToken { get; set; }
}
