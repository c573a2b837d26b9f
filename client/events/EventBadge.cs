using Trailvex.Client.Datastore;

namespace Trailvex.Client.Events;

/// <summary>The data-store flag behind the badge on the home screen's event banner.</summary>
public static class EventBadge
{
    /// <summary>Updates the flag in the background, since that may need the event's leaderboard.</summary>
    public static void Refresh(GameEventDetail detail) => RefreshAsync(EventsController.Instance.GetLatestRecord(detail)).Forget();

    private static async FrameTask RefreshAsync(GameEventDetail detail)
    {
        if (await EventsController.IsAnyRewardKnownToBeClaimable(detail) is { } isClaimable)
            DataStore.Set(DataPaths.HasClaimableEventRewards, isClaimable);
    }
}
