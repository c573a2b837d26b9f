/*
 * Handles what follows the figures: toasts for daily tasks and event progress, and the occasional
 * question about pace. RunToastsAsync starts when the summary appears and shows one toast at a
 * time, waiting for each. The shared flag runningToasts prevents a second sequence and lets
 * ViewDidDisappear stop the current one. ShowPaceFeedbackPopup is independent of this and runs
 * when the player leaves through Next.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

// The toasts for daily task and event progress, and the pace feedback popup.
public partial class RunSummaryPVC
{
    private const float TaskToastSpeed = 1.5f;

    private readonly ToastPanelTypeAssetReference eventUpdatedToast = new(WidgetPanels.EventToast);
    private readonly ToastPanelTypeAssetReference dailyTaskUpdatedToast = new(WidgetPanels.DailyTaskToast);
    private readonly PanelTypeAssetReference genericThreeButtonPromptPanel = new(WidgetPanels.ThreeButtonPopup);
    private readonly SoundEvent dailyUpdatedToastSfx = Parts.Sound("Daily_Task");

    /// <summary>True while the toasts are being shown. Setting it to false stops them before the next one.</summary>
    private bool runningToasts;

    /// <summary>The daily tasks whose progress changed during the run.</summary>
    public List<DailyTaskUpdateDetails>? DailyTaskUpdateDetails { get; set; }

    /// <summary>
    /// Call it only while runningToasts is false, as ViewDidAppear does, or two sequences would
    /// share the one flag.
    /// </summary>
    public async FrameTask RunToastsAsync()
    {
        runningToasts = true;
        if (DailyTaskUpdateDetails is { Count: > 0 } changes)
        {
            log.Info("DailyTask Update Details");
            // Works on a copy, so changes to the list while a toast is open can't break the loop.
            foreach (var task in changes.ToArray())
            {
                // Checked before each toast, so the one on display finishes and the next doesn't
                // start.
                if (!runningToasts)
                    break;
                // Old reminders are cancelled before new ones are scheduled. A task at 2 of 3 gets
                // the progress reminders, and one at 3 of 3 the reward reminders.
                localNotificationController.CancelDailyTaskReminders();
                if (task.newValue < task.minNeeded)
                    localNotificationController.ScheduleDailyTaskProgressReminders();
                else
                    localNotificationController.ScheduleDailyTaskRewardReminders();
                await DailyTaskUpdatedToast(task.actionText, task.cachedValue, task.newValue, task.minNeeded, TaskToastSpeed);
            }

            // Also reached when the loop was stopped early, so tasks not yet shown are dropped and
            // don't reappear with the next summary.
            DailyTaskUpdateDetails = null;
        }

        if (!runningToasts)
            return;
        // The toast needs real progress: going from 4 to 4 shows nothing. If the event has no
        // content, the level comparison is with null and therefore false.
        if (eventsController.ActiveRunEventProgress is var (live, before, now)
            && now > before
            && playerController.LocalPlayerLevel >= live.Content?.HackUnlockLevel)
        {
            await EventUpdatedToastAsync(live);
            // Cleared once the toast has been shown, so returning to the summary doesn't announce
            // the same progress again.
            eventsController.ClearActiveRunEventProgress();
        }

        runningToasts = false;
    }

    /// <summary>Completes when the toast has closed.</summary>
    public async FrameTask<DailyTaskUpdatedToastPVC> DailyTaskUpdatedToast(string? message, int oldValue, int newValue, int maxValue, float speed)
    {
        // The values are set on the toast's controller before the push, so they are in place when
        // it opens.
        var toast = (await pvcHelper.GetToastPVC<DailyTaskUpdatedToastPVC>(await dailyTaskUpdatedToast.LoadCached()))!;
        (toast.PlayerFacingMessage, toast.oldValue, toast.newValue, toast.maxValue, toast.speed) = (message, oldValue, newValue, maxValue, speed);
        await toastController.TryPushAndWaitForToastAsync(dailyTaskUpdatedToast);
        WWiseHelper.PostEventWithoutCallback(dailyUpdatedToastSfx);
        return toast;
    }

    /// <summary>Completes when the toast has closed.</summary>
    public async FrameTask<EventUpdatedToastPVC> EventUpdatedToastAsync(GameEventDetail gameEventDetail)
    {
        var toast = (await pvcHelper.GetToastPVC<EventUpdatedToastPVC>(await eventUpdatedToast.LoadCached()))!;
        toast.gameEventDetail = gameEventDetail;
        await toastController.TryPushAndWaitForToastAsync(eventUpdatedToast);
        return toast;
    }

    /// <summary>Counts the run, and asks for pace feedback after runs 3, 8, 18, 28 and so on. True when the player wants to recalibrate.</summary>
    public async FrameTask<bool> ShowPaceFeedbackPopup()
    {
        // The count is raised and stored before the test, so runs without a question count as
        // well.
        var finished = ++OskelPlayerPrefs.RunsFinishedLocal;
        // The remainder picks counts ending in 8, and 3 is a separate early case: 13 doesn't ask,
        // because only the exact number 3 matches.
        if (finished != 3 && finished % 10 != 8)
            return false;

        var (displayed, answer) =
            await pvcHelper.PushMainModal<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV, EGenericThreeButtonModalResult>(
            genericThreeButtonPromptPanel,
            popup => popup.SetupQuestion(
                "Pace Feedback",
                "How did your fast and slow pace feel on this mission?",
                new("Just Right", EGenericThreeButtonModalResult.Cancelled),
                new("recalibrate slow pace", EGenericThreeButtonModalResult.Button2)));
        // Both parts are needed: the popup was displayed and the player chose to recalibrate.
        // "Just Right" returns Cancelled and so gives false.
        return displayed && answer == EGenericThreeButtonModalResult.Button2;
    }
}
