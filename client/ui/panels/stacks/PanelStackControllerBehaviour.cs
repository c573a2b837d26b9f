/*
 * Connects one screen layer to a panel stack. It registers with the stack in Awake or Start; from
 * then on each stack operation calls TransitionAsync here, which a PanelStackController carries
 * out with this component as the container of the views. The view hooks go the other way, from
 * here to the stack. OnDisable unregisters the layer, and OnDestroy can empty the stack.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>The screen layer that parents one stack's views and runs its transitions.</summary>
public class PanelStackControllerBehaviour : Component, IPanelStackController, IPanelViewContainer
{
    internal UIEventManager? eventManager;
    internal AssetReferenceMode referenceMode;
    internal PanelStackSystem? panelStackSystem;
    internal PanelStackSystemAssetReferenece? panelStackSystemReference;

    /// <summary><see cref="RegisterEvent.Awake"/> or <see cref="RegisterEvent.Start"/>.</summary>
    internal RegisterEvent regsiterOnEvent = RegisterEvent.Start;
    internal bool clearSystemStackOnDestroy = true;

    /// <summary>
    /// Built on first use, because in Address mode the stack is null until it has loaded. It then
    /// keeps the stack and event manager it was given, so assigning those fields later has no
    /// effect on it.
    /// </summary>
    private PanelStackController baseController => field ??= new(panelStackSystem!, this, eventManager);

    public RectTransform ParentTransform => Transform;

    public virtual Task TransitionAsync() => baseController.TransitionAsync();

    public virtual void ViewDidLoad() => panelStackSystem!.ViewDidLoad(this);

    public virtual FrameTask ViewWillAppear()
    {
        panelStackSystem!.ViewWillAppear(this);
        return FrameTask.CompletedTask;
    }

    public virtual void ViewDidAppear() => panelStackSystem!.ViewDidAppear(this);
    public virtual void ViewWillDisappear() => panelStackSystem!.ViewWillDisappear(this);
    public virtual void ViewDidDisappear() => panelStackSystem!.ViewDidDisappear(this);

    /// <summary>Loads the stack from <see cref="panelStackSystemReference"/> and registers with it.</summary>
    public async Task AddAddressableStack()
    {
        // The field must be set before registering, since a transition reads it through
        // baseController. Registering starts no transition: panels already on the stack appear
        // here at its next operation.
        panelStackSystem = await panelStackSystemReference!.LoadAsync();
        panelStackSystem.AddController(this);
    }

    public bool EnsureStatesSupported(out string errorMessage)
    {
        errorMessage = RegisterEventCheck.Unsupported;
        return regsiterOnEvent is RegisterEvent.Awake or RegisterEvent.Start;
    }

    protected override void Awake()
    {
        if (!EnsureStatesSupported(out var errorMessage))
            RegisterEventCheck.Report(this, errorMessage);
        if (referenceMode == AssetReferenceMode.Address)
            panelStackSystem = null;
        AttachOn(RegisterEvent.Awake);
    }

    protected override void Start() => AttachOn(RegisterEvent.Start);
    /// <summary>
    /// The stack is still null if its loading hasn't finished. A stack operation already under way
    /// checks registration before each controller, so it skips this one.
    /// </summary>
    protected override void OnDisable() => panelStackSystem?.RemoveController(this);

    protected override void OnDestroy()
    {
        // Clear empties the list before it returns, so this happens while the asset is still held;
        // the release has to come after it.
        if (clearSystemStackOnDestroy)
            panelStackSystem?.Clear();
        if (panelStackSystemReference is { Handle.IsValid: true })
            panelStackSystemReference.Release();
    }

    private void AttachOn(RegisterEvent now)
    {
        if (regsiterOnEvent != now)
            return;
        if (referenceMode == AssetReferenceMode.Address)
            AddAddressableStack().Forget();
        else
            panelStackSystem!.AddController(this);
    }
}
