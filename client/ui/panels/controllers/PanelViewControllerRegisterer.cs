/*
 * Puts the panel controller found on the same object into a provider, so that others can look it
 * up there. The lifecycle methods go through RegisterOn, which acts on the one event chosen in
 * RegsiterOnEvent. In Address mode RegisterAsync loads the provider first; both ways meet in
 * Register. OnDestroy undoes the work by removing the controller and releasing the cached
 * provider.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Initialises the panel controller on its object and adds it to a provider.</summary>
public class PanelViewControllerRegisterer : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PanelViewControllerRegisterer));

    public RegisterEvent RegsiterOnEvent = RegisterEvent.Start;

    internal AssetReferenceMode referenceMode;
    internal PanelViewControllerProvider? provider;
    internal PanelViewControllerProviderAssetReferenece? providerReference;
    internal bool pushAfterRegister;
    internal PanelPusher? pusher;

    private IPanelViewController? controller;

    /// <summary>Loads the provider from <see cref="providerReference"/> and registers with it.</summary>
    public async FrameTask RegisterAsync()
    {
        if (providerReference is not { HasId: true })
        {
            LogMissingProvider();
            return;
        }

        await Register(await providerReference.LoadCached());
    }

    public async FrameTask Register(PanelViewControllerProvider? provider)
    {
        if (provider == null)
        {
            LogMissingProvider();
            return;
        }

        this.provider = provider;
        if (GetComponent<IPanelViewController>() is { } found)
        {
            // Initialisation is awaited before the controller is stored and added, so the provider
            // doesn't hold one that is still being set up.
            await found.Initalize();
            controller = found;
            provider.Add(found);
        }
        else
        {
            log.Warn($"Tried to add controller to provider, but no {typeof(IPanelViewController).FullName} could be found!");
        }

        // This also runs when no controller was found. The pusher must be set whenever
        // pushAfterRegister is true.
        if (pushAfterRegister)
            await pusher!.PushAsync();
    }

    protected override void Awake() => RegisterOn(RegisterEvent.Awake);
    protected override void Start() => RegisterOn(RegisterEvent.Start);
    protected override void OnEnable() => RegisterOn(RegisterEvent.OnEnable);

    protected override void OnDestroy()
    {
        if (controller != null)
            provider?.Remove(controller);
        if (providerReference is { Cached: not null })
            providerReference.ReleaseCached().Forget();
    }

    private void RegisterOn(RegisterEvent now)
    {
        // With the default Start, the calls from Awake and OnEnable end here. RegisterEvent.Manual
        // matches none of the three, which leaves registering to a direct call.
        if (RegsiterOnEvent != now)
            return;
        (referenceMode == AssetReferenceMode.Address ? RegisterAsync() : Register(provider)).Forget();
    }

    private void LogMissingProvider() => log.Error($"Cannot register from object ({Name}). Since the provider is not set.");
}
