using Trailvex.Client.Datastore;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>
/// The look of a popup that stays on the stack after its answer: it takes no more input, shows a ring while the backend is slow, and
/// fades when the next panel comes, so that it doesn't show again while the panels above it are popped.
/// </summary>
internal sealed class AnsweredPopup : Component
{
    private const int BusyDelayMilliseconds = 300;
    private const float FadeSeconds = 0.15f;

    private Routine? waiting;

    public PopupMotion Motion { get; set; } = null!;
    public SceneObject BusyMark { get; set; } = null!;

    /// <summary>The screen stays dimmed between the panels that follow.</summary>
    public bool KeepsScrim { get; set; } = true;

    /// <summary>Call it when the popup has been filled for a new question.</summary>
    public void Ask()
    {
        StopRoutine(waiting);
        BusyMark.SetActive(false);
        Motion.Body.Interactable = true;
        if (Motion.WaitsForContent)
            Motion.ShowBody();
    }

    /// <summary>Call it before the answer is passed on.</summary>
    public void MarkAnswered()
    {
        Motion.Body.Interactable = false;
        waiting = StartRoutine(WaitForNextPanel);
    }

    private async FrameTask WaitForNextPanel(CancellationToken token)
    {
        var own = DataStoreValues.CurrentPanel;
        var covered = FrameTask.WaitUntil(() => DataStoreValues.CurrentPanel != own, token);
        await FrameTask.WhenAny(covered, FrameTask.Delay(BusyDelayMilliseconds, token: token));
        BusyMark.SetActive(!covered.IsCompleted);
        await covered;
        BusyMark.SetActive(false);
        Motion.Body.TweenAlpha(0, FadeSeconds);
        if (!KeepsScrim)
            Motion.Scrim.TweenAlpha(0, FadeSeconds);
    }
}
