using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Model.Social;

/// <summary>One page of players.</summary>
public class PlayerRelationshipsResponse : BaseJsonObject
{
    public uint TotalCount { get; set; }

    [AllowNull]
    public List<PlayerRelationshipDetail> Relationships { get => field ??= []; set; }

    public PlayerRelationshipType RelationshipType { get; set; }

    /// <summary>The token for the next page; null on the last one.</summary>
    public string? ContinuationToken { get; set; }
}
