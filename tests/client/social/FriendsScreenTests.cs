/*
 * Drives the friends screen: removing friends, the empty notice, paging, refreshing, profiles and
 * the row menu. SocialStage supplies the friends and records each backend call, so the tests
 * compare the rows with its list and use call counts to tell a reload from the cache. Lists load
 * 25 rows at a time as scrolling brings further rows into view. Several tests hold answers back,
 * refuse them or change the data midway to see that the list recovers.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Social;
using Trailvex.Client.UI;
using static Trailvex.Client.Tests.SocialStage;

namespace Trailvex.Client.Tests;

public sealed class FriendsScreenTests : IDisposable
{
    private const string NoFriends = "No friends yet.";

    private readonly SocialStage stage = new();

    private TestHost Host => stage.Host;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Names_are_plain_text_and_a_friend_is_removed_after_a_question()
    {
        // One name begins with a bold tag. It must appear letter by letter in the row and in the
        // question, not as formatting.
        stage.Friends.AddRange(Players("Tobi", "Mirela", "<b>Noor", new string('W', 25), "Halle"));
        DataStore.Set(DataPaths.ReceivedFriendRequestCount, 3);
        stage.World.Push("Friends");
        stage.Press("<b>Noor", "ContextButton");
        Host.ExpectPicture("screens/friends");

        stage.Press("Remove friend");
        Assert.Contains("\n<b>Noor\n as a friend?", Host.Texts());
        Host.ExpectPicture("screens/friends-remove");
        // Going back from the question must leave the friend in the list. After that the same path
        // is taken again and confirmed.
        stage.Press("Go Back");
        Assert.Contains("<b>Noor", Listed<FriendsView>());

        stage.Press("<b>Noor", "ContextButton");
        stage.Press("Remove friend");
        // The case of the letters matters: "Remove friend" is the menu entry, "Remove Friend" the
        // button that confirms the question.
        stage.Press("Remove Friend");
        Assert.Equal(stage.Friends.Select(friend => friend.DisplayName), Listed<FriendsView>());
        Assert.Equal(4, stage.Friends.Count);
    }

    [Fact]
    public void The_empty_list_leads_to_the_search_and_a_failed_one_claims_nothing()
    {
        var release = stage.HoldAnswers();
        stage.World.Push("Friends");
        release();
        Assert.Contains(NoFriends, Host.Texts());
        stage.Press("Find players");
        Assert.Contains("Three letters of a name, or more", Host.Texts());

        // The refresh fails while the search tab is in front. Back on the friends tab, the earlier
        // notice must be gone, because a failed answer does not say that there are no friends.
        stage.Backend.Refuse("ListFriendships", PlayFabErrorCode.InvalidParams);
        List<FriendsView>().OnRefresh();
        stage.Press("FriendsToggle");
        Assert.DoesNotContain(NoFriends, Host.Texts());
        Assert.Empty(SceneObject.FindAll<LoadingWheel>());
    }

    /// <summary>
    /// Each case disturbs the list after three of its eight pages. Scrolling on must still end with
    /// the stage's friends in order, each listed once.
    /// </summary>
    [Theory]
    [InlineData("nothing")]
    [InlineData("expiry")]
    [InlineData("another refresh of the cache")]
    [InlineData("two refreshes at once")]
    [InlineData("the listening row goes")]
    public void Two_hundred_friends_page_in_each_once(string meanwhile)
    {
        stage.Friends.AddRange(Crowd(200));
        stage.World.Push("Friends");
        Assert.Equal(25, Listed<FriendsView>().Count);
        stage.Scroll<FriendsView>(5);
        var list = List<FriendsView>();
        Assert.Equal(75, list.AllEntries.Count);
        switch (meanwhile)
        {
            case "expiry":
                // Six minutes are longer than the five for which pages are cached, so the next
                // page is asked for when the cache has run out.
                Host.UtcNow += TimeSpan.FromMinutes(6);
                break;
            case "another refresh of the cache":
                // This reloads the cache behind the list's back: the pager starts again at the
                // first page while the screen already shows 75 rows.
                Host.Run(PlayerRelationshipController.GetFriendsCount(true));
                break;
            case "two refreshes at once":
                // A next page and two refreshes wait at the same time. After the release just the
                // first 25 rows may remain, neither doubled nor followed by the page asked for
                // earlier.
                var release = stage.HoldAnswers();
                list.GetNextPage();
                list.OnRefresh();
                list.OnRefresh();
                release();
                Assert.Equal(25, list.AllEntries.Count);
                break;
            case "the listening row goes":
                // The friend goes from the backend and the row from the list, so both hold the
                // same 199 players at the end. Row 63 is the one whose coming into view asks for
                // more, and paging has to go on without it.
                stage.Friends.RemoveAt(63);
                list.AllEntries[63].Despawn();
                break;
        }

        stage.Scroll<FriendsView>(45);
        Assert.Equal(stage.Friends.Select(friend => friend.DisplayName), Listed<FriendsView>());
        Assert.Empty(stage.World.Errors);
    }

    [Fact]
    public void A_failed_page_is_asked_for_again_when_its_row_comes_back_into_view()
    {
        // Thirty friends make a page of 25 and one of 5, and it is the second page that gets
        // refused.
        stage.Friends.AddRange(Crowd(30));
        stage.World.Push("Friends");
        stage.Backend.Refuse("ListFriendships", PlayFabErrorCode.InvalidParams);
        stage.Scroll<FriendsView>(1);
        stage.World.Settle();
        Assert.Equal(2, stage.Backend.CountOf("ListFriendships"));

        stage.Backend.Answer("ListFriendships", new PlayerRelationshipsResponse { Relationships = stage.Friends[25..] });
        // Moving the content back to the top takes the last rows out of view. Scrolling down again
        // brings them back, which is what triggers the new attempt.
        List<FriendsView>().scrollRect.Content.AnchoredPosition = default;
        stage.World.Settle();
        stage.Scroll<FriendsView>(1);
        Assert.Equal(30, Listed<FriendsView>().Count);
    }

    [Fact]
    public void A_pull_and_a_new_visit_reload_the_list_but_the_tabs_do_not()
    {
        stage.Friends.AddRange(Players("Tobi"));
        stage.World.Push("Friends");
        stage.Press("Add");
        stage.Press("FriendsToggle");
        // A drag of 40 is too short to count as a pull, so after the tab changes and this drag the
        // count is still 1. The drag of 300 below does reload.
        Host.Drag("Tobi", new(0, -40));
        stage.World.Settle();
        Assert.Equal(1, stage.Backend.CountOf("ListFriendships"));

        Host.Drag("Tobi", new(0, -300));
        stage.World.Settle();
        Assert.Equal(2, stage.Backend.CountOf("ListFriendships"));

        // Leaving for another main screen and returning counts as a new visit, unlike switching
        // between the tabs inside the screen.
        stage.Press("Kit");
        stage.Press("FriendsTab");
        Assert.Equal(3, stage.Backend.CountOf("ListFriendships"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_friend_removed_on_the_profile_is_gone_from_the_list(bool isAnswerLate)
    {
        stage.Friends.AddRange(Players("Tobi"));
        stage.Backend.Answer(
            "LookupPlayerProfile",
            new LookupPlayerProfileResponse { TitlePlayerId = "Tobi", PlayerLevel = 3, RelationshipType = PlayerRelationshipType.Friends });
        stage.World.Push("Friends");
        foreach (var button in (string[])["Tobi", "More", "Remove friend"])
            stage.Press(button);
        // In the late case the removal is still unanswered when the profile closes. In the other
        // case the answer is not held and release does nothing.
        var release = isAnswerLate ? stage.HoldAnswers() : () => { };
        stage.Press("Remove Friend");
        Host.Run(PVCHelper.Instance.PopMain().AsFrameTask()); // as the back key does before the loading panel appears
        release();
        stage.World.Settle();
        Assert.Contains(NoFriends, Host.Texts());
    }

    [Fact]
    public void Presses_while_a_profile_loads_open_no_second_one()
    {
        stage.Friends.AddRange(Players("Tobi", "Noor"));
        // The profile answer names Tobi whoever is asked for, so the last assertion looks at the
        // request instead, to show that Noor was not looked up.
        stage.Backend.Answer("LookupPlayerProfile", new LookupPlayerProfileResponse { TitlePlayerId = "Tobi", PlayerLevel = 3 });
        stage.World.Push("Friends");
        var release = stage.HoldAnswers();
        Host.Click("Tobi");
        Host.Step(0.1f, 4); // past a double click, and before the loading panel
        stage.Press("Noor");
        release();
        // A single Back must be enough to reach the friends; a second profile would still be in
        // the way.
        stage.Press("Back");
        Assert.Equal("Friends", stage.World.Sight());
        Assert.Equal("Tobi", stage.Backend.RequestOf<LookupPlayerProfileRequest>("LookupPlayerProfile").TitlePlayerId);
    }

    [Fact]
    public void A_menu_closes_with_a_press_beside_it_and_with_its_row()
    {
        stage.Friends.AddRange(Crowd(8));
        stage.World.Push("Friends");
        stage.Press("Runner 006", "ContextButton");
        // The test host refuses to click something that is covered, which shows that the open menu
        // blocks the rows. The press beside the menu is therefore sent to the backdrop itself.
        Assert.Contains("covered by", Assert.ThrowsAny<Exception>(() => Host.Click("Runner 000")).Message);
        SceneObject.FindAll<Button>().Single(button => button.Name == "Backdrop").OnSubmit();
        stage.World.Settle();
        Assert.Empty(SceneObject.FindAll<RelationshipManagementContextMenu>());
        Assert.Equal("Friends", stage.World.Sight());

        stage.Press("Runner 001", "ContextButton");
        // The refresh replaces the rows while the menu is open, and a menu whose row has gone must
        // close with it.
        List<FriendsView>().OnRefresh();
        stage.World.Settle();
        Assert.Empty(SceneObject.FindAll<RelationshipManagementContextMenu>());
    }
}
