using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Run;

namespace Trailvex.Client.Social;

/// <summary>The player's friends, friend requests and blocked players: cached lists, their counts, the name search and all changes.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A token source without a timer or a wait handle holds nothing to release.")]
public partial class PlayerRelationshipController : GameController<PlayerRelationshipController>, IInitializableController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PlayerRelationshipController));
    private static readonly TimeSpan pollInterval = TimeSpan.FromSeconds(20);

    [Authored] internal PlayerRelationshipServiceBase service = null!;

    // Indexed by PlayerOnlineStatus, as are the texts.
    [Authored] private Color[] onlineStatusColors = [];
    [Authored] private string[] onlineStatusTexts = [];

    private CancellationTokenSource? friendRequestCheckCts;

    private static PlayerRelationshipServiceBase Service => Instance.service;

    public static Color GetOnlineStatusColor(PlayerOnlineStatus status) => Instance.onlineStatusColors[(int)status];
    public static string GetOnlineStatusText(PlayerOnlineStatus status) => Instance.onlineStatusTexts[(int)status];

    public void Initialize()
    {
        friendRequestCheckCts?.Cancel();
        friendRequestCheckCts = new();
        CheckForNewFriendRequests(friendRequestCheckCts.Token).Forget();
    }

    /// <summary>Stops polling and clears all caches, since another player may log in next.</summary>
    public FrameTask Dispose()
    {
        friendRequestCheckCts?.Cancel();
        friendRequestCheckCts = null;
        friendsListPager = receivedFriendRequestsPager = sentFriendRequestsPager = blockListPager = null;
        playerSearchPagers.Clear();
        DataStore.Set(DataPaths.ReceivedFriendRequestCount, 0);
        return FrameTask.CompletedTask;
    }

    /// <summary>Polls the count of received requests until cancelled. Pauses during runs.</summary>
    internal static async FrameTask CheckForNewFriendRequests(CancellationToken cancellationToken)
    {
        while (!cancellationToken.IsCancellationRequested)
        {
            try
            {
                await GetReceivedFriendRequestsCount(refresh: true);
            }
            catch (Exception e)
            {
                log.Info($"The check for friend requests has failed: {e.Message}");
            }

            await FrameTask.Delay(pollInterval, token: cancellationToken);
            await FrameTask.WaitUntil(() => ActiveRunController.Instance.CurrentRun == null, cancellationToken);
        }
    }

    /// <summary>The exception for a call that returned null. The service has already logged the cause.</summary>
    private static RequestErrorException NoAnswer(string operation) => new(operation, PlayFabErrorCode.Unknown, "The service gave no answer.");
}
