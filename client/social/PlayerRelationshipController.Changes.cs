/*
 * Sends, accepts, declines and cancels friend requests, removes friends and blocks players through
 * the service, then edits the cached pagers to match without fetching them again. A friend change
 * awaits the service, and CountIfSucceeded compares the relationship type in the response with the
 * expected one. On a match the pagers are edited; otherwise ReportFailure runs. The pagers and the
 * stored count of received requests are shared with the rest of the class, whose Dispose clears
 * them. Blocking and unblocking go straight to the service and touch none of this state.
 */
using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Datastore;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Social;

// The relationship changes. Each returns the service's response for the other player, or null. A failure is logged and shown in a toast.
public partial class PlayerRelationshipController
{
    [Authored] private PanelTypeAssetReference genericThreeButtonPromptPanel = null!;

    /// <summary>
    /// Raised only in CountIfSucceeded, so blocking and unblocking leave it as it is. Dispose
    /// doesn't reset it.
    /// </summary>
    private int changeCount;

    /// <summary>Raised with the title player id when the service has confirmed a removal.</summary>
    internal event Action<string>? FriendRemoved;

    /// <summary>Rises with every successful change. A screen compares it to learn whether its rows are out of date.</summary>
    internal static int ChangeCount => Instance.changeCount;

    /// <summary>
    /// The type in the response tells two good outcomes apart: FriendRequest means that the request
    /// is now waiting, Friends that both players are friends at once. A response of another type is
    /// reported as a failure but still returned, so a result that isn't null doesn't prove success.
    /// </summary>
    public static async FrameTask<PlayerRelationshipResponse?> SendFriendshipRequest(string targetTitlePlayerId)
    {
        var (response, error) = await Service.CreateFriendRequestAsync(targetTitlePlayerId);
        if (CountIfSucceeded(response, error, PlayerRelationshipType.FriendRequest))
            SentFriendRequestsPager.AddUnique(response);
        else if (CountIfSucceeded(response, error, PlayerRelationshipType.Friends)) // the other player has asked too
            ReplaceReceivedRequest(response);
        else
            ReportFailure($"Failed to send friend request: {targetTitlePlayerId}", "Failed to send friend request! Please try again later.");
        return response;
    }

    public static async FrameTask<PlayerRelationshipResponse?> AcceptFriendshipRequest(string targetTitlePlayerId)
    {
        var (response, error) = await Service.AcceptFriendRequestAsync(targetTitlePlayerId);
        if (CountIfSucceeded(response, error, PlayerRelationshipType.Friends))
            ReplaceReceivedRequest(response);
        else
            ReportFailure($"Failed to accept friend request: {targetTitlePlayerId}", "Failed to accept friend request! Please try again later.");
        return response;
    }

    /// <summary>
    /// Success is the type None, meaning that no relationship is left between the two players.
    /// </summary>
    public static async FrameTask<PlayerRelationshipResponse?> DenyFriendshipRequest(string targetTitlePlayerId)
    {
        var (response, error) = await Service.DenyFriendRequestAsync(targetTitlePlayerId);
        if (CountIfSucceeded(response, error, PlayerRelationshipType.None))
            RemoveReceivedRequest(response);
        else
            ReportFailure($"Failed to deny friend request: {targetTitlePlayerId}", "Failed to decline friend request! Please try again later.");
        return response;
    }

    /// <summary>
    /// Both None and Friends count as a change here. With Friends the request was not cancelled, so
    /// a caller has to look at the type of the response to know which of the two happened.
    /// </summary>
    public static async FrameTask<PlayerRelationshipResponse?> CancelFriendshipRequest(string targetTitlePlayerId)
    {
        var (response, error) = await Service.CancelFriendRequestAsync(targetTitlePlayerId);
        if (CountIfSucceeded(response, error, PlayerRelationshipType.None))
            SentFriendRequestsPager.Remove(response);
        else if (CountIfSucceeded(response, error, PlayerRelationshipType.Friends))
            ReplaceAcceptedRequest(response);
        else
            ReportFailure($"Failed to cancel friend request: {targetTitlePlayerId}", "Failed to cancel friend request! Please try again later.");
        return response;
    }

    /// <summary>Asks for confirmation, then removes the friend. Null when the player declines or the prompt can't be shown.</summary>
    /// <param name="displayName">The name in the prompt; null takes it from a cached row.</param>
    public static async FrameTask<PlayerRelationshipResponse?> RemoveFriendshipWithPlayer(string targetTitlePlayerId, string? displayName = null)
    {
        // Nothing is sent before the player agrees. The lookup in the cached rows runs only when
        // the caller gave no name.
        if (!await ConfirmRemoval(displayName ?? FindCachedName(targetTitlePlayerId) ?? "this player"))
            return null;
        var (response, error) = await Service.UnfriendPlayerAsync(targetTitlePlayerId);
        if (CountIfSucceeded(response, error, PlayerRelationshipType.None))
        {
            // The row goes before the event is raised, so a handler that reads the pager finds the
            // friend already gone.
            FriendsListPager.Remove(response);
            Instance.FriendRemoved?.Invoke(targetTitlePlayerId);
        }
        else
        {
            ReportFailure($"Failed to remove friend: {targetTitlePlayerId}", "Failed to remove friend! Please try again later.");
        }
        return response;
    }

    /// <summary>Changes no cached list, and shows no toast.</summary>
    public static FrameTask<PlayerRelationshipResponse?> AddPlayerToBlockList(string targetTitlePlayerId) => Service.BlockPlayerAsync(targetTitlePlayerId);

    /// <inheritdoc cref="AddPlayerToBlockList"/>
    public static FrameTask<PlayerRelationshipResponse?> RemovePlayerFromBlockList(string targetTitlePlayerId) =>
        Service.UnblockPlayerAsync(targetTitlePlayerId);

    /// <summary>
    /// Has a side effect besides the test: a match raises the change count. Callers may try a
    /// second expected type after a mismatch, since a call that returns false counts nothing. One
    /// change must not be tested again after a match, or it would count twice.
    /// </summary>
    private static bool CountIfSucceeded(
        [NotNullWhen(true)] PlayerRelationshipResponse? response, ExecuteFunctionError? error, PlayerRelationshipType expected)
    {
        // A null response has a null type, which differs from any expected value. This is what
        // makes the NotNullWhen promise hold.
        if (error != null || response?.RelationshipType != expected)
            return false;
        Instance.changeCount++;
        return true;
    }

    private static void ReportFailure(string logLine, string toast)
    {
        log.Error(logLine);
        Instance.PushGenericErrorToast(null, toast);
    }

    private static void ReplaceReceivedRequest(PlayerRelationshipDetail friend)
    {
        // Keeps the stored count from falling twice for one request. With a count of 3, the first
        // accept moves the row and leaves 2; a second accept of the same player finds the friend
        // listed and the request gone, and the count stays 2.
        if (FriendsListPager.List.Contains(friend) && !ReceivedFriendRequestsPager.List.Contains(friend))
            return; // accepted on another screen
        FriendsListPager.AddUnique(friend);
        RemoveReceivedRequest(friend);
    }

    /// <summary>The other player has accepted the request before it could be cancelled.</summary>
    private static void ReplaceAcceptedRequest(PlayerRelationshipDetail friend)
    {
        SentFriendRequestsPager.Remove(friend);
        FriendsListPager.AddUnique(friend);
        Instance.PushGenericErrorToast(null, "This request has been accepted already.");
    }

    private static void RemoveReceivedRequest(PlayerRelationshipDetail sender)
    {
        ReceivedFriendRequestsPager.Remove(sender);
        // Lowers the stored count at once instead of waiting for the next poll, which overwrites
        // it with the service's total. The floor of 0 matters when the count was 0 or not yet
        // fetched.
        DataStore.Set(DataPaths.ReceivedFriendRequestCount, Math.Max(0, DataStore.Get<int>(DataPaths.ReceivedFriendRequestCount) - 1));
    }

    /// <summary>
    /// Reads the fields and not the pager properties, because the properties would create missing
    /// pagers. A missing pager counts as empty. Friends come first, then received and sent
    /// requests, then search results, and the first row with the id supplies the name.
    /// </summary>
    private static string? FindCachedName(string titlePlayerId) =>
        new[] { Instance.friendsListPager, Instance.receivedFriendRequestsPager, Instance.sentFriendRequestsPager }
            .SelectMany(pager => pager?.List ?? [])
            .Concat(Instance.playerSearchPagers.Values.SelectMany(pager => pager.List))
            .FirstOrDefault(row => row.TitlePlayerId == titlePlayerId)?.DisplayName;

    private static async FrameTask<bool> ConfirmRemoval(string displayName)
    {
        try
        {
            var (_, answer) =
                await PVCHelper.Instance.PushMainModal<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV, EGenericThreeButtonModalResult>(
                    Instance.genericThreeButtonPromptPanel,
                    popup => popup.SetupQuestion(
                        "Remove Friend?",
                        $"Are you sure you would like to remove \r\n<b><size=22>{Label.Escape(displayName)}</b></size>\r\n as a friend?\r\n\r\n"
                            + " After removing a friend, you will need to send them a new friend request to add them back.",
                        new("Remove Friend", EGenericThreeButtonModalResult.Button1),
                        new("Go Back", EGenericThreeButtonModalResult.Cancelled),
                        backgroundColor: ColorExt.FromHex("FF161A")));
            // Any answer but the first button counts as a refusal.
            return answer == EGenericThreeButtonModalResult.Button1;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            // A prompt that fails to show also counts as a refusal, so no friend is removed
            // without consent. Cancellation passes through to the caller.
            log.Error($"Failed to show Remove Friend prompt!\r\n{e}");
            return false;
        }
    }
}
