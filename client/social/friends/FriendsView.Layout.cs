using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

public partial class FriendsView : ILayout<FriendsView>
{
    /// <summary>The button of the empty list, for the screen to bind.</summary>
    internal Button findPlayersButton = null!;

    public static Element Layout(FriendsView v)
    {
        var find = Parts.Button("Find players", (Action?)null, Look.Main, "search").As(out v.findPlayersButton);
        var notice = Parts.Empty("runners/tobi", "No friends yet. The trail is shorter with company.", find).Inactive();
        v.noFriendsView = notice.Object;
        return v.Faded(v.OwnScroll(v.Rows<FriendsListItem>(), v.LoadingRows(4), notice, PullHint()));
    }

    /// <summary>The button that opens the friend requests, for the screen's top bar.</summary>
    internal Element RequestsButton()
    {
        var badge = Parts.Badge(Palette.Night);
        (requestsNotificationBlip, friendRequestCountText) = (badge.Object, badge.Object.GetComponentInChildren<Label>(includeInactive: true));
        return Parts.IconButton("mail", OnOpenFriendRequestsButton, Look.QuietOnNight, badge).Name("Requests");
    }
}
