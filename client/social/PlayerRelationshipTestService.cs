/*
 * Answers the friend calls with random data made on the spot, holding no state between calls.
 * Sending a request, listing friends and searching by name return tasks that are already complete;
 * the other overrides fail through NotImplemented. Names, search hits and tokens all come from
 * GetRandomString. The incoming continuation token is ignored, so asking twice for the same page
 * gives different rows.
 */
namespace Trailvex.Client.Social;

/// <summary>
/// Generates friends and search hits without a backend, for work on the screens: name it as the controller's <c>service</c>.
/// Its lists never end, and its rows have no player id.
/// </summary>
public class PlayerRelationshipTestService : PlayerRelationshipServiceBase
{
    private const string Alphabet = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz";
    /// <summary>
    /// Any length above zero gives a token that is neither null nor empty, which is what keeps the
    /// lists going.
    /// </summary>
    private const int TokenLength = 6;

    /// <summary>
    /// The query runs at once into a list, so the rows don't change when they are read again. A
    /// count of 0 gives an empty list, and the count has to fit in an int.
    /// </summary>
    public static List<PlayerRelationshipDetail> GetRandomListOfPlayers(uint count) =>
        [.. Enumerable.Range(0, (int)count).Select(_ => new PlayerRelationshipDetail { DisplayName = RandomName(), PlayerLevel = RandomLevel() })];

    /// <summary>About one hit in five has a relationship type that the enumeration doesn't name.</summary>
    public static List<FindPlayerByDisplayNameRelationshipResponse> GetRandomListOfSearchResults(string fragment, uint count) =>
    [
        .. Enumerable.Range(0, (int)count).Select(_ => new FindPlayerByDisplayNameRelationshipResponse
        {
            DisplayName = RandomName() + fragment,
            PlayerLevel = RandomLevel(),
            RelationshipType = (PlayerRelationshipType)RandomUtils.NextInt(0, 5),
            StartedByOtherPlayer = RandomUtils.NextInt(0, 2) == 1,
        }),
    ];

    /// <summary>
    /// Picks each character independently. NextInt has to exclude its upper bound here: the
    /// alphabet has 62 characters, so the last valid index is 61. Enumerable.Range throws on a
    /// negative count, hence the Math.Max; a length of -3 gives an empty string, just as 0 does.
    /// </summary>
    public static string GetRandomString(int length) =>
        string.Concat(Enumerable.Range(0, Math.Max(0, length)).Select(_ => Alphabet[RandomUtils.NextInt(0, Alphabet.Length)]));

    /// <summary>
    /// Succeeds for whatever id it is given and echoes that id in the response. The error half of
    /// the tuple is null, and nothing is remembered, so the request doesn't turn up in a later
    /// list.
    /// </summary>
    public override FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> CreateFriendRequestAsync(string targetTitlePlayerId) =>
        FrameTask<(PlayerRelationshipResponse?, ExecuteFunctionError?)>.FromResult((
            new() { TitlePlayerId = targetTitlePlayerId, DisplayName = "Tester", PlayerLevel = 2, RelationshipType = PlayerRelationshipType.FriendRequest },
            null));

    /// <summary>
    /// The total is fixed and has no link to the rows: a page size of 20 gives 20 rows, a total of
    /// 10000 and a six-character token. With that total and token, FriendsView.Refresh keeps its
    /// notice of an empty list hidden even for a page without rows.
    /// </summary>
    public override FrameTask<PlayerRelationshipsResponse?> FindFriendsAsync(uint pageSize, string? continuationToken) =>
        FrameTask<PlayerRelationshipsResponse?>.FromResult(new()
        {
            TotalCount = 10000,
            Relationships = GetRandomListOfPlayers(pageSize),
            RelationshipType = PlayerRelationshipType.Friends,
            ContinuationToken = GetRandomString(TokenLength),
        });

    /// <summary>
    /// The fragment goes at the end of each random name, so that the hits match the search: "ab"
    /// can give "x7Qkab". An empty fragment leaves the plain random names.
    /// </summary>
    public override FrameTask<FindPlayerByDisplayNameResponse?> FindPlayersByDisplayNameFragment(
        string displayNameFragment, uint pageSize, string? continuationToken) =>
        FrameTask<FindPlayerByDisplayNameResponse?>.FromResult(new()
        {
            PlayerRelationshipResponses = GetRandomListOfSearchResults(displayNameFragment, pageSize),
            ContinuationToken = GetRandomString(TokenLength),
        });

    /// <summary>
    /// From here on the overrides fail with an exception when awaited, where the base class speaks
    /// of a null response. A screen that reaches one of them under this service has to cope with
    /// the throw.
    /// </summary>
    public override FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> AcceptFriendRequestAsync(string targetTitlePlayerId) =>
        NotImplemented<(PlayerRelationshipResponse?, ExecuteFunctionError?)>();

    public override FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> CancelFriendRequestAsync(string targetTitlePlayerId) =>
        NotImplemented<(PlayerRelationshipResponse?, ExecuteFunctionError?)>();

    public override FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> DenyFriendRequestAsync(string targetTitlePlayerId) =>
        NotImplemented<(PlayerRelationshipResponse?, ExecuteFunctionError?)>();

    public override FrameTask<PlayerRelationshipResponse?> BlockPlayerAsync(string targetTitlePlayerId) => NotImplemented<PlayerRelationshipResponse?>();

    public override FrameTask<PlayerRelationshipResponse?> UnblockPlayerAsync(string targetTitlePlayerId) => NotImplemented<PlayerRelationshipResponse?>();

    public override FrameTask<(PlayerRelationshipResponse? Response, ExecuteFunctionError? Error)> UnfriendPlayerAsync(string targetTitlePlayerId) =>
        NotImplemented<(PlayerRelationshipResponse?, ExecuteFunctionError?)>();

    public override FrameTask<PlayerRelationshipsResponse?> FindSentFriendRequestsAsync(uint pageSize, string? continuationToken) =>
        NotImplemented<PlayerRelationshipsResponse?>();

    public override FrameTask<PlayerRelationshipsResponse?> FindReceivedFriendRequestsAsync(uint pageSize, string? continuationToken) =>
        NotImplemented<PlayerRelationshipsResponse?>();

    public override FrameTask<PlayerRelationshipsResponse?> FindBlockedPlayersAsync(uint pageSize, string? continuationToken) =>
        NotImplemented<PlayerRelationshipsResponse?>();

    /// <summary>
    /// The upper bound is excluded, so names have 4 to 11 characters.
    /// </summary>
    private static string RandomName() => GetRandomString(RandomUtils.NextInt(4, 12));
    /// <summary>
    /// Levels run from 1 to 7, as 8 is excluded.
    /// </summary>
    private static uint RandomLevel() => (uint)RandomUtils.NextInt(1, 8);
    /// <summary>
    /// Puts the exception in the task instead of throwing it, so the caller meets it at the await
    /// and not at the call itself.
    /// </summary>
    private static FrameTask<T> NotImplemented<T>() => Task.FromException<T>(new NotImplementedException()).AsFrameTask();
}
