namespace Trailvex.Client.UI;

/// <summary>Shows a spinner in place of an async button's icon while its task runs, after a short delay so that quick tasks show none.</summary>
internal sealed class BusyMark : Component
{
    private const float ShowDelaySeconds = 0.2f;

    private AsyncButton button = null!;
    private SceneObject? ring;

    /// <summary>The icon that the spinner replaces. Null when the button has none: the spinner is then added before the text.</summary>
    public SceneObject? Icon { get; set; }

    protected override void Awake()
    {
        button = GetComponent<AsyncButton>()!;
        button.OnClickAsync.Insert(0, () =>
        {
            if (IsActiveAndEnabled)
                StartRoutine(ShowWhileBusy);
            return FrameTask.CompletedTask;
        });
    }

    protected override void OnDisable() => Show(false);

    private async FrameTask ShowWhileBusy(CancellationToken token)
    {
        await FrameTask.Delay(TimeSpan.FromSeconds(ShowDelaySeconds), DelayKind.Unscaled, token);
        Show(!button.AsyncCallbackTask.IsCompleted);
        await FrameTask.WaitUntil(() => button.AsyncCallbackTask.IsCompleted, token);
        Show(false);
    }

    private void Show(bool busy)
    {
        if (busy)
            ring ??= SceneObject.Instantiate(Ui.Template<BusyRing>(), Transform).SceneObject;
        if (!ring.Exists())
            return;
        ring.Transform.SiblingIndex = 0;
        ring.SetActive(busy);
        Icon?.SetActive(!busy);
    }
}
