/*
 * Plays friend requests, blocking, name search and paged lists through client calls, against the
 * service that ServiceTest supplies. The tests read as a dialogue between two players: Change
 * sends a request aimed at the other one and returns the relationship that results, while List and
 * Search reduce an answer to title player ids that can be compared directly. Named gives a player
 * the display name that searching needs. Lists and searches are compared for exact equality, so
 * another player whose name contains a searched fragment would break them.
 */
namespace Trailvex.Server.Tests;

public sealed class FriendTests(ServiceTest.Shared shared) : ServiceTest(shared)
{
    /// <summary>
    /// The blocking test sends one PlayerRelationshipRequest to each of these and expects the same
    /// refusal. A function that takes such a request but isn't listed here goes unchecked there.
    /// </summary>
    private static readonly string[] relationshipFunctions =
    [
        "SendFriendshipRequest", "AcceptFriendshipRequest", "CancelFriendshipRequest", "DenyFriendshipRequest", "RemoveFriendshipWithPlayer",
        "AddPlayerToBlockList", "RemovePlayerFromBlockList",
    ];

    [Fact]
    public async Task Two_become_friends_when_one_asks_and_the_other_accepts()
    {
        var (ada, ben) = (await Named("Ada"), await Named("Ben"));

        Assert.Equal(PlayerRelationshipType.FriendRequest, await Change(ada, "SendFriendshipRequest", ben));
        // The one who asked can't accept on behalf of the other, so a request needs both sides
        // before it becomes a friendship.
        Assert.Equal(PlayFabErrorCode.InvalidRequest, await ada.CodeOf("AcceptFriendshipRequest", At(ben)));
        Assert.Equal([ada.Id], await List(ben, "ListReceivedFriendshipRequests"));
        Assert.Equal([ben.Id], await List(ada, "ListSentFriendshipRequests"));
        Assert.Equal(PlayerRelationshipType.Friends, await Change(ben, "AcceptFriendshipRequest", ada));
        Assert.Equal(PlayerRelationshipType.Friends, await Change(ben, "AcceptFriendshipRequest", ada)); // the first answer was lost

        Assert.Equal([ben.Id], await List(ada, "ListFriendships"));
        Assert.Empty(await List(ben, "ListReceivedFriendshipRequests"));
        // Cancelling comes too late here: the answer is the existing friendship, not an error, and
        // the next line can still remove it.
        Assert.Equal(PlayerRelationshipType.Friends, await Change(ada, "CancelFriendshipRequest", ben));
        Assert.Equal(PlayerRelationshipType.None, await Change(ada, "RemoveFriendshipWithPlayer", ben));
        // Removing twice gives None twice, so a client may repeat the call when an answer is lost.
        Assert.Equal(PlayerRelationshipType.None, await Change(ada, "RemoveFriendshipWithPlayer", ben));
        Assert.Empty(await List(ben, "ListFriendships"));
    }

    [Fact]
    public async Task Two_who_ask_each_other_are_friends()
    {
        var (ada, ben) = (await Service.NewPlayer(), await Service.NewPlayer());
        await Change(ada, "SendFriendshipRequest", ben);

        // A request that meets one from the other side counts as accepting it. Nothing may stay
        // pending afterwards, which the empty list checks.
        Assert.Equal(PlayerRelationshipType.Friends, await Change(ben, "SendFriendshipRequest", ada));

        Assert.Equal([ben.Id], await List(ada, "ListFriendships"));
        Assert.Empty(await List(ben, "ListReceivedFriendshipRequests"));
    }

    [Fact]
    public async Task After_concurrent_changes_two_are_friends_exactly_when_accepting_has_succeeded()
    {
        var (ada, ben) = (await Service.NewPlayer(), await Service.NewPlayer());
        await Change(ada, "SendFriendshipRequest", ben);

        // The three calls run at once and may take effect in any order. If cancelling comes first,
        // accepting finds no request and Ben's own one merely waits, so there is no friendship. If
        // accepting or Ben's request comes first, the two are friends and the late cancel changes
        // nothing.
        var codes = await Task.WhenAll(
            ben.CodeOf("AcceptFriendshipRequest", At(ada)), ada.CodeOf("CancelFriendshipRequest", At(ben)), ben.CodeOf("SendFriendshipRequest", At(ada)));

        Assert.Equal(codes[0] == PlayFabErrorCode.Success, (await List(ada, "ListFriendships")).Any());
    }

    [Fact]
    public async Task Somebody_who_is_blocked_cannot_tell_it_from_a_missing_player()
    {
        var (ada, eve) = (await Named("Adalind"), await Named("Evelyn"));
        await Change(eve, "SendFriendshipRequest", ada);
        // The fragment matches inside the name and regardless of case: "DALI" finds "Adalind". Two
        // letters find nobody, although "da" is in the name as well.
        Assert.Equal([ada.Id], await Search(eve, "DALI"));
        Assert.Empty(await Search(eve, "da"));

        Assert.Equal(PlayerRelationshipType.Blocked, await Change(ada, "AddPlayerToBlockList", eve));

        // The same calls go to the player who blocks and to an id that belongs to nobody. Code and
        // message must agree for both, since any difference would tell Eve that she is blocked.
        foreach (var target in new[] { ada.Id, "0000000000000000" })
        {
            foreach (var function in relationshipFunctions)
                Assert.Equal(
                    (PlayFabErrorCode.AccountNotFound, "Player not found."),
                    await Refusal(eve, function, new PlayerRelationshipRequest { TargetTitlePlayerId = target }));
            Assert.Equal(
                (PlayFabErrorCode.AccountNotFound, "Player not found."),
                await Refusal(eve, "LookupPlayerProfile", new LookupPlayerProfileRequest { TitlePlayerId = target }));
        }
        Assert.Empty(await Search(eve, "dalind"));
        // Blocking has also removed the request that Eve sent before it.
        Assert.Empty(await List(eve, "ListSentFriendshipRequests"));
        Assert.Equal([eve.Id], await List(ada, "ListBlockedPlayers"));

        // Lifting the block leads to None and not back to the earlier request, but Eve can find
        // Ada again.
        Assert.Equal(PlayerRelationshipType.None, await Change(ada, "RemovePlayerFromBlockList", eve));
        Assert.Equal([ada.Id], await Search(eve, "dalind"));
    }

    [Fact]
    public async Task Lists_come_in_pages_by_name()
    {
        var ada = await Named("Pager");
        Service.World.Database.Write(sql =>
        {
            for (var i = 0; i < 60; i++)
            {
                // Names run against the ids: many00 is "MANY 59" and many59 is "MANY 00". A list
                // in order of id or insertion would therefore fail the final comparison.
                sql.Execute(
                    "INSERT INTO accounts (player, account, name, folded_name, created, last_login) VALUES ($1, $1, $2, $2, 0, 0)",
                    $"many{i:00}",
                    $"MANY {59 - i:00}");
                var pair = new PlayerPair(sql, ada.Id, $"many{i:00}");
                pair.Become(PlayerRelationshipType.Friends);
                pair.Save(sql);
            }
            return 0;
        });

        var names = new List<string>();
        var request = new PlayerRelationshipListRequest { PageSize = 25 };
        // At 25 a page, 60 friends come as 25, 25 and 10. The total stays 60 on each page, and a
        // missing token ends the loop.
        do
        {
            var page = await ada.Call<PlayerRelationshipsResponse>("ListFriendships", request);
            Assert.Equal(60u, page.TotalCount);
            names.AddRange(page.Relationships.Select(row => row.DisplayName!));
            request.ContinuationToken = page.ContinuationToken;
        }
        while (request.ContinuationToken is not null);

        Assert.Equal(Enumerable.Range(0, 60).Select(i => $"MANY {i:00}"), names);
    }

    /// <summary>
    /// Checks the code of the renaming, so that a rejected name fails here and not later as a
    /// puzzling search result.
    /// </summary>
    private async Task<TestPlayer> Named(string name)
    {
        var player = await Service.NewPlayer();
        Assert.Equal(
            PlayFabErrorCode.Success,
            (await player.Operate<UpdateUserTitleDisplayNameResult>(
                "UpdateUserTitleDisplayName",
                new UpdateUserTitleDisplayNameRequest { DisplayName = name })).Code);
        return player;
    }

    private static PlayerRelationshipRequest At(TestPlayer other) => new() { TargetTitlePlayerId = other.Id };

    private static async Task<PlayerRelationshipType> Change(TestPlayer player, string function, TestPlayer other) =>
        (await player.Call<PlayerRelationshipResponse>(function, At(other))).RelationshipType;

    /// <summary>
    /// Keeps the message beside the code, because a different text would give a block away as
    /// surely as a different code.
    /// </summary>
    private static async Task<(PlayFabErrorCode, string?)> Refusal(TestPlayer player, string function, object request)
    {
        var (code, message, _) = await player.Try<object>(function, request);
        return (code, message);
    }

    /// <summary>
    /// Reads one page of at most 25 rows, which is enough for the short lists here. The paging test
    /// makes its own requests.
    /// </summary>
    private static async Task<IEnumerable<string>> List(TestPlayer player, string function) =>
        (await player.Call<PlayerRelationshipsResponse>(function, new PlayerRelationshipListRequest { PageSize = 25 })).Relationships.Select(row =>
            row.TitlePlayerId!);

    private static async Task<IEnumerable<string>> Search(TestPlayer player, string fragment) =>
        (await player.Call<FindPlayerByDisplayNameResponse>(
            "FindPlayersByDisplayName",
            new FindPlayerByDisplayNameRequest { DisplayNameFragment = fragment, PageSize = 25 }))
            .PlayerRelationshipResponses.Select(row => row.TitlePlayerId!);
}
