/*
 * Builds a social world for tests: four lists of players stand for the state of a server, and the
 * constructor registers backend answers that read and change them. The answers hold the lists
 * themselves, so a test may fill them after construction and each later request sees the current
 * content. Listing and searching go through the same paging, and a change of relationship moves a
 * player from one list to another. The remaining methods act for the user: they find rows and
 * buttons, scroll, and keep answers back so that waiting states can be seen.
 */
using System.Numerics;
using Trailvex.Client.Social;

namespace Trailvex.Client.Tests;

/// <summary>The game between two runs, with a backend that serves the test's lists of players in pages.</summary>
public sealed class SocialStage : IDisposable
{
    public SocialStage()
    {
        // The list properties have initializers, which run before this body, so they exist by the
        // time they are captured here.
        ServeList("ListFriendships", Friends, PlayerRelationshipType.Friends);
        ServeList("ListReceivedFriendshipRequests", Received, PlayerRelationshipType.FriendRequest);
        ServeList("ListSentFriendshipRequests", Sent, PlayerRelationshipType.FriendRequest);
        // A null list stands for Strangers: sending a request takes the player from there, while
        // denying, cancelling and removing put the player back.
        ServeChange("SendFriendshipRequest", null, Sent, PlayerRelationshipType.FriendRequest);
        ServeChange("AcceptFriendshipRequest", Received, Friends, PlayerRelationshipType.Friends);
        ServeChange("DenyFriendshipRequest", Received, null, PlayerRelationshipType.None);
        ServeChange("CancelFriendshipRequest", Sent, null, PlayerRelationshipType.None);
        ServeChange("RemoveFriendshipWithPlayer", Friends, null, PlayerRelationshipType.None);
        // The search is case-sensitive and covers all four lists in the order of Everybody. Paging
        // continues by id, so matches that span several pages must come in ascending id order
        // across the lists.
        Backend.Answer<FindPlayerByDisplayNameRequest>("FindPlayersByDisplayName", request =>
        {
            var (page, token) = Page([.. Everybody.Where(player => player.DisplayName!.Contains(request.DisplayNameFragment!))], request);
            return new FindPlayerByDisplayNameResponse { PlayerRelationshipResponses = [.. page.Select(Hit)], ContinuationToken = token };
        });
    }

    public WorldStage World { get; } = new();
    public TestHost Host => World.Host;
    public FakeBackend Backend => World.Backend;

    public List<PlayerRelationshipDetail> Friends { get; } = [];
    public List<PlayerRelationshipDetail> Received { get; } = [];
    public List<PlayerRelationshipDetail> Sent { get; } = [];
    public List<PlayerRelationshipDetail> Strangers { get; } = [];

    private IEnumerable<PlayerRelationshipDetail> Everybody => Strangers.Concat(Friends).Concat(Received).Concat(Sent);

    /// <summary>Builds players whose ids equal their names.</summary>
    public static List<PlayerRelationshipDetail> Players(params IEnumerable<string> names) =>
    [
        .. names.Select((name, i) => new PlayerRelationshipDetail
        {
            TitlePlayerId = name,
            DisplayName = name,
            PlayerLevel = (uint)(14 + 37 * i) % 100,
            OnlineStatus = (PlayerOnlineStatus)(3 - i % 4),
        }),
    ];

    /// <summary>
    /// Three digits keep ordinal order equal to numeric order for up to 1000 players, which paging
    /// relies on: "Runner 10" would sort before "Runner 2". Levels run 14, 51, 88, 25 and statuses
    /// 3, 2, 1, 0 for the first four, so neighbouring rows differ.
    /// </summary>
    public static List<PlayerRelationshipDetail> Crowd(int count) => Players(Enumerable.Range(0, count).Select(i => $"Runner {i:000}"));

    /// <summary>
    /// Inactive lists are found too, so a list can be inspected while its tab or panel is hidden.
    /// </summary>
    public static T List<T>() where T : PlayerListViewBase => SceneObject.FindAny<T>(includeInactive: true)!;

    /// <summary>The names in a list's active rows.</summary>
    public static List<string> Listed<T>() where T : PlayerListViewBase =>
        [.. List<T>().AllEntries.Where(row => row.SceneObject.ActiveSelf).Select(row => ((PlayerListItem)row).RelationshipDetail.DisplayName!)];

    public void Press(string what) => World.Press(what);

    /// <summary>Presses a button in the row of a player.</summary>
    public void Press(string player, string button) => Press(PathOf(player, button));

    /// <summary>
    /// Returns a path that leads to one button only, as rows of a list can share a name.
    /// </summary>
    public static string PathOf(string player, string button)
    {
        // A player can have rows in several lists, so only the list whose canvas group is
        // interactable counts. Single throws when no row or more than one is left.
        var row = SceneObject.FindAll<PlayerListItem>().Single(row => row.PlayerId == player && row.ListHandler!.canvasGroup.Interactable);
        var found = row.SceneObject.GetComponentsInChildren<Button>().Single(candidate => candidate.Name == button).SceneObject;
        // The rename must come before Path is read, since the path has to contain the new name.
        // Index and list type together tell this row from others, and the name stays on the row
        // afterwards.
        row.SceneObject.Name = $"Row{row.Index}Of{row.ListHandler!.GetType().Name}";
        return found.Path;
    }

    /// <summary>Scrolls down by this many screens, or to the end.</summary>
    public void Scroll<T>(int screens) where T : PlayerListViewBase
    {
        for (var i = 0; i < screens; i++)
        {
            // Both sizes are read again for each screen, because the frames stepped below may load
            // another page and make the content longer.
            var (content, view) = (List<T>().scrollRect.Content, List<T>().scrollRect.Viewport.Rect.Height);
            // With content 1000 high and a view of 400, the offset goes 0, 400, 600 and stays
            // there. Content shorter than the view gives an upper bound of 0 and does not move.
            content.AnchoredPosition = new Vector2(0, Math.Clamp(content.AnchoredPosition.Y + view, 0, Math.Max(0, content.Rect.Height - view)));
            Host.Step(0.02f, 6);
        }
    }

    /// <summary>Holds back all answers until the returned action is called.</summary>
    public Action HoldAnswers()
    {
        // The returned action may be called once only, as a second SetResult throws.
        var held = new TaskCompletionSource();
        Backend.Hold = held.Task;
        return () =>
        {
            // Cleared before the task completes, so that requests sent by the resumed code are not
            // given the old hold.
            Backend.Hold = null;
            held.SetResult();
            World.Settle();
        };
    }

    public void Dispose() => World.Dispose();

    /// <summary>
    /// Serves one page, with the last id on it as the token for the next. The players must be in
    /// ascending ordinal id order, or those with an id below the token are skipped. PageSize must
    /// be at least 1 while players remain, as the token is taken from the last one on the page.
    /// </summary>
    private static (List<PlayerRelationshipDetail> Page, string? Token) Page(List<PlayerRelationshipDetail> all, PlayerRelationshipListRequest request)
    {
        // Five players, 000 to 004, in pages of two give 000 and 001 with token 001, then 002 and
        // 003 with token 003, then 004 with null, because nothing is left beyond that page.
        var rest = all.Where(player => request.ContinuationToken == null || string.CompareOrdinal(player.TitlePlayerId, request.ContinuationToken) > 0);
        List<PlayerRelationshipDetail> page = [.. rest.Take((int)request.PageSize)];
        return (page, rest.Count() > page.Count ? page[^1].TitlePlayerId : null);
    }

    /// <summary>
    /// The relationship is worked out from the list that holds the player at the time of the
    /// answer. Received and sent requests share one type, and StartedByOtherPlayer tells them
    /// apart.
    /// </summary>
    private FindPlayerByDisplayNameRelationshipResponse Hit(PlayerRelationshipDetail player) => new()
    {
        TitlePlayerId = player.TitlePlayerId,
        DisplayName = player.DisplayName,
        PlayerLevel = player.PlayerLevel,
        OnlineStatus = player.OnlineStatus,
        RelationshipType = Friends.Contains(player) ? PlayerRelationshipType.Friends
            : Strangers.Contains(player) ? PlayerRelationshipType.None
            : PlayerRelationshipType.FriendRequest,
        StartedByOtherPlayer = Received.Contains(player),
    };

    /// <summary>
    /// TotalCount is the size of the whole list, not of the page, so a client can show the total
    /// before it has loaded all.
    /// </summary>
    private void ServeList(string function, List<PlayerRelationshipDetail> all, PlayerRelationshipType type) =>
        Backend.Answer<PlayerRelationshipListRequest>(function, request =>
        {
            var (page, token) = Page(all, request);
            return new PlayerRelationshipsResponse { TotalCount = (uint)all.Count, Relationships = page, RelationshipType = type, ContinuationToken = token };
        });

    private void ServeChange(string function, List<PlayerRelationshipDetail>? from, List<PlayerRelationshipDetail>? to, PlayerRelationshipType type) =>
        Backend.Answer<PlayerRelationshipRequest>(function, request =>
        {
            // Looked up before the lists change, because Everybody is evaluated lazily over them.
            // An id that is in no list makes First throw.
            var player = Everybody.First(player => player.TitlePlayerId == request.TargetTitlePlayerId);
            (from ?? Strangers).Remove(player);
            (to ?? Strangers).Add(player);
            return new PlayerRelationshipResponse { TitlePlayerId = player.TitlePlayerId, DisplayName = player.DisplayName, RelationshipType = type };
        });
}
