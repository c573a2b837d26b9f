using Trailvex.Client.Host;

namespace Trailvex.Client.UI;

/// <summary>Waits for the top panel's load requirements, and shows the loading screen when they are slow.</summary>
public partial class PanelStackController
{
    /// <summary>Awaits the top panel's load requirements and reports any failure. True only if they failed after the loading trigger time.</summary>
    private async Task<bool> HandleLoadRequirements(List<IPanelViewController> showControllers)
    {
        if (showControllers.Count == 0)
            return false;
        var top = showControllers[0];
        var requirements = Task.WhenAll(top.LoadRequirements() ?? []);
        var pushedLoading = false;
        var failedLate = false;
        try
        {
            await InvokeAfterAsync(requirements, TimeSpan.FromMilliseconds(MathF.Round(stackSystem.LoadingTriggerTime * 1000)), TriggerLoadingPanel);
            if (FailureOf(requirements) is { } early)
                Report(early);
        }
        catch (AggregateException late)
        {
            failedLate = true;
            Report(late);
        }

        if (pushedLoading)
        {
            if (stackSystem.LoadingScreenDismissed is { } dismiss)
                await dismiss();
            log.Info("Loading panel dismissed");
        }

        return failedLate;

        async Task TriggerLoadingPanel()
        {
            if (!stackSystem.TriggersLoadingScreen)
                return;
            if (stackSystem.LoadingScreenRequested is { } request)
                await request();
            log.Info("Loading panel requested.");
            pushedLoading = true;
        }

        void Report(AggregateException failure) => Attempt(() =>
        {
            // A logout cancels the calls that the panels wait for, and clears the stack: that is no failure.
            if (!requirements.IsCanceled || (stackSystem.IndexOf(top) >= 0 && !GameSession.IsOver))
                top.LoadRequirementsException(failure);
            return Task.CompletedTask;
        }).Forget();
    }

    /// <summary>
    /// If the task outlasts the threshold, starts the callback, awaits both and throws their failures as one <see cref="AggregateException"/>.
    /// </summary>
    private static async Task InvokeAfterAsync(Task task, TimeSpan threshold, Func<Task> callbackAsync)
    {
        using var waiting = new CancellationTokenSource();
        if (await Task.WhenAny(task, FrameTask.Delay(threshold, token: waiting.Token).AsTask()) == task)
        {
            waiting.Cancel();
            return;
        }

        var both = Task.WhenAll(callbackAsync(), task);
        await both.ConfigureAwait(ConfigureAwaitOptions.ContinueOnCapturedContext | ConfigureAwaitOptions.SuppressThrowing);
        if (FailureOf(both) is { } failure)
            throw failure;
    }

    private static AggregateException? FailureOf(Task ended) => ended.IsCanceled ? new(new TaskCanceledException(ended)) : ended.Exception;
}
