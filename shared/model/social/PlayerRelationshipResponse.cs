namespace OskelShared.Package.Model.Social;

/// <summary>A player's relationship to the caller.</summary>
public class PlayerRelationshipResponse : PlayerRelationshipDetail
{
    public PlayerRelationshipType RelationshipType { get; set; }
}
