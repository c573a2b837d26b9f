/*
 * Builds the friend requests screen, with both lists and their loading rows stacked in one scroll
 * view. Layout creates the two handlers first, because the scroll content is built through them,
 * and then gives both the same scroll view and refresh icon. The end of a drag goes to the view
 * instead of a handler, so that one pull refreshes both lists.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

[Template("ui/FriendRequests")]
public partial class FriendRequestsPV : ILayout<FriendRequestsPV>
{
    public static Element Layout(FriendRequestsPV v)
    {
        // The handlers are siblings of the scroll view, so that their rows' menus open outside it.
        var handlers = Ui.Layer().With(out v.receivedFriendRequestsListHandler).With(out v.sentFriendRequestsListHandler);
        var (received, sent) = (v.receivedFriendRequestsListHandler, v.sentFriendRequestsListHandler);
        var notice = Parts.Empty("runners/noor", "Noor carries the post. Requests to you and from you wait here.").Inactive();
        var scroll = PlayerListViewBase.PullableScroll(
            out var refreshIcon,
            Ui.Space(4),
            received.Faded(received.Rows<ReceivedFriendRequestListItem>(Parts.Heading("Received").Padding(0, 4))).Inactive(),
            received.LoadingRows(2),
            sent.Faded(sent.Rows<SentFriendRequestListItem>(Parts.Heading("Sent").Padding(0, 4))).Inactive(),
            sent.LoadingRows(2),
            notice,
            PlayerListViewBase.PullHint());
        v.feedbackText = notice.Object;
        v.scrollRect = received.scrollRect = sent.scrollRect = scroll.Component;
        received.refreshIcon = sent.refreshIcon = refreshIcon;
        // With one shared push, rows of different lists cannot each open a profile at the same
        // time.
        sent.ProfilePush = received.ProfilePush;
        // Bound for one list only, since a second handler would run its own scaling on the shared
        // icon.
        v.scrollRect.OnValueChanged.Bind(received.OnScroll);
        v.scrollRect.OnDragEnded.Bind(v.CheckForManualRefresh);
        return Parts.Screen(Parts.TopBar("Friend requests", v.OnCancelled), Ui.Layer(handlers, scroll.Fill(20, 0, 20)));
    }
}
