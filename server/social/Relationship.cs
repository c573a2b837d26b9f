namespace Trailvex.Server;

/// <summary>How one player stands to another.</summary>
/// <param name="Type">As the one who asks may see it.</param>
/// <param name="IsBlockedByOther">Never shown: to a blocked player the other one isn't there.</param>
public sealed record Relationship(PlayerRelationshipType Type, bool IsStartedByOther, bool IsBlockedByOther)
{
    public static readonly Relationship None = new(PlayerRelationshipType.None, false, false);
}
