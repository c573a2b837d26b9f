using System.Runtime.CompilerServices;
using Trailvex.Client.Datastore;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Social;

// The lists and their counts. With refresh, or once its pager has expired, a list restarts at its first page whatever page is asked for.
// A cached page runs to the end of the cached rows. A failed fetch throws and changes nothing.
public partial class PlayerRelationshipController
{
    [Authored] private uint friendsListPageSize = 25;
    [Authored] private uint receivedFriendRequestsPageSize = 25;
    [Authored] private uint sentFriendRequestsPageSize = 25;
    [Authored] private uint blockListPageSize = 25;

    private Pager<PlayerRelationshipDetail>? friendsListPager;
    private Pager<PlayerRelationshipDetail>? receivedFriendRequestsPager;
    private Pager<PlayerRelationshipDetail>? sentFriendRequestsPager;
    private Pager<PlayerRelationshipDetail>? blockListPager;

    public static uint FriendsListPageSize => Instance.friendsListPageSize;
    public static uint ReceivedFriendRequestsPageSize => Instance.receivedFriendRequestsPageSize;
    public static uint SentFriendRequestsPageSize => Instance.sentFriendRequestsPageSize;
    public static uint BlockListPageSize => Instance.blockListPageSize;

    public static Pager<PlayerRelationshipDetail> FriendsListPager => Instance.friendsListPager ??= new(FriendsListPageSize);
    public static Pager<PlayerRelationshipDetail> ReceivedFriendRequestsPager => Instance.receivedFriendRequestsPager ??= new(ReceivedFriendRequestsPageSize);
    public static Pager<PlayerRelationshipDetail> SentFriendRequestsPager => Instance.sentFriendRequestsPager ??= new(SentFriendRequestsPageSize);
    public static Pager<PlayerRelationshipDetail> BlockListPager => Instance.blockListPager ??= new(BlockListPageSize);

    public static FrameTask<PlayerRelationshipsResponse> ListFriendships(uint page, bool refresh) => ListPage(
        new(PlayerRelationshipType.Friends, FriendsListPageSize, Service.FindFriendsAsync, () => FriendsListPager, pager => Instance.friendsListPager = pager),
        page,
        refresh);

    public static FrameTask<PlayerRelationshipsResponse> ListReceivedFriendshipRequests(uint page, bool refresh) => ListPage(
        new(
            PlayerRelationshipType.FriendRequest,
            ReceivedFriendRequestsPageSize,
            Service.FindReceivedFriendRequestsAsync,
            () => ReceivedFriendRequestsPager,
            pager => Instance.receivedFriendRequestsPager = pager),
        page,
        refresh);

    public static FrameTask<PlayerRelationshipsResponse> ListSentFriendshipRequests(uint page, bool refresh) => ListPage(
        new(
            PlayerRelationshipType.FriendRequest,
            SentFriendRequestsPageSize,
            Service.FindSentFriendRequestsAsync,
            () => SentFriendRequestsPager,
            pager => Instance.sentFriendRequestsPager = pager),
        page,
        refresh);

    /// <summary>Always fetches the first page: the block list is not cached.</summary>
    public static async FrameTask<PlayerRelationshipsResponse> ListBlockedPlayers(uint page, bool refresh) =>
        await Service.FindBlockedPlayersAsync(BlockListPageSize, BlockListPager.Token) ?? throw NoAnswer(nameof(ListBlockedPlayers));

    public static async FrameTask<int> GetFriendsCount(bool refresh) =>
        CachedTotal(Instance.friendsListPager, refresh) ?? (int)(await ListFriendships(0, true)).TotalCount;

    /// <summary>A fetched count is also stored for the badges.</summary>
    public static async FrameTask<int> GetReceivedFriendRequestsCount(bool refresh)
    {
        if (CachedTotal(Instance.receivedFriendRequestsPager, refresh) is { } cached)
            return cached;
        var count = (int)(await ListReceivedFriendshipRequests(0, true)).TotalCount;
        DataStore.Set(DataPaths.ReceivedFriendRequestCount, count);
        return count;
    }

    public static async FrameTask<int> GetSentFriendRequestsCount(bool refresh) =>
        CachedTotal(Instance.sentFriendRequestsPager, refresh) ?? (int)(await ListSentFriendshipRequests(0, true)).TotalCount;

    /// <summary>Always fetched, since the block list's pager stays empty.</summary>
    public static async FrameTask<int> GetBlockedPlayerCount(bool refresh) => (int)(await ListBlockedPlayers(0, true)).TotalCount;

    /// <summary>Whether the pager can still serve this page. False once it has expired or another caller's refresh has reset it.</summary>
    internal static bool CanContinueFriendships(uint page) => CanContinue(FriendsListPager, FriendsListPageSize, page);

    private static bool CanContinue<T>(Pager<T> pager, uint pageSize, uint page) => pager.IsValid(pageSize) && page <= pager.CurrentPage + 1;

    /// <summary>Null when the total has to be fetched.</summary>
    private static int? CachedTotal(Pager<PlayerRelationshipDetail>? pager, bool refresh) =>
        !refresh && pager != null && pager.IsValid() ? Math.Max(0, pager.TotalCount) : null;

    private static async FrameTask<PlayerRelationshipsResponse> ListPage(PagedList list, uint page, bool refresh, [CallerMemberName] string operation = "")
    {
        if (refresh || !list.GetPager().IsValid(list.PageSize))
        {
            var first = await list.Fetch(list.PageSize, null) ?? throw NoAnswer(operation);
            list.SetPager(new(list.PageSize, first.ContinuationToken, (int)first.TotalCount, [.. first.Relationships]));
            return first;
        }

        var token = list.GetPager().Token;
        if (list.GetPager().TryGetCachedPage(page, out var rows))
            return new() { Relationships = rows, RelationshipType = list.Type, ContinuationToken = token };

        var next = await list.Fetch(list.PageSize, token) ?? throw NoAnswer(operation);
        // If the list was refreshed during the request, this page may not be the next one and would leave a gap in the cache.
        if (list.GetPager() is var pager && pager.Token == token)
            pager.AddNewPage(next.ContinuationToken, (int)next.TotalCount, next.Relationships);
        return next;
    }

    private sealed record PagedList(
        PlayerRelationshipType Type,
        uint PageSize,
        Func<uint, string?, FrameTask<PlayerRelationshipsResponse?>> Fetch,
        Func<Pager<PlayerRelationshipDetail>> GetPager,
        Action<Pager<PlayerRelationshipDetail>> SetPager);
}
