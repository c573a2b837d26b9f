namespace OskelShared.Package.Model.Social;

/// <summary>A player and how he stands to the one who asks.</summary>
public class PlayerRelationshipResponse : PlayerRelationshipDetail
{
    public PlayerRelationshipType RelationshipType { get; set; }
}
