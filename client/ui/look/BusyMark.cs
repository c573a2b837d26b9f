namespace Trailvex.Client.UI;

/// <summary>A turning ring in the place of a button's icon while its work runs. Work that is done at once shows none.</summary>
internal sealed class BusyMark : Component
{
    private const float ShowDelaySeconds = 0.2f;

    private AsyncButton button = null!;
    private SceneObject? ring;

    /// <summary>Without one the ring stands before the text.</summary>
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
