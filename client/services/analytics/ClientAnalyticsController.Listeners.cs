/*
 * Logs panel views, finished tutorials, started runs, battle status and log-outs by listening to
 * other controllers and to the panel stacks. LoadAndListenToStacks attaches to the stacks and
 * remembers them for StopListeningToStacks, while SubscribeToExternalActions and
 * UnsubscribeFromExternalActions are the matching pair for the controllers. Loading, subscribing
 * and unsubscribing log their exceptions instead of passing them on. The battle status handler
 * keeps its state between messages in timeToSend.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Services;

// The events that the controller logs without being called. None of them flushes.
public partial class ClientAnalyticsController
{
    private readonly List<PanelStackSystem> listenedStacks = [];

    /// <summary>The run time from which the next run status is logged; zero while no interval is armed.</summary>
    private TimeSpan timeToSend;

    public async FrameTask LoadAndListenToStacks(DecimalProgress progress)
    {
        // A negative authored span counts as positive, so -30 seconds gives 30. This comes before
        // the loading, so the limit is set even when a stack fails.
        maxBatchTimeSeconds = (float)Math.Abs(maximumTimeBetweenTelemetryPushes.GetTimeSpan().TotalSeconds);
        try
        {
            foreach (var (index, reference) in stacksToEmitEvents.Index())
            {
                var stack = await reference.LoadCached();
                stack.PanelPushed += OnPanelPushed;
                // Only stacks that were really attached are remembered. When a later one fails to
                // load, the earlier ones go on reporting and can still be detached.
                listenedStacks.Add(stack);
                // With four stacks this reports 0.25, 0.5, 0.75 and 1.
                progress.Report((index + 1f) / stacksToEmitEvents.Count);
            }
        }
        catch (Exception e)
        {
            // The bootstrap tolerates only request errors, and analytics must never stop it.
            log.Error(nameof(LoadAndListenToStacks), e);
        }

        // Reports completion also when the list is empty or loading broke off, so that whoever
        // waits for the progress isn't left hanging.
        progress.Report(1f);
    }

    /// <summary>
    /// The four controllers must exist by now. The first failure ends the method, and the handlers
    /// added before it stay attached.
    /// </summary>
    public void SubscribeToExternalActions()
    {
        try
        {
            TutorialController.Instance.TutorialCompleted += TutorialCompletedHandler;
            ActiveRunController.Instance.RunStarted += RunStartedHandler;
            DownstreamController.Instance.BattleRunStatus += BattleRunStatusFixedIntervalHandler;
            AuthenticationManagementController.Instance.LoggedOut += LoggedOutHandler;
            log.Debug(nameof(SubscribeToExternalActions));
        }
        catch (Exception e)
        {
            log.Error(nameof(SubscribeToExternalActions), e);
        }
    }

    public void UnsubscribeFromExternalActions()
    {
        try
        {
            // A controller may already be gone, and then there is nothing to detach from. Removing
            // a handler that was never added does nothing, so this also suits a subscription that
            // broke off halfway.
            TutorialController.Instance?.TutorialCompleted -= TutorialCompletedHandler;
            ActiveRunController.Instance?.RunStarted -= RunStartedHandler;
            AuthenticationManagementController.Instance?.LoggedOut -= LoggedOutHandler;
            DownstreamController.Instance?.BattleRunStatus -= BattleRunStatusFixedIntervalHandler;
            log.Debug(nameof(UnsubscribeFromExternalActions));
        }
        catch (Exception e)
        {
            log.Error(nameof(UnsubscribeFromExternalActions), e);
        }
    }

    public void OnPanelPushed(IPanelViewController pvc)
    {
        log.Debug($"{nameof(OnPanelPushed)}: pushed panel: {pvc.PanelName}");
        LogEvent("player_panel_viewed", () => new() { ["Panel"] = pvc.PanelName });
    }

    public void TutorialCompletedHandler(Tutorial tutorial) => LogEvent("player_tutorial_complete", () => new() { ["Tutorial"] = tutorial.Name });

    public void RunStartedHandler(ActiveRun run) =>
        LogEvent(StartedRun, () => new() { [ContentDefinitionKey] = run.Definition?.Name, [LocallySimulatedKey] = run.IsLocallySimulated });

    /// <summary>The event still belongs to the player whose session has just ended.</summary>
    public void LoggedOutHandler()
    {
        // The event has to be in the queue before the next call, so that it is set aside together
        // with the player's other events.
        Enqueue("player_logged_out", () => []);
        SetAsideEventsOfFormerPlayer();
    }

    /// <summary>Thins the match server's status messages out to one event in an interval. Those of a completed run are all logged.</summary>
    public void BattleRunStatusFixedIntervalHandler(BattleRunStatusDetail detail)
    {
        const string name = nameof(BattleRunStatusFixedIntervalHandler);
        if (detail.RunCompleted)
        {
            log.Info($"{name}: Run completed. Flush");
            LogBattleRunStatus(detail);
        }
        else if (timeToSend == TimeSpan.Zero)
        {
            // The message that arms the interval isn't logged itself. With an interval of 10
            // seconds and messages at 1, 5, 11, 12 and 22 seconds, the first arms for 11, the
            // second is dropped, the third is logged and disarms, the fourth arms for 22 and the
            // fifth is logged.
            timeToSend = detail.TimeElapsed + TimeSpan.FromSeconds(secondsToWaitBetweenRunStatusUpdates);
        }
        else if (detail.TimeElapsed >= timeToSend)
        {
            log.Debug($"{name}: {secondsToWaitBetweenRunStatusUpdates} seconds elapsed. Send once per interval status update.");
            timeToSend = TimeSpan.Zero;
            LogBattleRunStatus(detail);
        }
    }

    public void LogBattleRunStatus(BattleRunStatusDetail detail) => LogEvent("battle_run_status", () => new()
    {
        ["EnemyObjectiveId"] = detail.EnemyObjectiveId,
        ["TimeRemaining"] = detail.TimeRemaining,
        ["TimeElapsed"] = detail.TimeElapsed,
        ["Completed"] = detail.RunCompleted,
    });

    /// <summary>
    /// Clearing the list lets listening start afresh later and makes a second call harmless.
    /// </summary>
    private void StopListeningToStacks()
    {
        foreach (var stack in listenedStacks)
            stack.PanelPushed -= OnPanelPushed;
        listenedStacks.Clear();
    }
}
