using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

// Places the pin where the player last saw it, and moves it to where the player is now.
public partial class PathroverMapView
{
    /// <summary>Distances are stored in kilometres, so the share of a whole path can miss 1 by a rounding error.</summary>
    private const float ShareTolerance = 1e-4f;

    private const float LastMoveSeconds = 0.5f;
    private const int EncounterDelayMilliseconds = 250;

    /// <summary>Held while the pin is on its way along a path, also while it waits at a milestone.</summary>
    private Tween? tweener;

    private Travel? travel;

    /// <summary>True while the home screen is hidden, which stops a travel.</summary>
    private bool stopTween;

    public static bool IsTweenerStillActiveAndPlaying(Tween? tween) => tween is { IsActive: true, IsPlaying: true };

    /// <summary>Leaves a paused tween alone.</summary>
    public static void TryKillTween(ref Tween? tween)
    {
        if (!IsTweenerStillActiveAndPlaying(tween))
            return;
        log.Info($"{nameof(TryKillTween)}: killing tween with elapsed time: {tween!.Elapsed} / {tween.Duration}");
        tween.Kill();
        tween = null;
    }

    public void ForceStopTweenAnimation()
    {
        UnlockInputs();
        TryKillTween(ref tweener);
        stopTween = true;
    }

    public void SetMapToLastSeenState()
    {
        if (currentElement is PlatformConnector current)
        {
            PlacePin(current, current.lastSeenPercent);
            return;
        }
        var behind = previousElement as PlatformConnector;
        if (behind is { lastSeenPercent: < 1 - ShareTolerance })
        {
            PlacePin(behind, behind.lastSeenPercent);
            return;
        }
        currentElement.SetVisited();
        behind?.SetProgress(1);
        mapPin.Transform.Position = currentElement.Transform.Position;
    }

    /// <summary>
    /// Moves the pin over the distance that the player hasn't seen yet, and runs the encounter of a platform that it reaches. Errors are logged.
    /// </summary>
    public async FrameTask UpdateProgress()
    {
        if (tweener != null)
            return;
        try
        {
            var player = mapDetail!.Player!;
            if ((UnseenPath(player.CurrentMapElement) ?? UnseenPath(player.PreviousMapElement)) is not { } connector)
                return;
            LockInputs();
            if (elementsDict.GetValueOrDefault(lastMapDetail?.Player?.CurrentMapElementId ?? "") is { } left)
                await left.AnimateLeaving();
            if (!await TravelAlong(connector))
                return;
            await MarkAsSeen(connector.detail!);
            if (previousElement is PlatformConnector)
                await ArriveAt((MapNodeItem_Platform)currentElement);
        }
        catch (OperationCanceledException stop)
        {
            // The next map or a restart has replaced this view, or the action queue has reported a refused milestone.
            log.Info($"The travel has stopped: {stop.Message}");
        }
        catch (Exception e)
        {
            log.Error(e);
        }
        finally
        {
            ReleaseIdleLock();
        }
    }

    private PlatformConnector? UnseenPath(MapElementDetail? element) =>
        element is PlatformConnectionDetail { Distance.Miles: > 0 } path && path.LastSeenDistance < path.Distance
            ? elementsDict.GetValueOrDefault(path.ElementId) as PlatformConnector
            : null;

    /// <summary>False when the home screen was hidden on the way: the next appearance travels the same stretch again.</summary>
    private async FrameTask<bool> TravelAlong(PlatformConnector connector)
    {
        var run = travel = new(connector) { Percent = connector.lastSeenPercent };
        var target = connector.ShareOf(connector.detail!.Distance);
        var tween = tweener = Tween.To(() => run.Percent, value => run.Percent = value, target, tweenSpeed)
            .SetSpeedBased().SetEase(Ease.Linear).SetTarget(this);
        Tween.Kill(Transform); // the scroll to the pin's start would fight the scroll that follows the pin
        try
        {
            // The pass after the tween's end draws the target, and visits the milestones that a long frame has skipped.
            while (!IsStopped(tween))
            {
                var isLastPass = !IsTweenerStillActiveAndPlaying(tween);
                PlacePin(connector, run.Percent);
                ScrollRectUtility.CenterInScrollView(mapPin.Transform, mainView.mapRoot);
                await VisitMilestones(run, tween);
                if (isLastPass)
                    return !IsStopped(tween);
                await FrameTask.NextFrame(DestroyToken);
            }
            return false;
        }
        finally
        {
            tween.Kill();
            if (travel == run)
                (tweener, travel) = (null, null);
        }
    }

    private bool IsStopped(Tween tween)
    {
        DestroyToken.ThrowIfCancellationRequested();
        if (stopTween)
        {
            log.Info($"{nameof(UpdateProgress)}: stopTween is active and we're still updating... stop immediately");
            TryKillTween(ref tweener);
        }
        return stopTween || tweener != tween;
    }

    private async FrameTask VisitMilestones(Travel run, Tween tween)
    {
        foreach (var milestone in run.Connector.milestones)
        {
            if (stopTween || milestone.visited || milestone.percent > run.Percent + ShareTolerance)
                continue;
            tween.Pause();
            await milestone.AnimateVisited();
            tween.Play();
        }
    }

    private async FrameTask MarkAsSeen(PlatformConnectionDetail path)
    {
        if (path.LastSeenDistance == path.Distance)
            return;
        path.LastSeenDistance = path.Distance; // set locally too, or a return to home before the next flush would replay the travel
        await actionQueue.EnqueueUpdateLastSeenState(path.ElementId, flush: false);
    }

    private async FrameTask ArriveAt(MapNodeItem_Platform platform)
    {
        // In the map's own space, which stays true while the map scrolls.
        await mapPin.Transform.TweenAnchored(platform.Transform.AnchoredPosition, LastMoveSeconds).SetEase(Ease.Linear).Finished();
        DestroyToken.ThrowIfCancellationRequested();
        UnlockInputs();
        await platform.AnimateVisited();
        await FrameTask.Delay(EncounterDelayMilliseconds, token: DestroyToken);
        if (!stopTween)
            await platform.OnClick();
    }

    private void PlacePin(PlatformConnector connector, float share)
    {
        connector.SetProgress(share);
        mapPin.SetProgressOnConnector(connector, share);
    }

    /// <summary>The state of one run of <see cref="UpdateProgress"/>.</summary>
    private sealed class Travel(PlatformConnector connector)
    {
        public PlatformConnector Connector => connector;
        public float Percent { get; set; }
    }
}
