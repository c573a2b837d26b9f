namespace Trailvex.Server;

/// <summary>One player's relationship to another.</summary>
/// <param name="Type">The type as the caller may see it.</param>
/// <param name="IsBlockedByOther">Never sent to clients: to a blocked player the other one doesn't exist.</param>
public sealed record Relationship(PlayerRelationshipType Type, bool IsStartedByOther, bool IsBlockedByOther)
{
    public static readonly Relationship None = new(PlayerRelationshipType.None, false, false);
}
