/*
 * Turns the values of one push into the toast's text, look and animation. ViewWillAppear compares
 * newValue with maxValue to choose the branch, and ShareOf turns counts into ring positions.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>The toast for progress on a daily task. Set its fields before each push; showing it resets them.</summary>
public class DailyTaskUpdatedToastPVC : KelvadiPVCBehaviour<DailyTaskUpdatedToastPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(DailyTaskUpdatedToastPVC));

    public string? PlayerFacingMessage;
    public int oldValue;
    public int newValue;
    public int maxValue;

    /// <summary>The duration of the progress animation, in seconds.</summary>
    public float speed;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        log.Info("Daily Updated Toast is now showing.");
        var view = View!;
        view.Message.Text = PlayerFacingMessage!;
        WWiseHelper.PostEventWithoutCallback(view.ToastAppear);
        view.SetViewTaskIncomplete();
        if (newValue < maxValue)
        {
            await view.TweenProgressMeter(oldValue, newValue, ShareOf(oldValue), ShareOf(newValue), speed);
            log.Info("End of progress tween");
        }
        else
        {
            // The count stops at the maximum: 3 to 12 out of 10 runs from 3 to 10, and the ring
            // from 0.3 to 1.
            await view.TweenProgressMeter(Math.Min(oldValue, maxValue), maxValue, ShareOf(oldValue), 1, speed);
            log.Info("End of Daily progress tween");
            view.SetViewTaskComplete();
        }

        log.Info("Daily Updated Toast is finished showing.");
        // Cleared after the view has received the values, so they can't carry over into the next
        // push.
        PlayerFacingMessage = null;
        (oldValue, newValue, maxValue, speed) = (0, 0, 0, 0);
    }

    /// <summary>
    /// The cast keeps the fraction, so 3 of 4 gives 0.75. A maximum of 0 gives 0, where the
    /// division would give NaN or infinity.
    /// </summary>
    private float ShareOf(int value) => maxValue == 0 ? 0 : (float)value / maxValue;
}
