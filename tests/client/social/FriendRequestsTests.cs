/*
 * Drives the friend requests screen, with its received and sent lists, through button presses,
 * pulls, scrolling, polling and deep links. SocialStage plays the backend: its player lists supply
 * the answers, and it counts, refuses or holds back requests. Most tests go through Open, act on
 * rows by name, let the world settle and compare the rows listed with the stage's data. Holding
 * answers and releasing them later is how the tests bring about late replies.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Social;
using Trailvex.Client.UI;
using static Trailvex.Client.Tests.SocialStage;
using ReceivedList = Trailvex.Client.Social.ReceivedFriendRequestsListHandler;

namespace Trailvex.Client.Tests;

public sealed class FriendRequestsTests : IDisposable
{
    private const string NoRequests = "Noor carries the post.";

    private readonly SocialStage stage = new();

    private TestHost Host => stage.Host;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Requests_are_accepted_declined_and_cancelled_and_the_friends_reload()
    {
        // The 25 letters W make a very wide name for the picture. The three received rows cover
        // accept by button, decline by button and accept by menu.
        stage.Received.AddRange(Players("Tobi", new string('W', 25), "Noor"));
        stage.Sent.AddRange(Players("Halle"));
        Open();
        Host.ExpectPicture("screens/friend-requests");

        stage.Press("Tobi", "Accept");
        stage.Press(new string('W', 25), "Decline");
        stage.Press("Noor", "ContextButton");
        stage.Press("Accept request");
        stage.Press("Halle", "ContextButton");
        stage.Press("Cancel request");
        Assert.Equal("Friend requests\nSent\nPull down to refresh", Host.Texts());

        stage.Press("Back");
        Assert.Equal(["Tobi", "Noor"], Listed<FriendsView>());
        // One load comes from opening the friends screen and one from coming back, since accepted
        // requests have changed the list.
        Assert.Equal(2, stage.Backend.CountOf("ListFriendships"));
        Assert.Empty(stage.World.Errors);
    }

    [Fact]
    public void Only_two_answered_empty_lists_show_the_notice()
    {
        stage.World.Push("Friends");
        // Both lists are still unanswered when the screen opens, and the notice may appear once
        // both answers are in and empty.
        var release = stage.HoldAnswers();
        stage.Press("Requests");
        release();
        Assert.Contains(NoRequests, Host.Texts());
        stage.Press("Back");
        // Nothing was answered on the requests screen, so going back causes no second load of the
        // friends.
        Assert.Equal(1, stage.Backend.CountOf("ListFriendships"));

        // One list is empty and the other has failed, so it is unknown whether there are requests:
        // the notice must stay away, and the loading wheel must go too.
        stage.Backend.Refuse("ListSentFriendshipRequests", PlayFabErrorCode.InvalidParams);
        stage.Press("Requests");
        Assert.DoesNotContain(NoRequests, Host.Texts());
        Assert.Empty(SceneObject.FindAll<LoadingWheel>());

        stage.Received.AddRange(Players("Tobi"));
        Host.Drag("Pull down to refresh", new(0, -300));
        stage.World.Settle();
        Assert.Contains("Tobi", Host.Texts());
    }

    [Fact]
    public void A_pull_shows_the_notice_only_while_there_are_no_requests()
    {
        Open();
        stage.Received.AddRange(Players("Tobi"));
        Pull();
        Assert.Equal((true, false), (Host.Sees("Tobi"), Host.Texts().Contains(NoRequests)));
        stage.Received.Clear();
        Pull();
        Assert.Equal((false, true), (Host.Sees("Tobi"), Host.Texts().Contains(NoRequests)));

        void Pull()
        {
            Host.Drag("Pull down to refresh", new(0, -300));
            stage.World.Settle();
        }
    }

    [Fact]
    public void Double_clicks_open_one_screen_and_accept_one_request()
    {
        stage.Received.AddRange(Players("Tobi", "Noor"));
        stage.World.Push("Friends");
        // Both calls come without a frame between them, so the second one arrives before the
        // screen has opened.
        List<FriendsView>().OnOpenFriendRequestsButton();
        List<FriendsView>().OnOpenFriendRequestsButton();
        stage.World.Settle();

        Host.Click(PathOf("Tobi", "Accept"));
        // Five frames of 0.03 seconds make 0.15 seconds, still within a double click. The press on
        // Noor must therefore be ignored, which the single friend at the end confirms.
        Host.Step(0.03f, 5);
        stage.Press("Noor", "Accept"); // this row has moved under the pointer
        stage.Press("Back");
        Assert.Equal("Friends", stage.World.Sight());
        Assert.Equal(["Tobi"], Listed<FriendsView>());
    }

    [Fact]
    public void A_total_without_rows_is_asked_for_once()
    {
        // The total promises a row that the answer does not hold. Asking until the rows match the
        // total would go on without end.
        stage.Backend.Answer("ListSentFriendshipRequests", new PlayerRelationshipsResponse { TotalCount = 1 });
        Open();
        Assert.Equal(1, stage.Backend.CountOf("ListSentFriendshipRequests"));
    }

    [Fact]
    public void The_poll_neither_repeats_a_page_nor_ends_the_paging()
    {
        stage.Received.AddRange(Crowd(120));
        Open();
        Assert.Equal(25, Listed<ReceivedList>().Count);
        stage.Scroll<ReceivedList>(4);
        Assert.Equal(75, Listed<ReceivedList>().Count);
        // Within these 21 seconds the poll runs and cuts the shared pager back to its first 25
        // entries, while the screen still shows 75 rows. Further scrolling must continue to all
        // 120 without repeating or skipping a player.
        Host.Step(1, 21);
        Assert.Equal(25, PlayerRelationshipController.ReceivedFriendRequestsPager.List.Count);
        stage.Scroll<ReceivedList>(14);
        Assert.Equal(stage.Received.Select(player => player.DisplayName), Listed<ReceivedList>());
    }

    [Fact]
    public void An_answer_leaves_a_row_alone_that_a_refresh_has_given_to_another_player()
    {
        stage.Received.AddRange(Players("Tobi"));
        Open();
        var release = stage.HoldAnswers();
        stage.Press("Tobi", "Accept");
        // Later requests are answered at once from here, while the accept for Tobi stays held
        // until release is called.
        stage.Backend.Hold = null;
        // Tobi moves to the strangers before Noor takes his place in the received list, so the
        // stage still knows him when his accept is answered.
        stage.Strangers.AddRange(stage.Received);
        stage.Received[0] = Players("Noor")[0];
        List<ReceivedList>().OnRefresh();
        stage.World.Settle();
        // The answer for Tobi now meets a list whose row belongs to Noor, and it must not remove
        // that row.
        release();
        Assert.Equal(["Noor"], Listed<ReceivedList>());
    }

    [Fact]
    public void A_refused_accept_brings_the_row_back_and_a_profile_leads_back_to_the_requests()
    {
        stage.Received.AddRange(Players("Tobi"));
        stage.Backend.Refuse("AcceptFriendshipRequest", PlayFabErrorCode.InvalidRequest);
        Open();
        stage.Press("Tobi", "Accept");
        Assert.Equal(["Tobi"], Listed<ReceivedList>());
        Host.Step(1, 4);

        // The profile was opened from the requests, so the first Back returns there and the second
        // one leads to the friends.
        foreach (var (button, sight) in (ReadOnlySpan<(string, string)>)[("Tobi", "Profile"), ("Back", "FriendRequests"), ("Back", "Friends")])
        {
            stage.Press(button);
            Assert.Equal(sight, stage.World.Sight());
        }
    }

    /// <summary>
    /// The cases are one link from the friends screen, two links in a row, and one link while the
    /// requests are already open.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, false)]
    [InlineData(1, true)]
    public void A_link_raises_the_badge_and_opens_a_screen_that_one_back_closes(int links, bool wasOpen)
    {
        stage.World.Push("Friends");
        if (wasOpen)
            stage.Press("Requests");
        for (var i = 0; i < links; i++)
        {
            // A new sender is added before each link, so with two links the second must reload the
            // open screen to show two rows and a badge of 2.
            stage.Received.AddRange(Players($"Sender {i}"));
            var link = Host.Run(DeepLinkController.ProcessLink(Assets.Get<DeepLink>("links/FriendRequests").Id, null));
            Host.Run(DeepLinkController.GoToView(link));
            stage.World.Settle();
        }
        Assert.Equal((links, links), (DataStore.Get<int>(DataPaths.ReceivedFriendRequestCount), Listed<ReceivedList>().Count));

        stage.Press("Sender 0", "Accept");
        // One press of the back key must reach the friends screen, so a repeated link may not
        // stack a second requests screen.
        Host.Key(KeyCode.Escape);
        stage.World.Settle();
        Assert.Equal("Friends", stage.World.Sight());
        Assert.Equal(["Sender 0"], Listed<FriendsView>());
    }

    private void Open()
    {
        stage.World.Push("Friends");
        stage.Press("Requests");
    }
}
