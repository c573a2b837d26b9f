/*
 * Drives the player search on the friends screen: the delay before a search, the buttons and menu
 * of a hit, paging, and answers that come late or fail. The constructor gives the stage a player
 * for each kind of relationship and opens the search tab, so each test starts with an empty field.
 * Find types a text and waits until the hits are shown. The tests then press buttons in a row and
 * check the backend calls and the relationship that the row shows.
 */
using Trailvex.Client.Social;
using Trailvex.Client.UI;
using static Trailvex.Client.Tests.SocialStage;

namespace Trailvex.Client.Tests;

public sealed class PlayerSearchTests : IDisposable
{
    private const string Search = "FindPlayersByDisplayName";

    private readonly SocialStage stage = new();

    public PlayerSearchTests()
    {
        // With its 22 letters W the second name is 25 characters long, which puts a wide name into
        // the picture of the hits.
        stage.Strangers.AddRange(Players("Bo New", "Bo " + new string('W', 22)));
        stage.Friends.AddRange(Players("Bo Friend"));
        stage.Received.AddRange(Players("Bo Asking"));
        stage.Sent.AddRange(Players("Bo Asked"));
        stage.World.Push("Friends");
        stage.Press("Add");
    }

    private TestHost Host => stage.Host;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void One_search_starts_half_a_second_after_the_last_letter()
    {
        // The letters come 0.4 seconds apart, 1.2 seconds in all, but no pause reaches half a
        // second. Each letter must restart the delay, so no search has been sent when the loop
        // ends.
        foreach (var letter in "Zed")
        {
            Host.Type("Search", $"{letter}");
            Host.Step(0.1f, 4);
        }
        Assert.Equal(0, stage.Backend.CountOf(Search));
        stage.World.Settle();
        Assert.Equal((1, "Zed"), (stage.Backend.CountOf(Search), stage.Backend.RequestOf<FindPlayerByDisplayNameRequest>(Search).DisplayNameFragment));
        Assert.Contains("No Results!", Host.Texts());

        stage.Press("Clear");
        // Spaces alone are not searched for. The notice must not appear either, as nothing was
        // asked.
        Find("  ");
        Assert.DoesNotContain("No Results!", Host.Texts());
        Assert.Equal(1, stage.Backend.CountOf(Search));
    }

    /// <summary>
    /// The last value is the button left in the row. It is null for a received request, because
    /// accepting or declining it takes the row out of the hits.
    /// </summary>
    [Theory]
    [InlineData("Bo New", "Add friend", "SendFriendshipRequest", "Cancel")]
    [InlineData("Bo Asked", "Cancel request", "CancelFriendshipRequest", "Add")]
    [InlineData("Bo Friend", "Remove friend", "RemoveFriendshipWithPlayer", "Add")]
    [InlineData("Bo Asking", "Accept request", "AcceptFriendshipRequest", null)]
    [InlineData("Bo Asking", "Decline request", "DenyFriendshipRequest", null)]
    public void The_menu_of_a_hit_offers_what_fits(string player, string entry, string function, string? buttonAfter)
    {
        Find(player);
        stage.Press(player, "ContextButton");
        stage.Press(entry);
        // Removing a friend is the one entry that asks for confirmation first.
        if (entry == "Remove friend")
            stage.Press("Remove Friend");
        Assert.Equal(player, stage.Backend.RequestOf<PlayerRelationshipRequest>(function).TargetTitlePlayerId);
        // Labels are read from inside the rows, so a button of the same name elsewhere on the
        // screen does not count. SingleOrDefault also fails if a row shows both Add and Cancel.
        var buttons = List<PlayerSearchView>().AllEntries.SelectMany(row => row.SceneObject.GetComponentsInChildren<Label>()).Select(label => label.Text);
        Assert.Equal(buttonAfter, buttons.SingleOrDefault(text => text is "Add" or "Cancel"));
        Assert.Equal(buttonAfter == null ? [] : [player], Listed<PlayerSearchView>());
    }

    [Fact]
    public void A_request_sent_from_the_profile_shows_in_the_hit()
    {
        stage.Backend.Answer("LookupPlayerProfile", new LookupPlayerProfileResponse { TitlePlayerId = "Bo New", PlayerLevel = 3 });
        Find("Bo N");
        foreach (var button in (string[])["Bo New", "Back"])
            stage.Press(button);
        // Looking at the profile and coming back must keep the hits, without a second search.
        Assert.Equal(1, stage.Backend.CountOf(Search));

        // This time the request is sent on the profile, so the row has to learn of the change
        // without a press on its own button.
        foreach (var button in (string[])["Bo New", "More", "Add friend", "Back"])
            stage.Press(button);
        stage.World.Settle();
        Assert.Contains("Cancel", Host.Texts());
    }

    [Theory]
    [InlineData("Bo New", "AddFriend", "SendFriendshipRequest")]
    [InlineData("Bo Asked", "CancelRequest", "CancelFriendshipRequest")]
    public void A_player_who_has_asked_or_accepted_meanwhile_is_a_friend(string player, string button, string function)
    {
        Find(player);
        // The answer is friendship although a request was sent or cancelled: the other player had
        // asked, or had accepted, in the meantime. The row and the cached friends list must both
        // follow the answer, and it must not be logged as an error.
        stage.Backend.Answer(function, new PlayerRelationshipResponse { TitlePlayerId = player, RelationshipType = PlayerRelationshipType.Friends });

        stage.Press(player, button);

        Assert.Equal(PlayerRelationshipType.Friends, ((PlayerSearchListItem)List<PlayerSearchView>().AllEntries.Single()).RelationshipType);
        Assert.Contains(player, PlayerRelationshipController.FriendsListPager.List.Select(friend => friend.TitlePlayerId));
        Assert.Empty(stage.World.Errors);
    }

    [Fact]
    public void A_look_at_a_profile_repeats_no_search()
    {
        Find("Bo ");
        stage.Press("Bo New", "AddFriend");
        stage.Press("Bo New");
        stage.Press("Back");
        stage.World.Settle();
        Assert.Equal(1, stage.Backend.CountOf(Search));
    }

    [Fact]
    public void A_double_click_sends_the_request_and_does_not_cancel_it()
    {
        Find("Bo ");
        Host.ExpectPicture("screens/friends-search");
        Host.Click(PathOf("Bo New", "AddFriend"));
        // After 0.15 seconds the row already shows its cancel button where the add button was. The
        // second press belongs to the same double click and must not undo the request.
        Host.Step(0.03f, 5);
        stage.Press("Bo New", "CancelRequest");
        Assert.Equal((1, 0), (stage.Backend.CountOf("SendFriendshipRequest"), stage.Backend.CountOf("CancelFriendshipRequest")));
    }

    [Fact]
    public void A_refused_request_brings_its_button_back()
    {
        stage.Backend.Refuse("SendFriendshipRequest", PlayFabErrorCode.AccountNotFound);
        Find("Bo New");
        stage.Press("Bo New", "AddFriend");
        Host.Step(1, 4);
        // This press finds the add button again, so the failed request must have put the row back
        // to its earlier state. The count of 2 shows that the button works.
        stage.Press("Bo New", "AddFriend");
        Assert.Equal(2, stage.Backend.CountOf("SendFriendshipRequest"));
    }

    [Fact]
    public void Late_answers_touch_neither_an_emptied_field_nor_another_players_row()
    {
        // The search itself is held here, and the field is cleared before its answer arrives. The
        // hits must be dropped and the loading wheel must stop.
        var release = stage.HoldAnswers();
        Find("Bo ");
        stage.Press("Clear");
        release();
        Assert.Empty(Listed<PlayerSearchView>());
        Assert.Empty(SceneObject.FindAll<LoadingWheel>());

        Find("Bo New");
        // Now the friend request to Bo New is held while a new search puts Bo Friend into the
        // list. The late answer must not change the relationship in that row.
        release = stage.HoldAnswers();
        stage.Press("Bo New", "AddFriend");
        stage.Backend.Hold = null;
        stage.Press("Clear");
        Find("Bo Friend");
        release();
        Assert.Equal(PlayerRelationshipType.Friends, ((PlayerSearchListItem)List<PlayerSearchView>().AllEntries.Single()).RelationshipType);
    }

    [Fact]
    public void After_a_failure_and_after_leaving_the_screen_the_search_works_as_before()
    {
        stage.Backend.Refuse(Search, PlayFabErrorCode.InvalidParams);
        Find("Bo");
        Assert.Empty(SceneObject.FindAll<LoadingWheel>());

        // Typing adds to the text, which becomes "Bo " with its space. After 0.2 seconds the delay
        // is still running, so the player leaves with a search pending, and it must be made up for
        // on return.
        Host.Type("Search", " ");
        Host.Step(0.1f, 2);
        Assert.Equal(1, stage.Backend.CountOf(Search));
        stage.Press("Kit");
        stage.Press("FriendsTab");
        stage.World.Settle();
        Assert.Equal("Bo ", stage.Backend.RequestOf<FindPlayerByDisplayNameRequest>(Search).DisplayNameFragment);
    }

    [Fact]
    public void Hits_page_in_each_once_also_across_the_expiry()
    {
        stage.Strangers.AddRange(Crowd(90));
        Find("Runner");
        stage.Scroll<PlayerSearchView>(2);
        Assert.Equal(50, Listed<PlayerSearchView>().Count);
        // Fifty hits are shown when the five minutes of caching run out. The remaining 40 must
        // follow on from there, not start again with the first page.
        Host.UtcNow += TimeSpan.FromMinutes(6);
        stage.Scroll<PlayerSearchView>(30);
        Assert.Equal(Crowd(90).Select(player => player.DisplayName), Listed<PlayerSearchView>());
    }

    /// <summary>
    /// Adds the text to what the field already holds, so a test presses Clear before it looks for
    /// something else. Settling outlasts the half second of delay and the answer.
    /// </summary>
    private void Find(string text)
    {
        Host.Type("Search", text);
        stage.World.Settle();
    }
}
