namespace OskelShared.Package.Model.Social;

/// <summary>A player's relation to the one who asks.</summary>
public class PlayerRelationshipResponse : PlayerRelationshipDetail
{
    public PlayerRelationshipType RelationshipType { get; set; }
}
