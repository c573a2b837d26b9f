/*
 * Plays two clients against one service: Ada's through PlayedGame and the static controllers,
 * Ben's through a second program that is reached by dynamic calls. The helpers Ada and Ben click
 * in one game and then play both, a second each in turn, until the expected text appears. Ask and
 * BecomeFriends build the starting point of the tests, and AreFriends checks the outcome in the
 * service itself. The static Instance properties belong to Ada's game, so Ben's state can only be
 * read through his own object.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Desktop;

namespace Trailvex.Game.Tests;

/// <summary>Two game instances on one service find each other, become friends and run together.</summary>
public sealed class FriendshipTests : IDisposable
{
    private const string NoFriends = "No friends yet. The trail is shorter with company.";

    private readonly PlayedGame ada = PlayedGame.AtHome();
    /// <summary>
    /// Members are bound at run time: a misspelled one fails only when its line runs, and results
    /// need a cast where a static type matters.
    /// </summary>
    private readonly dynamic ben;

    public FriendshipTests()
    {
        // Ben finds Ada by this name in Ask, so it has to be set before a test begins.
        ada.Host.Run(AuthenticationManagementController.Instance.UpdateDisplayName("Ada"));
        // Ben starts at Ada's current time, so that both games agree on the clock from the outset.
        ben = new SecondProgram().StartPhone(ada.Served.Service.Address, PlayFabSettings.TitleId, ada.Host.UtcNow);
        ben.SkipFirstRun("Ben");
        Play(1);
    }

    public void Dispose()
    {
        // Ben goes first, because the service he is connected to belongs to Ada's game.
        ben.Dispose();
        ada.Dispose();
    }

    [Fact]
    public void From_a_search_to_a_run_together()
    {
        BecomeFriends();
        Ben("FriendsToggle");
        BenSeesAda("Online");
        Ada("Ben", until: "LEVEL");
        Assert.True(ada.Sees("Online"));
        Ada("Back");

        Ada("Run");
        ada.OpenLobby();
        SceneObject.FindAll<RunningPlayerListItem>()[1].OnClickInvite();
        PlayUntil(() => ada.Sees("Ben"));
        Ada("SendInvite");
        Assert.True(ada.Sees("Invited Ben!"));
        Ada("Close");
        BenSeesAda("In party");

        Ben("Run");
        Ben("Join team", until: "Accept");
        Ben("Accept");
        PlayUntil(() => ben.PartySize == 2 && ada.Sees("Ben") && ben.Sees("READY"));
        Ben("READY");
        SceneObject.FindAny<LobbyPV>()!.ready.OnSubmit(); // not pressed by text: "READY" is also on Ben's card
        ben.Speed = ada.Host.Phone.Speed = 10;
        PlayUntil(() => ActiveRunController.Instance.IsRunning && ben.IsRunning);
        // Both games running would also be true of two separate runs; Ben's id among Ada's players
        // shows that they share one.
        Assert.Contains((string)ben.PlayerId, ActiveRunController.Instance.CurrentRun!.Players.Keys);
    }

    [Fact]
    public void A_friend_in_a_mission_shows_as_such_can_be_removed_and_polls_only_after_the_run()
    {
        BecomeFriends();
        Ada("Run");
        ada.Host.Phone.Speed = 10;
        ada.OpenLobby();
        Ada("START");
        PlayUntil(() => ActiveRunController.Instance.IsRunning);
        Ben("FriendsToggle");
        BenSeesAda("In mission");

        Ben("FriendsListItem(Clone)/Row/ContextButton");
        Ben("Remove friend");
        Ben("Remove Friend", until: NoFriends);
        // The service is asked as well, since Ben's empty list alone would only show what his
        // client believes.
        Assert.False(AreFriends());

        Ben("Find players");
        ben.Pull("Ada");
        Play(2);
        Ben("AddFriend", until: "Cancel");
        // Outside a run, BecomeFriends expects the badge within 25 seconds. The same time passes
        // here without the count moving, and once the run has ended the request has to show up
        // within 5.
        Play(25);
        Assert.Equal(0, DataStore.Get<int>(DataPaths.ReceivedFriendRequestCount));
        ActiveRunController.Instance.EndRun(RunEndReason.Connection_Error);
        PlayUntil(() => DataStore.Get<int>(DataPaths.ReceivedFriendRequestCount) == 1, 5);
    }

    [Fact]
    public void A_request_is_cancelled_and_another_one_is_declined_from_its_push_message()
    {
        using var line = new PushLine((LocalPush)Device.Push, () => Task.FromResult(ada.Served.Service.Address), pause: TimeSpan.FromMilliseconds(20));
        PushNotificationController.Instance.RequestPushNotificationsPermission();
        Play(2);
        const string Message = "Ben would like to run with you.";
        Ask();
        ada.Host.WaitForService(() => ada.Sees(Message));
        Assert.Equal("1", PlayedGame.BadgeOf("FriendsTab"));
        Ben("CancelRequest");
        PlayUntil(() => PlayedGame.BadgeOf("FriendsTab") == "");

        ada.Skip(TimeSpan.FromHours(1)); // a request that is sent again sooner brings no second message
        Ben("AddFriend");
        ada.Host.WaitForService(() => ada.Sees(Message));
        ada.Host.Step(frames: 2);
        Ada(Message, until: "Received");
        Ada("Decline");
        Ada("Back", until: "Find run");
        Assert.Equal("", PlayedGame.BadgeOf("FriendsTab"));
        Assert.False(AreFriends());
    }

    [Fact]
    public void The_next_account_sees_nothing_of_the_former_ones_friends()
    {
        BecomeFriends();
        // The logout is started without being awaited; the wait for the boot screen's text is what
        // lets it finish.
        AuthenticationManagementController.Instance.LogoutAndRestartAsync(false).Forget();
        ada.WaitFor("New User");
        ada.Press("New User", until: "Go on");
        // Checked before the new account has opened its friends panel, so the list is empty
        // because the logout cleared it and not because a later load replaced it.
        Assert.Empty(PlayerRelationshipController.FriendsListPager.List);
        ada.SkipFirstRun();
        Ada("FriendsTab", until: NoFriends);
    }

    [Fact]
    public void A_request_outlives_the_service_and_a_lost_answer_accepts_it_once()
    {
        Ask();
        Ada("FriendsTab");
        Ada("Requests", until: "Received");
        // Ben's request is already stored by now, so the rest of the test plays only Ada's game.
        ada.Served.StopService();
        ada.Press("Accept", until: "Failed to accept friend request! Please try again later.");
        ada.Served.RestartService();
        ada.Play(5);

        ada.Line.Losses.Enqueue(PlayFabErrorCode.CloudScriptAzureFunctionsExecutionTimeLimitExceeded);
        ada.Press("Accept");
        ada.Play(10);
        // An empty queue shows that the loss really struck an answer. Otherwise the test could
        // pass without having tried the retry.
        Assert.Empty(ada.Line.Losses);
        Assert.False(ada.Sees("Received"));
        ada.Press("Back", until: "Ben");
        Assert.True(AreFriends());
    }

    private bool AreFriends() => ada.Served.Service.World.Relationships.AreFriends(PlayerController.Instance.Id!, (string)ben.PlayerId);

    /// <summary>Ben searches for Ada and sends a request.</summary>
    private void Ask()
    {
        // Waiting for this text means that Ask works only while Ben has no friends; it can't
        // follow BecomeFriends.
        Ben("FriendsTab", until: NoFriends);
        Ben("Find players");
        ben.Type("Search", "ad");
        // The empty result is awaited before more is typed, so that Ada's appearance can only come
        // from the second search.
        PlayUntil(() => ben.Sees("No Results!"));
        ben.Type("Search", "a");
        PlayUntil(() => ben.Sees("Ada"));
        Ben("AddFriend", until: "Cancel");
    }

    private void BecomeFriends()
    {
        // Needs two players without friends. Afterwards Ada is on her friends list with Ben in it,
        // while Ben is still on the search page.
        Ask();
        PlayUntil(() => PlayedGame.BadgeOf("FriendsTab") == "1", 25);
        Ada("FriendsTab", until: NoFriends);
        Assert.Equal("1", PlayedGame.BadgeOf("Requests"));
        Ada("Requests", until: "Received");
        Ada("Accept");
        Ada("Back", until: "Ben");
        Assert.Equal(("", ""), (PlayedGame.BadgeOf("Requests"), PlayedGame.BadgeOf("FriendsTab")));
    }

    private void BenSeesAda(string status)
    {
        // The pull comes before the wait, so the status is freshly fetched and 5 seconds are
        // enough.
        ben.Pull("Pull down to refresh");
        PlayUntil(() => ben.Sees("Ada") && ben.Sees(status), 5);
    }

    private void Ada(string button, string? until = null)
    {
        ada.Host.Click(button);
        // Without a text to wait for, the condition holds at once and only the closing second of
        // PlayUntil is played.
        PlayUntil(() => until == null || ada.Sees(until));
    }

    private void Ben(string button, string? until = null)
    {
        ben.Click(button);
        PlayUntil(() => until == null || ben.Sees(until));
    }

    /// <summary>Plays until the condition holds, then one more second so that what has appeared accepts input.</summary>
    private void PlayUntil(Func<bool> test, int limitSeconds = 90)
    {
        // The condition is tested before a second is played. With a limit of 5 it may come true
        // after 0 to 5 seconds; if it is still false after the fifth, the assertion fails and
        // prints both screens.
        for (var second = 0; !test(); second++)
        {
            Assert.True(second < limitSeconds, $"Not true within {limitSeconds} s. Ada sees:\n{ada.Host.Texts()}\nBen sees:\n{(string)ben.Texts()}");
            Play(1);
        }
        Play(1);
    }

    private void Play(int seconds)
    {
        for (var second = 0; second < seconds; second++)
        {
            // Taking turns second by second lets a message from one game reach the other within
            // the same wait.
            ada.Play(1);
            ben.PlaySecond();
        }
    }
}
