/*
 * Takes the game from a login to the home screen by running the operations that the controllers
 * create, one phase after another. BootstrapAsync cancels the previous run, disposes the
 * controllers, collects the operations and passes each phase to RunPhase, which starts that
 * phase's operations together. Up to SceneSwitch, a failure that is not allowed for ends the run,
 * starts the login cooldown and raises BootstrappingFailure; in later phases it is only logged.
 * Each run holds its own token from the shared field running, so a restart or a newer run makes
 * the old one end quietly.
 */
using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.ExceptionServices;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

// The bootstrap: from a login to the home screen.
[SuppressMessage("Design", "CA1001", Justification = "A token source without a timer or a wait handle holds nothing to release.")]
public partial class BootstrapperController
{
    /// <summary>
    /// Runs the start-up steps of all controllers. A failed step raises <see cref="BootstrappingFailure"/>; the task itself completes normally. A
    /// restart cancels it silently.
    /// </summary>
    public async FrameTask BootstrapAsync()
    {
        if (IsRestarting)
        {
            log.Info("No bootstrap starts during a restart: the new boot screen will start one.");
            return;
        }

        if (!CanBootstrap)
        {
            log.Error("Cannot bootstrap since the CanBootstrap or IsBootstrapped flags forbid it!");
            return;
        }

        // Ends an earlier run that is still going. The new source must be in place before
        // CreateOperations is called below, because this controller's own operations read
        // running.Token there.
        running.Cancel();
        running = new();
        var token = running.Token;
        faultedOperationName = null;
        await DisposeControllers();
        log.Info($"Bootstrapping...\nServer TitleID: {PlayFabSettings.TitleId}");
        List<BootstrappingOperation> operations =
            [.. GameMaster.Instance.BootstrapControllers.SelectMany(controller => controller.CreateOperations() ?? []).OfType<BootstrappingOperation>()];
        try
        {
            foreach (var operation in operations)
                operation.OperationProgress.OnProgressChanged += _ => TellProgress(operations, token);
            // Each phase gets a list of its own, since finished operations are removed from it;
            // the full list must stay whole for the total progress.
            foreach (var phase in operations.GroupBy(operation => operation.Phase).OrderBy(phase => phase.Key))
                await RunPhase(phase.Key, [.. phase], token);
            // A cancellation during the last phase must not mark the player as bootstrapped.
            token.ThrowIfCancellationRequested();
            IsBootstrapped = true;
            LoginCooldownRemaining = 0;
            log.Info("<color=green>Player bootstrapped successfully</color>");
        }
        catch (Exception) when (token.IsCancellationRequested)
        {
            log.Info("The bootstrap has given way to another one.");
        }
        catch (Exception e)
        {
            log.Error("Failed to bootstrapping!", e);
            if (e is RequestErrorException refused)
                LogError(refused);
            IsBootstrapped = false;
            // Update counts down from LoginBufferTime by the timer reset here, and CanBootstrap
            // needs less than 0.1: with a LoginBufferTime of 5, a new try is possible after about
            // 4.9 seconds. This comes before the event, so its subscribers already see the
            // cooldown.
            LoginCooldownRemaining = LoginBufferTime;
            loginCooldown.Reset();
            BootstrappingFailure?.Invoke(CurrentStateDetail, faultedOperationName, e);
        }
    }

    private static FrameTask DisposeControllers() =>
        FrameTask.WhenAll(GameMaster.Instance.DisposableControllers.Select(controller => controller.Dispose()));

    /// <summary>
    /// Operations of a cancelled run may still report progress, which must not mix with that of the
    /// next run.
    /// </summary>
    private void TellProgress(List<BootstrappingOperation> operations, CancellationToken token)
    {
        if (!token.IsCancellationRequested)
            OnBootstrappingProgressUpdate.Invoke(operations.GetTotalProgress());
    }

    private async FrameTask RunPhase(BootstrappingOperationPhase phase, List<BootstrappingOperation> operations, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        CurrentState = phase;
        log.Info($"<color=yellow>Starting - {phase}</color>");
        var start = Stopwatch.GetTimestamp();
        // Compares enum values, so the place of a new phase in the enum decides whether its
        // failures stop the bootstrap.
        if (phase > BootstrappingOperationPhase.SceneSwitch)
            await FrameTask.WhenAll(operations.Select(operation => RunAndLogFailure(operation, token)));
        else
            await PerformBootstrappingOperationPhase(operations, token);

        log.Info($"<color=green>Finished - {phase}!</color>");
        log.Info($"{phase} took {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0} ms");
    }

    /// <summary>Runs an operation whose failure stops neither the bootstrap nor the other operations of its phase.</summary>
    private async FrameTask RunAndLogFailure(BootstrappingOperation operation, CancellationToken token)
    {
        try
        {
            await PerformBootstrappingOperationPhase([operation], token);
        }
        catch (Exception e) when (!token.IsCancellationRequested)
        {
            log.Error($"The game goes on without {operation.OperationName}: the boot screen that could try again is gone.", e);
        }
    }

    private async FrameTask PerformBootstrappingOperationPhase(List<BootstrappingOperation> operations, CancellationToken token)
    {
        try
        {
            // All are started before the first is awaited, so an operation cannot count on another
            // of its phase being finished.
            foreach (var operation in operations)
                operation.Run();
            while (operations.Count > 0)
            {
                // WhenAny does not throw when a task fails, so the failure is read from the
                // finished task below.
                await Task.WhenAny(operations.Select(operation => operation.RunningTask!)).AsFrameTask().WithToken(token);
                var done = operations.Find(operation => operation.RunningTask!.IsCompleted)!;
                operations.Remove(done);
                if (done.RunningTask!.Exception?.InnerException is not { } failure)
                    continue;

                faultedOperationName = done.OperationName;
                // AllowFailure covers only a RequestErrorException; any other exception ends the
                // phase. Throwing through ExceptionDispatchInfo keeps the operation's stack trace.
                if (!(failure is RequestErrorException && done.AllowFailure))
                    ExceptionDispatchInfo.Throw(failure);
            }
        }
        catch (Exception e) when (e is not OperationCanceledException || !token.IsCancellationRequested)
        {
            log.Error($"Bootstrapping op faulted - {faultedOperationName}");
            throw;
        }
    }
}
