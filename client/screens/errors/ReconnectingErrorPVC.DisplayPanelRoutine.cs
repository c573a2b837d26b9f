/*
 * Runs one disconnect from the first delay to recovery or to the player leaving the run. Start
 * numbers a routine and cancels the one before it, and the new one waits until the old has cleaned
 * up. The routine then waits, pushes the panel, waits again, shows the buttons and waits for the
 * exit press. Stop cancels those waits, and the clean-up pops the panel however the routine ends.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

public partial class ReconnectingErrorPVC
{
    /// <summary>Shows the panel while the connection is down. Each disconnect starts a new routine, which cancels the previous one.</summary>
    private sealed class DisplayPanelRoutine(ReconnectingErrorPVC outer)
    {
        /// <summary>True from when a routine starts until its clean-up has finished.</summary>
        private bool running;

        /// <summary>
        /// The number of the routine that last got its turn. A routine may run only if its own
        /// number is higher.
        /// </summary>
        private int currentNumber;
        private int nextNumber;
        /// <summary>
        /// Set only while a routine can still be cancelled; null before the first one and once
        /// clean-up begins.
        /// </summary>
        private CancellationTokenSource? currentCts;
        /// <summary>
        /// Completed by the exit button. Each routine makes a new one, so a press from an earlier
        /// disconnect can't end a later one.
        /// </summary>
        private FrameTaskSource? currentDisconnectButtonTcs;

        public void Start()
        {
            Stop();
            DoRoutineAsync(++nextNumber).Forget();
        }

        public void Stop() => currentCts?.Cancel();

        /// <summary>
        /// A repeated press does no harm, since TrySetResult ignores a task that is already
        /// complete.
        /// </summary>
        public void SetUserWantsToDisconnect() => currentDisconnectButtonTcs?.TrySetResult();

        private async FrameTask DoRoutineAsync(int number)
        {
            if (!await CanPerformRoutineAsync(number))
                return;
            (currentNumber, running) = (number, true);
            currentDisconnectButtonTcs = new();
            using var source = new CancellationTokenSource();
            currentCts = source;
            try
            {
                await DisplayErrorPanelAsync(source.Token);
            }
            catch (OperationCanceledException) when (source.IsCancellationRequested)
            {
                // The connection has recovered or failed permanently.
            }
            finally
            {
                // Must come before the source is disposed at the end of the method, or a later
                // Stop would call Cancel on a disposed source and throw.
                if (currentCts == source)
                    currentCts = null;
                await CleanUp();
            }
        }

        private async FrameTask<bool> CanPerformRoutineAsync(int number)
        {
            // If routine 1 is running when 2 starts, 2 cancels it and waits here until its
            // clean-up has reset running.
            if (running && currentNumber < number)
            {
                Stop();
                await FrameTask.WaitUntil(() => !running);
            }

            // Checked again after the wait, because several routines may have been waiting. If 2
            // and 3 both waited for 1 and 2 has taken the turn, 3 finds running true and gives up,
            // leaving one routine in charge of the panel.
            return !running && currentNumber < number;
        }

        private async FrameTask CleanUp()
        {
            try
            {
                await PopTheReconnectingErrorPanelIfStillVisibleAsync();
                PlayServerReconnectionSuccessSoundIfConnectionIsHealthy();
            }
            finally
            {
                // Reset even if the pop throws; otherwise each later routine would wait forever
                // for its turn.
                running = false;
            }
        }

        private async FrameTask PopTheReconnectingErrorPanelIfStillVisibleAsync()
        {
            if (outer.IsVisible)
                await outer.PopCritical();
        }

        private void PlayServerReconnectionSuccessSoundIfConnectionIsHealthy()
        {
            // A routine also ends when the connection fails for good or the player leaves, so the
            // health decides whether there is a success to announce.
            if (DownstreamController.Instance.Health == ServerConnectionHealth.Healthy)
                WWiseHelper.PostEventWithoutCallback(outer.SFXSuccess);
        }

        private async FrameTask DisplayErrorPanelAsync(CancellationToken cancellationToken)
        {
            // A drop that recovers within this delay, 2 seconds by default, cancels the routine
            // before the panel is pushed.
            await DelayBeforeDisplayingThePanelAsync(cancellationToken);
            // The push takes no token. A cancellation during it takes effect at the next delay,
            // and the clean-up then pops the panel.
            await PushErrorPanelAndHideAllButtonsAsync();
            await DisplayPanelButtonsAfterDelayAsync(cancellationToken);
            await WaitForRoutineCancelledOrForPlayerToPressTheExitButtonAsync(cancellationToken);
            // No token is passed from here on: once the player has chosen to leave, a recovered
            // connection no longer stops the exit.
            await PlayExitButtonPressedSoundAsync();
            EndTheCurrentlyActiveRun();
            await ClearAllAndGoToTheFindRunScreenAsync();
        }

        private FrameTask DelayBeforeDisplayingThePanelAsync(CancellationToken cancellationToken) =>
            FrameTask.Delay(TimeSpan.FromSeconds(outer.displayReconnectDelay), token: cancellationToken);

        private async FrameTask PushErrorPanelAndHideAllButtonsAsync()
        {
            await outer.PushCritical();
            ShowControls(false);
        }

        private async FrameTask DisplayPanelButtonsAfterDelayAsync(CancellationToken cancellationToken)
        {
            // Counts from the end of the push, so with the defaults the buttons appear about 12
            // seconds after the disconnect (2 + 10).
            await FrameTask.Delay(TimeSpan.FromSeconds(outer.restartButtonWaitTime), token: cancellationToken);
            ShowControls(true);
        }

        private async FrameTask WaitForRoutineCancelledOrForPlayerToPressTheExitButtonAsync(CancellationToken cancellationToken)
        {
            await currentDisconnectButtonTcs!.Task.WithToken(cancellationToken);
            // Shows that the press was taken and blocks further ones while the sound plays and the
            // run is ended.
            outer.View!.Exit!.Interactable = false;
        }

        private static void EndTheCurrentlyActiveRun()
        {
            ActiveRunController.Instance.EndRun(RunEndReason.Quit_Running_With_Error);
            PlayerCustomDataController.Instance.LastMatchEstimatedEndTimestamp = DateTime.MinValue; // or home would offer the way back
            if (PartyController.Instance.IsInParty)
                PartyController.Instance.LeaveParty().Forget(); // or the party's connection would keep reconnecting
        }

        private async FrameTask ClearAllAndGoToTheFindRunScreenAsync() => await outer.findRunPusher.ClearAndPushAsync();

        /// <summary>Shows or hides the exit and bug report buttons and the footer. The OK button is always hidden.</summary>
        private void ShowControls(bool shown)
        {
            var view = outer.View!;
            view.Ok.SceneObject.SetActive(false);
            view.ReportBug.SceneObject.SetActive(shown);
            view.Exit!.SceneObject.SetActive(shown);
            view.Exit.Interactable = shown;
            view.FooterMessage?.SceneObject.SetActive(shown);
        }

        private async FrameTask PlayExitButtonPressedSoundAsync()
        {
            var ended = new FrameTaskSource();
            WWiseHelper.PostEvent(outer.SFXButtonTap, (_, _, _) => ended.TrySetResult(), SoundCallbacks.AK_EndOfEvent);
            // Goes on at the end of the sound or after restartWaitTime, whichever comes first, so
            // a missing callback can't keep the player on this panel.
            await FrameTask.WhenAny(ended.Task, FrameTask.Delay(outer.restartWaitTime));
        }
    }
}
