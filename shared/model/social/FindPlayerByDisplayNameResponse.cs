using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Model.Social;

/// <summary>One page of found players.</summary>
public class FindPlayerByDisplayNameResponse
{
    [AllowNull]
    public List<FindPlayerByDisplayNameRelationshipResponse> PlayerRelationshipResponses { get => field ??= []; set; }

    /// <summary>The token for the next page; null on the last one.</summary>
    public string? ContinuationToken { get; set; }
}
