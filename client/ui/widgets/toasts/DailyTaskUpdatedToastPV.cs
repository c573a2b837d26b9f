/*
 * Animates a daily task's count and ring as part of the toast's show animation. The controller
 * picks a look through one of the SetView methods and calls TweenProgressMeter, which builds a
 * sequence and registers it with the toast. The sequence's start and end post the fill sounds, and
 * its end also sets the flag behind IsProgressTweenComplete.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Shows a daily task's progress. The count and the ring animate after the toast has slid in.</summary>
public partial class DailyTaskUpdatedToastPV : ToastPV
{
    private static readonly ILog log = LogManager.GetLogger(nameof(DailyTaskUpdatedToastPV));

    internal CircleProgressMeter CircleProgressMeter = null!;
    internal Image backgroundImage = null!;
    internal Image outlineImage = null!;
    internal Label messageTop = null!;
    internal Label messageBottom = null!;
    internal Label messageCount = null!;
    internal Sprite? bgTaskIncomplete;
    internal Sprite? bgTaskComplete;
    /// <summary>
    /// Layout replaces this colour and the next with palette colours.
    /// </summary>
    internal Color messageColorTaskIncomplete = new(0, 0, 1);
    internal Color messageColorTaskComplete = new(1, 1, 1);
    internal SoundEvent? startFillSoundEvent;
    internal SoundEvent? stopFillSoundEvent;
    internal Ease ease;

    private bool progressTweenComplete;

    /// <summary>
    /// Tells when the animation has ended, which the return of TweenProgressMeter doesn't.
    /// </summary>
    public bool IsProgressTweenComplete() => progressTweenComplete;

    public void SetViewTaskIncomplete() => SetView(bgTaskIncomplete, messageColorTaskIncomplete, isComplete: false);
    public void SetViewTaskComplete() => SetView(bgTaskComplete, messageColorTaskComplete, isComplete: true);

    /// <summary>Registers the progress animation for the next show, and returns without waiting for it.</summary>
    public async FrameTask TweenProgressMeter(int oldValue, int newValue, float oldProgress, float newProgress, float speed)
    {
        // Cleared first, so that a toast shown again doesn't report the end of its previous
        // animation.
        progressTweenComplete = false;
        log.Info("Start of Daily progress tween");
        // The tweens read and write these locals, because the label holds text and not a number.
        var (count, progress) = (oldValue, oldProgress);
        // For 2 to 5 out of 10 at a speed of 1, this waits for moveSpeed, then runs the count from
        // 2 to 5 and the ring from 0.2 to 0.5 side by side for one second.
        var sequence = new Sequence()
            .AppendInterval(moveSpeed)
            .Append(Tween.To(() => count, value => messageCount.Text = $"{count = value}", newValue, speed))
            .Join(Tween.To(() => progress, value => CircleProgressMeter.ProgressValue = progress = value, newProgress, speed).SetEase(ease));
        sequence.SetEase(ease).OnStart(StartFillSoundEvent);
        RegisterDynamicShowTween(sequence);
        sequence.OnComplete(OnCompleteHandler); // set last, because registering completes the tween and would invoke the handler
        await FrameTask.Delay(1);
    }

    public void StartFillSoundEvent() => WWiseHelper.PostEventWithoutCallback(startFillSoundEvent);

    public void OnCompleteHandler()
    {
        progressTweenComplete = true;
        WWiseHelper.PostEventWithoutCallback(stopFillSoundEvent);
    }

    private void SetView(Sprite? background, Color textColor, bool isComplete)
    {
        backgroundImage.Sprite = background;
        messageTop.Color = messageBottom.Color = textColor;
        // The outline image is the check mark, so an incomplete task hides it.
        outlineImage.SceneObject.SetActive(isComplete);
    }
}
