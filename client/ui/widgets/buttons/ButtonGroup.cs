/*
 * Cross-fades between stacked buttons. ResetImmediate applies the start state without a fade. From
 * then on, a click reaches the listener added in OnEnable, and UpdateSelection starts one routine
 * for the outgoing element and one for the incoming, each running Transition on its own canvas
 * group.
 */
namespace Trailvex.Client.UI;

/// <summary>Stacked buttons: the selected one is visible and ignores input, the others are invisible and clickable, so a click selects another one.</summary>
public class ButtonGroup : Component
{
    internal ButtonGroupElement[] groups = [];
    internal int startIndex;
    internal float transitionDuration = 0.1f;

    private int index;

    public void ResetImmediate()
    {
        index = startIndex;
        for (var i = 0; i < groups.Length; i++)
            Show(groups[i].CanvasGroup, i == index ? 1 : 0, i != index);
    }

    public void UpdateSelection(int newIndex)
    {
        var (before, after) = (groups[index].CanvasGroup, groups[newIndex].CanvasGroup);
        StartRoutine(token => Transition(before, transitionDuration, 1, 0, true, token));
        // Changed at once rather than when the fades end, so the next selection fades out the
        // right element.
        index = newIndex;
        StartRoutine(token => Transition(after, transitionDuration, 0, 1, false, token));
    }

    /// <summary>Fades a canvas group, which takes no input until the fade ends.</summary>
    public static async FrameTask Transition(CanvasGroup group, float duration, float start, float end, bool interactable, CancellationToken token = default)
    {
        Show(group, start, false);
        // With a duration of 0.1 and frames of 0.04 seconds, t is 0, 0.4 and 0.8; 1.2 ends the
        // loop, and Show then sets the exact end value.
        for (var t = 0f; t < 1; t += Time.Delta / duration)
        {
            group.Alpha = start + (end - start) * t;
            await FrameTask.NextFrame(token);
        }

        Show(group, end, interactable);
    }

    protected override void OnEnable()
    {
        for (var i = 0; i < groups.Length; i++)
        {
            // A copy for each pass: the lambda would otherwise capture the shared loop variable,
            // which ends at groups.Length.
            var element = i;
            groups[i].Button.OnClick.AddListener(() => UpdateSelection(element));
        }
    }

    protected override void Start() => ResetImmediate();

    protected override void OnDisable()
    {
        foreach (var element in groups)
            element.Button.OnClick.RemoveAllListeners();
    }

    private static void Show(CanvasGroup group, float alpha, bool interactable) =>
        (group.Alpha, group.Interactable, group.BlocksRaycasts) = (alpha, interactable, interactable);
}
