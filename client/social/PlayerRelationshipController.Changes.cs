using Trailvex.Client.Datastore;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Social;

// Each change gives the other player's row as it is then; none when nothing was changed, which the player is told.
public partial class PlayerRelationshipController
{
    [Authored] private PanelTypeAssetReference genericThreeButtonPromptPanel = null!;

    private static PlayerRelationshipService Service => PlayerRelationshipService.Instance;

    public static async FrameTask<PlayerRelationshipResponse?> SendFriendshipRequest(string targetTitlePlayerId) =>
        Judge(
            await Service.CreateFriendRequestAsync(targetTitlePlayerId),
            PlayerRelationshipType.FriendRequest,
            "send friend request",
            targetTitlePlayerId).Response;

    public static async FrameTask<PlayerRelationshipResponse?> CancelFriendshipRequest(string targetTitlePlayerId) =>
        Judge(await Service.CancelFriendRequestAsync(targetTitlePlayerId), PlayerRelationshipType.None, "cancel friend request", targetTitlePlayerId).Response;

    public static async FrameTask<PlayerRelationshipResponse?> AcceptFriendshipRequest(string targetTitlePlayerId) =>
        CountDown(
            Judge(await Service.AcceptFriendRequestAsync(targetTitlePlayerId), PlayerRelationshipType.Friends, "accept friend request", targetTitlePlayerId));

    public static async FrameTask<PlayerRelationshipResponse?> DenyFriendshipRequest(string targetTitlePlayerId) =>
        CountDown(Judge(await Service.DenyFriendRequestAsync(targetTitlePlayerId), PlayerRelationshipType.None, "decline friend request", targetTitlePlayerId));

    /// <summary>Asks the player first.</summary>
    public static async FrameTask<PlayerRelationshipResponse?> RemoveFriendshipWithPlayer(string targetTitlePlayerId) => await IsRemovalConfirmed()
        ? Judge(await Service.UnfriendPlayerAsync(targetTitlePlayerId), PlayerRelationshipType.None, "remove friend", targetTitlePlayerId).Response
        : null;

    private static (PlayerRelationshipResponse? Response, bool IsDone) Judge(
        (PlayerRelationshipResponse? Response, ExecuteFunctionError? Error) answer, PlayerRelationshipType expected, string what, string targetTitlePlayerId)
    {
        if (answer.Error == null && answer.Response?.RelationshipType == expected)
            return (answer.Response, true);
        log.Error($"Failed to {what}: {targetTitlePlayerId}");
        Instance.PushGenericErrorToast(null, $"Failed to {what}! Please try again later.");
        return (answer.Response, false);
    }

    /// <summary>One request less waits for an answer.</summary>
    private static PlayerRelationshipResponse? CountDown((PlayerRelationshipResponse? Response, bool IsDone) change)
    {
        if (change.IsDone)
            DataStore.Set(DataPaths.ReceivedFriendRequestCount, Math.Max(0, DataStore.Get<int>(DataPaths.ReceivedFriendRequestCount) - 1));
        return change.Response;
    }

    private static async FrameTask<bool> IsRemovalConfirmed()
    {
        var (_, answer) =
            await PVCHelper.Instance.PushMainModal<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV, EGenericThreeButtonModalResult>(
            Instance.genericThreeButtonPromptPanel,
            popup => popup.SetupDetails(
                "Remove Friend?",
                "After removing a friend, you will need to send them a new friend request to add them back.",
                null,
                ColorExt.FromHex("FF161A"),
                ColorExt.FromHex("D7D8F2"),
                new("Remove Friend", EGenericThreeButtonModalResult.Button1),
                new("Go Back", EGenericThreeButtonModalResult.Cancelled),
                null,
                null,
                actionTextFirst: false));
        return answer == EGenericThreeButtonModalResult.Button1;
    }
}
