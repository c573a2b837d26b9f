using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Takes the top panel off a stack, when asked or at a moment of its own life.</summary>
public class PanelPopper : Component
{
    internal AssetReferenceMode referenceMode;
    internal PanelStackSystem? stack;
    internal PanelStackSystemAssetReferenece? stackReference;
    internal RegisterEvent popEvent = RegisterEvent.Manual;

    public void Pop() => PopAsync().Forget();

    /// <summary>Waits for the panel to disappear only when the stack is referred to directly.</summary>
    public async Task PopAsync()
    {
        if (referenceMode == AssetReferenceMode.Direct)
        {
            await stack!.PopAsync();
            return;
        }

        stack ??= await stackReference!.LoadCached();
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

    private void PopOn(RegisterEvent now)
    {
        if (popEvent == now)
            Pop();
    }
}
