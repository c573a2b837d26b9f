/*
 * Tests PlayerRelationshipController without going through the screens: its cached pages, the poll
 * for received requests, the counts, and its handling of refused or unexpected answers. The
 * controller keeps its pagers and service in static or shared state, so the order of calls within
 * a test matters, and each call builds on the pages loaded before it. Host.Run drives a call to
 * its end, while held answers let two calls overlap. The last two tests cover the test service and
 * the developer tool.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Social;
using static Trailvex.Client.Social.PlayerRelationshipController;
using static Trailvex.Client.Tests.SocialStage;

namespace Trailvex.Client.Tests;

public sealed class RelationshipControllerTests : IDisposable
{
    private const string Poll = "ListReceivedFriendshipRequests";

    private readonly SocialStage stage = new();

    private TestHost Host => stage.Host;
    /// <summary>
    /// The number of received requests as the data store holds it, which can differ from the total
    /// of the pager.
    /// </summary>
    private static int Badge => DataStore.Get<int>(DataPaths.ReceivedFriendRequestCount);

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Pages_are_fetched_in_order_and_cached_for_five_minutes()
    {
        stage.Friends.AddRange(Crowd(80));
        // Page 0 without a refresh means what is cached, which is nothing yet, and it sends no
        // request.
        Assert.Empty(Host.Run(ListFriendships(0, false)).Relationships);
        // The page number does not choose the page. A refresh starts with the first page even when
        // 3 is asked for, and the 5 below gets the one that follows, starting at Runner 025.
        Assert.Equal("Runner 000", Host.Run(ListFriendships(3, true)).Relationships[0].DisplayName);
        Assert.Equal("Runner 025", Host.Run(ListFriendships(5, false)).Relationships[0].DisplayName);

        var cached = Host.Run(ListFriendships(0, false));
        // The cache now holds both pages as one list of 50, and its continuation token is the name
        // of the last player in it.
        Assert.Equal((50, PlayerRelationshipType.Friends, "Runner 049"), (cached.Relationships.Count, cached.RelationshipType, cached.ContinuationToken));
        // The total of 80 came with the pages, so the count needs no request and the number of
        // calls stays at 2.
        Assert.Equal(80, Host.Run(GetFriendsCount(false)));
        Assert.Equal(2, stage.Backend.CountOf("ListFriendships"));

        // Exactly 300 seconds are already too old: the call below starts over at Runner 000
        // instead of going on with Runner 050.
        Host.UtcNow += TimeSpan.FromSeconds(300);
        Assert.Equal("Runner 000", Host.Run(ListFriendships(2, false)).Relationships[0].DisplayName);
    }

    [Fact]
    public void A_page_that_was_overtaken_by_a_restart_leaves_no_gap()
    {
        stage.Friends.AddRange(Crowd(100));
        Host.Run(ListFriendships(0, true));
        Host.Run(ListFriendships(1, false));
        var release = stage.HoldAnswers();
        // The call for the third page is started but not awaited, because its answer is held and
        // Host.Run would wait for it.
        ListFriendships(2, false).Forget();
        stage.Backend.Hold = null;
        Host.Run(ListFriendships(0, true));
        release();
        // After the restart 25 friends are cached, so the next page starts at Runner 025. If the
        // late page from 050 to 074 had been added, paging would go on after it and leave out 025
        // to 049.
        Assert.Equal("Runner 025", Host.Run(ListFriendships(1, false)).Relationships[0].DisplayName);
    }

    [Fact]
    public void The_poll_outlives_a_failure_and_ends_with_all_that_is_cached()
    {
        stage.Received.AddRange(Crowd(3));
        stage.Friends.AddRange(Crowd(2));
        Host.Run(ListFriendships(0, true));
        PlayerRelationshipController.Instance.Initialize(); // replaces the poll that is already running
        stage.World.Settle();
        // One call shows that the first poll has stopped; two running polls would have asked
        // twice.
        Assert.Equal((1, 3), (stage.Backend.CountOf(Poll), Badge));

        stage.Backend.Refuse(Poll, PlayFabErrorCode.InvalidParams);
        // Twenty-one seconds hold exactly one more poll. It fails, and the badge keeps its last
        // known 3 instead of falling to 0.
        Host.Step(1, 21);
        Assert.Equal((2, 3), (stage.Backend.CountOf(Poll), Badge));
        // The answer has a total but no rows, so a badge of 5 must come from the total.
        stage.Backend.Answer(Poll, new PlayerRelationshipsResponse { TotalCount = 5 });
        Host.Step(1, 21);
        Assert.Equal((3, 5), (stage.Backend.CountOf(Poll), Badge));

        // Disposing stops the poll, as a minute without a further call shows, and also clears the
        // badge and the cached friends.
        Host.Run(PlayerRelationshipController.Instance.Dispose());
        Host.Step(1, 60);
        Assert.Equal((3, 0), (stage.Backend.CountOf(Poll), Badge));
        Assert.Empty(FriendsListPager.List);
    }

    [Fact]
    public void Changes_keep_the_pagers_in_step_and_no_count_falls_below_zero()
    {
        stage.Received.AddRange(Players("Bo", "Cy"));
        stage.Strangers.AddRange(Players("Di"));
        // Each change is applied to the local pagers: accepting adds a friend, sending adds a sent
        // request, and both answers lower the received count, which must stop at 0.
        Host.Run(AcceptFriendshipRequest("Bo"));
        Host.Run(DenyFriendshipRequest("Cy"));
        Host.Run(SendFriendshipRequest("Di"));
        Assert.Equal((1, 1), (Host.Run(GetFriendsCount(false)), Host.Run(GetSentFriendRequestsCount(false))));
        Assert.Equal((0, 0), (Host.Run(GetReceivedFriendRequestsCount(false)), Badge));
        Host.Run(CancelFriendshipRequest("Di"));
        Assert.Empty(SentFriendRequestsPager.List);
    }

    /// <summary>
    /// The log and the message to the player use different words in one case: a denied request is
    /// shown as declined.
    /// </summary>
    [Theory]
    [InlineData("SendFriendshipRequest", "send", "send")]
    [InlineData("AcceptFriendshipRequest", "accept", "accept")]
    [InlineData("DenyFriendshipRequest", "deny", "decline")]
    [InlineData("CancelFriendshipRequest", "cancel", "cancel")]
    public void An_unexpected_answer_is_logged_and_shown_and_changes_nothing(string function, string logged, string shown)
    {
        // The badge starts at 2 so that a wrongly counted accept or decline would show; starting
        // from 0 it could go unnoticed.
        DataStore.Set(DataPaths.ReceivedFriendRequestCount, 2);
        stage.Backend.Answer(function, new PlayerRelationshipResponse { TitlePlayerId = "Bo", RelationshipType = PlayerRelationshipType.Blocked });
        // The methods are static, hence the null target. They are found by the same name as the
        // backend function, so renaming one breaks its case.
        var change = (FrameTask<PlayerRelationshipResponse?>)typeof(PlayerRelationshipController).GetMethod(function)!.Invoke(null, ["Bo"])!;
        // The caller still receives the unexpected answer, although it is reported as a failure
        // and the pagers stay as they were.
        Assert.Equal(PlayerRelationshipType.Blocked, Host.Run(change)!.RelationshipType);
        stage.World.Settle();
        Assert.Contains($"Failed to {shown} friend request! Please try again later.", Host.Texts());
        Assert.Contains($"Failed to {logged} friend request: Bo", Assert.Single(stage.World.Errors));
        Assert.Equal((2, 0, 0), (Badge, FriendsListPager.TotalCount, SentFriendRequestsPager.TotalCount));
    }

    [Fact]
    public void Blocking_passes_the_answer_on_and_a_refusal_is_one_log_line()
    {
        stage.Backend.Answer("AddPlayerToBlockList", new PlayerRelationshipResponse { RelationshipType = PlayerRelationshipType.Blocked })
            .Answer("ListBlockedPlayers", new PlayerRelationshipsResponse { TotalCount = 1 })
            .Refuse("RemovePlayerFromBlockList", PlayFabErrorCode.InvalidRequest);
        Assert.Equal(PlayerRelationshipType.Blocked, Host.Run(AddPlayerToBlockList("Bo"))!.RelationshipType);
        // The first count is fetched with a refresh and the second one is read from what that call
        // stored.
        Assert.Equal((1, 1), (Host.Run(GetBlockedPlayerCount(true)), Host.Run(GetBlockedPlayerCount(false))));
        // A refusal reaches the caller as null, not as an exception, and the single log line names
        // the function.
        Assert.Null(Host.Run(RemovePlayerFromBlockList("Bo")));
        Assert.Contains("RemovePlayerFromBlockList", Assert.Single(stage.World.Errors));
    }

    [Fact]
    public void Each_fragment_has_its_own_pages_and_only_its_first_search_fails_quietly()
    {
        stage.Strangers.AddRange(Crowd(60));
        Assert.Equal(25, Hits("Run", 2, false));
        Assert.Equal(25, Hits("Run", 1, false));
        // The two pages of 25 are read back from the cache. The fragment in lower case has a cache
        // of its own and makes the third request.
        Assert.Equal(50, Hits("Run", 0, false));
        Assert.Equal(0, Hits("run", 0, false));
        Assert.Equal(3, stage.Backend.CountOf("FindPlayersByDisplayName"));

        stage.Backend.Refuse("FindPlayersByDisplayName", PlayFabErrorCode.InvalidParams);
        // A fragment without earlier pages gives null when its search is refused. For one that
        // already has pages, the same failure is thrown to the caller.
        Assert.Null(Hits("new", 0, true));
        Assert.Throws<RequestErrorException>(() => Hits("Run", 0, true));

        int? Hits(string fragment, uint page, bool refresh) => Host.Run(FindPlayersByDisplayName(fragment, page, refresh))?.PlayerRelationshipResponses.Count;
    }

    [Fact]
    public void The_test_service_fills_the_screen_and_fails_the_rest_through_the_task()
    {
        // The controller instance outlives this test, so its service is kept here and put back in
        // the finally block even when an assertion fails.
        var real = PlayerRelationshipController.Instance.service;
        var service = PlayerRelationshipController.Instance.service = Assets.Get<PlayerRelationshipTestService>("services/PlayerRelationshipTestService");
        try
        {
            stage.World.Push("Friends");
            stage.Scroll<FriendsView>(5);
            Assert.InRange(Listed<FriendsView>().Count, 50, 100);
            var hits = Host.Run(FindPlayersByDisplayName("abc", 0, true))!.PlayerRelationshipResponses;
            Assert.All(hits, hit => Assert.Matches("^[0-9A-Za-z]{4,11}abc$", hit.DisplayName));
            // The call stands outside the assertion, so it must return a task without throwing.
            // The exception may come out when the task is run, as it would from a real request.
            var accept = service.AcceptFriendRequestAsync("Bo");
            Assert.Throws<NotImplementedException>(() => Host.Run(accept).Response);
        }
        finally
        {
            PlayerRelationshipController.Instance.service = real;
        }
    }

    [Fact]
    public void The_developer_tool_logs_the_answers()
    {
        stage.Strangers.AddRange(Players("Bolt", "Bold"));
        var tool = new PlayerRelationshipTests { titlePlayerId = "Bolt", displayNameFragment = "Bol" };
        // The tool writes its successful results to the error log too, which is why they are
        // looked for there. The collection check wants exactly two lines, the search first and
        // then the request.
        tool.FindPlayersByDisplayNameTest();
        stage.World.Settle();
        tool.SendFriendRequestTest();
        stage.World.Settle();
        Assert.Collection(
            stage.World.Errors,
            line => Assert.Contains("FindPlayersByDisplayNameTest Success, Count: 2", line),
            line => Assert.Contains("Type: FriendRequest, Name: Bolt", line));
    }
}
