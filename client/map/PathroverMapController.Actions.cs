/*
 * Takes a batch from the action queue to the backend and its answer back into the game. The queue
 * first calls ApplyActionsToCurrentMap, which caches the new map, and then
 * ApplyActionsToCurrentMapResponseHandler, which treats the results one by one and finally shows
 * any pending rewards. MapActionResultHandler picks the step for each accepted action. The steps
 * and the reward display share the input lock in DataStoreValues.BlockMapInputs.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

// Sends batches of actions and handles their results. No handler may flush: it runs inside a flush, which a second one would wait for.
public partial class PathroverMapController
{
    /// <summary>A result whose rewards are shown after the next answer has been handled.</summary>
    internal MapActionResult? UndisplayedRewards { private get; set; }

    /// <summary>The reward display that the controller has started last.</summary>
    public FrameTask CurrentRewardDisplayTask { get; private set; }

    /// <summary>Sends the actions and caches the map in the response. Null for an empty batch and when the request fails.</summary>
    public async FrameTask<ApplyActionsToCurrentMapResponse?> ApplyActionsToCurrentMap(Queue<MapAction> actions)
    {
        // Last-seen updates aren't something the player waits for, so a failed batch of nothing
        // else raises no toast. One other action in the batch is enough for CacheMapOf to report
        // the failure, provided a map is cached.
        var isAsked = actions.Any(action => action is not UpdateLastSeenStateMapAction);
        return actions.Count < 1 ? null : await CacheMapOf(PathroverMapService.Instance.ApplyActionsToCurrentMap(actions), isAsked);
    }

    public async FrameTask ApplyActionsToCurrentMapResponseHandler(ApplyActionsToCurrentMapResponse response)
    {
        const string Method = nameof(ApplyActionsToCurrentMapResponseHandler);
        log.Info($"{Method}: received response from apply actions flush");
        // Set before the loop, so neither a refused action nor a handler that throws can skip it.
        DataStoreValues.ReadyForItemUse = true;
        // A missing list counts as empty. Results are awaited in turn, and a refused one is logged
        // and shown as a toast without holding up those after it.
        foreach (var result in response.ActionResults ?? [])
        {
            if (result.Code == PlayFabErrorCode.Success)
            {
                await MapActionResultHandler(result);
                continue;
            }
            log.Warn($"{Method}: MapAction [{result.ActionType}] returned response [{result.Code}] : [{result.Message}]");
            ToastController.Instance.PushGenericErrorToast(null, result.Message);
        }
        // Runs even when actions were refused, since the pending rewards don't depend on this
        // answer's results.
        await DisplayPendingMapRewardsRewardsIfAnyAsync();
    }

    /// <summary>For an accepted action. The map's new state is cached already; this updates the inventory and the input lock.</summary>
    public async FrameTask MapActionResultHandler(MapActionResult result)
    {
        // Comes before the step for the action type, which thus runs with the inventory up to
        // date.
        PlayerController.Instance.UpdateCachedInventory(result.RevokedItemInstances, result.ModifiedItemInstances);
        // An unknown type is only logged, because an exception would leave the loop in the caller
        // and the remaining results unhandled.
        await (result.ActionType switch
        {
            EMapActionType.SelectTreasure => ApplySelectTreasureResult(result),
            EMapActionType.SetPath => ApplySetPathResult(result),
            EMapActionType.CollectMilestone => ApplyCollectMilestoneResult(result),
            EMapActionType.ClaimClearNode => ApplyClaimClearNodeResult(result),
            EMapActionType.UseItem => ApplyUseItemResult(result),
            EMapActionType.UpdateLastSeenState => ApplyUpdateLastSeenResult(result),
            EMapActionType.ClaimAdReward => ApplyClaimAdRewardResult(result),
            _ => LogUnsupportedResult(result),
        });
    }

    // The display of an action's rewards fetches the inventory.

    public FrameTask ApplySelectTreasureResult(MapActionResult result) => FrameTask.CompletedTask;

    public FrameTask ApplySetPathResult(MapActionResult result)
    {
        log.Error($"{nameof(ApplySetPathResult)}: Not implemented.");
        return FrameTask.NextFrame();
    }

    public FrameTask ApplyCollectMilestoneResult(MapActionResult result)
    {
        log.Info($"{nameof(ApplyCollectMilestoneResult)}: Received {result.RewardsCount} new rewards from collectable milestone element.");
        return FrameTask.CompletedTask;
    }

    public FrameTask ApplyClaimClearNodeResult(MapActionResult result)
    {
        log.Debug($"{nameof(ApplyClaimClearNodeResult)}: Not implemented.");
        return FrameTask.NextFrame();
    }

    /// <summary>
    /// Releases the input lock once the backend has accepted the item. Rewards still pending after
    /// the same answer lock the input again until they have been shown.
    /// </summary>
    public FrameTask ApplyUseItemResult(MapActionResult result)
    {
        log.Debug($"{nameof(ApplyUseItemResult)}: Re-enabling input.");
        DataStoreValues.BlockMapInputs = false;
        return FrameTask.NextFrame();
    }

    public FrameTask ApplyUpdateLastSeenResult(MapActionResult result)
    {
        log.Info($"{nameof(ApplyUpdateLastSeenResult)}: Server and client maps are synced.");
        return FrameTask.NextFrame();
    }

    public FrameTask ApplyClaimAdRewardResult(MapActionResult result)
    {
        log.Error($"{nameof(ApplyClaimAdRewardResult)}: Not implemented.");
        return FrameTask.NextFrame();
    }

    private static FrameTask LogUnsupportedResult(MapActionResult result)
    {
        log.Error($"Unsupported [{result.ActionType}]");
        return FrameTask.CompletedTask;
    }

    /// <summary>
    /// Queues a display behind the one before it, so the two don't overlap. One that has already
    /// ended isn't awaited.
    /// </summary>
    private static async FrameTask DisplayAfter(FrameTask earlier, MapActionResult rewards)
    {
        if (!earlier.IsCompleted)
            await earlier;
        await RewardsController.Instance.DisplayRewards(rewards);
    }

    private async FrameTask DisplayPendingMapRewardsRewardsIfAnyAsync()
    {
        // Taken and cleared before anything is awaited, so the same rewards aren't shown twice,
        // and rewards stored during the display are kept for the next answer.
        var pending = UndisplayedRewards;
        UndisplayedRewards = null;
        // Covers null as well as a result without rewards, and leaves the input lock and the
        // sounds alone.
        if (pending is not { RewardsCount: > 0 })
            return;
        WWiseHelper.PostEventWithoutCallback(pathroverMapMainView?.playerStopSfx);
        log.Info("Disabling input temporarily");
        DataStoreValues.BlockMapInputs = true;
        try
        {
            // The argument is read before the assignment, so the new display waits for the
            // previous one and not for itself. Storing the task lets other code wait for the
            // display.
            await (CurrentRewardDisplayTask = DisplayAfter(CurrentRewardDisplayTask, pending));
        }
        finally
        {
            // Runs even if the display throws, or the map would stay locked. The sound below is
            // then left out, as the exception moves on to the caller.
            log.Info("Re-Enabling input");
            DataStoreValues.BlockMapInputs = false;
        }
        WWiseHelper.PostEventWithoutCallback(pathroverMapMainView?.playerMoveSfx);
    }
}
