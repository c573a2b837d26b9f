/*
 * Tells how two players are related; None is zero and so the default.
 */
namespace OskelShared.Package.Model.Social;

public enum PlayerRelationshipType
{
    None = 0,
    FriendRequest = 1,
    Friends = 2,
    Blocked = 3,
}
