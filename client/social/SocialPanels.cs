/*
 * Ties the path of each social screen to its controller and view types, both on the main stack.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

[Panels]
public static class SocialPanels
{
    [Panel<PlayerRelationshipsPVC, PlayerRelationshipsPV>(StackName.Main)]
    public const string Friends = "panels/Friends";

    [Panel<FriendRequestsPVC, FriendRequestsPV>(StackName.Main)]
    public const string FriendRequests = "panels/FriendRequests";
}
