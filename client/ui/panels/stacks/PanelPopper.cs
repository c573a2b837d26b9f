using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Pops the top panel of a stack, on request or on the lifecycle event <see cref="popEvent"/>.</summary>
public class PanelPopper : Component
{
    internal AssetReferenceMode referenceMode;
    internal PanelStackSystem? stack;
    internal PanelStackSystemAssetReferenece? stackReference;
    internal RegisterEvent popEvent = RegisterEvent.Manual;

    public void Pop() => PopAsync().Forget();

    /// <summary>Awaits the transition only in <see cref="AssetReferenceMode.Direct"/> mode.</summary>
    public async Task PopAsync()
    {
        stack ??= await stackReference!.LoadCached();
        if (IsInPoppedPanel(stack))
            return;
        if (referenceMode == AssetReferenceMode.Direct)
            await stack.PopAsync();
        else
            stack.Pop();
    }

    protected override void Awake()
    {
        if (referenceMode == AssetReferenceMode.Address)
            stack = null;
        else
            stackReference = null;
        PopOn(RegisterEvent.Awake);
    }

    protected override void Start() => PopOn(RegisterEvent.Start);
    protected override void OnEnable() => PopOn(RegisterEvent.OnEnable);
    protected override void OnDestroy() => stackReference?.ReleaseCached().Forget();

    /// <summary>A popped panel stays on the screen while the one below it loads. A second press must not pop that one too.</summary>
    private bool IsInPoppedPanel(PanelStackSystem from) => SceneObject.GetComponentInParent<PanelViewBase>() is { } view
        ? from.All(panel => panel.View != view) && !IsOfAnotherStack(SceneObject.GetComponentInParent<PanelStackControllerBehaviour>())
        : GetComponent<IPanelViewController>() is { } controller && !from.Contains(controller) && !IsOfAnotherStack(controller.ParentViewContainer);

    private bool IsOfAnotherStack(IPanelViewContainer? container) => container is PanelStackControllerBehaviour layer && layer.panelStackSystem != stack;

    private void PopOn(RegisterEvent now)
    {
        if (popEvent == now)
            Pop();
    }
}
