/*
 * Adds to a found player's relationship whether the other player started it.
 */
namespace OskelShared.Package.Model.Social;

public class FindPlayerByDisplayNameRelationshipResponse : PlayerRelationshipResponse
{
    public bool StartedByOtherPlayer { get; set; }
}
