/*
 * Gets a panel's controller from a provider, or builds one, and puts it on a stack, either when
 * called or when the lifecycle event chosen in pushEvent arrives. The public entry points without
 * parameters first run LoadAssets, then pass the fields to the overloads that do the push. In
 * Address mode, Awake drops the directly assigned objects, the first push loads them through the
 * asset references, and OnDestroy releases them.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Pushes one panel, on request or on the lifecycle event <see cref="pushEvent"/>.</summary>
public class PanelPusher : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PanelPusher));

    internal AssetReferenceMode referenceMode;
    internal PanelStackSystem? stack;
    internal PanelViewControllerProvider? provider;
    internal PanelType? panelType;
    internal PanelStackSystemAssetReferenece? stackReference;
    internal PanelViewControllerProviderAssetReferenece? providerReference;
    internal PanelTypeAssetReference? panelTypeReference;
    internal RegisterEvent pushEvent = RegisterEvent.Manual;

    /// <summary>
    /// Read only by the Push overload that takes a stack; ClearAndPush empties the stack whatever
    /// the value here.
    /// </summary>
    internal bool clearBeforePush;

    public void Push() => PushAsync().Forget();

    public async Task PushAsync()
    {
        await LoadAssets();
        await Push(provider, stack!, panelType!);
    }

    public void ClearAndPush() => ClearAndPushAsync().Forget();

    public async Task ClearAndPushAsync()
    {
        await LoadAssets();
        await ClearAndPush(provider, panelType!);
    }

    public Task Push(PanelViewControllerProvider? provider, PanelStackSystem stack, PanelType panelType)
    {
        log.Info($"PanelPusher.Push: {provider?.Name}.{stack.Name}.{panelType.Name}");
        var controller = GetController(provider, panelType);
        return clearBeforePush ? stack.ClearAndPushAsync(controller) : stack.PushAsync(controller);
    }

    public Task ClearAndPush(PanelViewControllerProvider? provider, PanelType panelType) => stack!.ClearAndPushAsync(GetController(provider, panelType));

    protected override void Awake()
    {
        // This must come before PushOn: LoadAssets fills only null fields, so a directly assigned
        // object left here would be used in place of the referenced one.
        if (referenceMode == AssetReferenceMode.Address)
            (provider, stack, panelType) = (null, null, null);
        PushOn(RegisterEvent.Awake);
    }

    protected override void Start() => PushOn(RegisterEvent.Start);
    protected override void OnEnable() => PushOn(RegisterEvent.OnEnable);

    protected override void OnDestroy()
    {
        if (referenceMode == AssetReferenceMode.Address)
            Release().Forget();
    }

    /// <summary>
    /// Without a provider, or when it returns null, each call builds a new controller, so two
    /// pushes of one panel type put two separate entries on the stack.
    /// </summary>
    private static IPanelViewController GetController(PanelViewControllerProvider? provider, PanelType panelType) =>
        provider?.GetOrCreate(panelType) ?? new PanelViewController(panelType);

    private void PushOn(RegisterEvent now)
    {
        if (pushEvent == now)
            Push();
    }

    private async FrameTask LoadAssets()
    {
        if (referenceMode != AssetReferenceMode.Address)
            return;
        // Loaded objects stay in the fields, so later pushes skip the loading. The provider is
        // optional, but a missing stack or panel type reference throws here, before anything is
        // pushed.
        stack ??= await stackReference!.LoadCached();
        if (providerReference != null)
            provider ??= await providerReference.LoadCached();
        panelType ??= await panelTypeReference!.LoadCached();
    }

    private async FrameTask Release()
    {
        if (stackReference is { Cached: not null })
            await stackReference.ReleaseCached();
        if (providerReference is { Cached: not null })
            await providerReference.ReleaseCached();
        if (panelTypeReference is { Cached: not null })
            await panelTypeReference.ReleaseCached();
    }
}
