/*
 * Lets a scene component act as a panel controller by wrapping a PanelViewControllerBase, which
 * keeps the state and calls back into the virtual methods here. Initalize resolves the panel type,
 * creates the wrapped controller and makes this component its container. Awake starts that only
 * for RegisterEvent.Awake; otherwise another caller must do it. Until it has finished, most
 * forwarded members throw, so callers await Initalize first. OnDestroy releases the loaded panel
 * type.
 */
using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Base of every screen's controller: a component that is also its view's container until a stack sets another.</summary>
[SuppressMessage("Design", "CA1001", Justification = "The base controller holds only a token source without a timer: nothing to release.")]
public abstract class PanelViewControllerBehaviourBase<T> : Component, IPanelViewController, IPanelViewContainer where T : PanelViewBase
{
    internal RectTransform? parentTransform;

    /// <summary><see cref="RegisterEvent.Awake"/> or <see cref="RegisterEvent.UIManager"/>.</summary>
    internal RegisterEvent controllerCreationTime;

    /// <summary>
    /// With Address, Initalize loads panelType from panelTypeReference; with any other mode,
    /// panelType is used as it was set.
    /// </summary>
    internal AssetReferenceMode referenceMode;
    internal PanelType? panelType;
    internal PanelTypeAssetReference? panelTypeReference;

    /// <summary>Whether to show <see cref="panelView"/>, which is already in the scene, instead of instantiating the panel type's template.</summary>
    internal bool useExistingView;
    /// <summary>
    /// Cleared by Initalize unless useExistingView is set, so a leftover reference can't replace
    /// the template.
    /// </summary>
    internal PanelViewBase? panelView;

    /// <summary>
    /// Null until Initalize succeeds, and so also the mark that initialisation is done.
    /// </summary>
    private PanelViewControllerBase? baseController;
    private bool isInitializing;
    private bool isShown;

    /// <summary>True from <see cref="ViewDidAppear"/> until <see cref="ViewDidDisappear"/>, or until the player logs out or the game restarts.</summary>
    public bool IsVisible => isShown && this.Exists() && !GameSession.IsOver;

    public PanelViewControllerState State => Controller.State;
    public PanelType? PanelType => Controller.PanelType;
    public string? PanelName => Controller.PanelName;
    public abstract T? View { get; }
    public IPanelViewContainer? ParentViewContainer => Controller.ParentViewContainer;
    /// <summary>
    /// Reads the field rather than Controller, so it returns false before initialisation instead of
    /// throwing.
    /// </summary>
    public bool IsViewLoaded => baseController is { IsViewLoaded: true };
    public RegisterEvent ControllerCreationTime => controllerCreationTime;
    public RectTransform ParentTransform => parentTransform ?? Transform;

    PanelViewBase? IPanelViewController.View => Controller.View;

    private protected PanelViewControllerBase Controller => baseController
        ?? throw new InvalidOperationException($"The controller {Name} is not ready: await {nameof(Initalize)} first.");

    public async FrameTask Initalize()
    {
        // A second caller waits here while the first is loading the panel type, then returns below
        // because baseController is set. If the first attempt failed, isInitializing is false and
        // baseController still null, so the waiting caller tries again. Destruction of the
        // component ends the wait too.
        await FrameTask.WaitUntil(() => !isInitializing || baseController != null || !this.Exists());
        if (baseController != null || !this.Exists())
            return;
        isInitializing = true;
        try
        {
            if (referenceMode == AssetReferenceMode.Address)
                panelType = await panelTypeReference!.LoadCached();
            if (!useExistingView)
                panelView = null;
            // A view that is already in the scene would otherwise be visible before its first
            // show.
            panelView?.SceneObject.SetActive(false);
            baseController = new(
                panelType,
                panelView,
                didLoad: () => ViewDidLoad(),
                loadRequirements: LoadRequirements,
                willAppear: () => ViewWillAppear(),
                didAppear: () => ViewDidAppear(),
                willDisappear: () => ViewWillDisappear(),
                didDisappear: () => ViewDidDisappear());
            // Also moves an existing view under ParentTransform.
            baseController.SetParentViewContainer(this);
        }
        finally
        {
            isInitializing = false;
        }
    }

    public Task LoadViewAsync() => Controller.LoadViewAsync();
    public Task HideAsync() => Controller.HideAsync();
    public Task ShowAsync() => Controller.ShowAsync();
    public void SetParentViewContainer(IPanelViewContainer parent) => Controller.SetParentViewContainer(parent);

    public virtual List<Task>? LoadRequirements() => null;

    public virtual void LoadRequirementsException(AggregateException ex)
    {
        EngineLog.Write(LogKind.Error, $"[<b>{GetType().Name}</b>] Load requirements thrown exception(s)", this);
        EngineLog.Exception(ex, this);
    }

    public virtual void ViewDidLoad() { }
    public virtual FrameTask ViewWillAppear() => FrameTask.CompletedTask;
    /// <summary>
    /// An override must call this base version, or IsVisible stays false while the panel is shown.
    /// </summary>
    public virtual void ViewDidAppear() => SetVisible(true);
    public virtual void ViewWillDisappear() { }
    public virtual void ViewDidDisappear() => SetVisible(false);
    public virtual FrameTask OnDeepLinkReceived(DeepLinkDetail linkDetail) => FrameTask.CompletedTask;
    public virtual FrameTask OnDeepLinkClicked(DeepLinkDetail linkDetail) => FrameTask.CompletedTask;
    public virtual void SetVisible(bool visible) => isShown = visible;

    /// <summary>
    /// The message is filled in even when the result is true, so only the return value tells
    /// whether the event is supported.
    /// </summary>
    public bool EnsureStatesSupported(out string errorMessage)
    {
        errorMessage = RegisterEventCheck.Unsupported;
        return controllerCreationTime is RegisterEvent.Awake or RegisterEvent.UIManager;
    }

    protected override void Awake()
    {
        // An unsupported event is reported but doesn't stop Awake; it just never starts Initalize
        // here.
        if (!EnsureStatesSupported(out var errorMessage))
            RegisterEventCheck.Report(this, errorMessage);
        if (baseController == null && controllerCreationTime == RegisterEvent.Awake)
            Initalize().Forget();
    }

    protected override void OnDestroy()
    {
        // Only a panel type that was loaded by address is released; one that was assigned directly
        // is left alone.
        if (referenceMode == AssetReferenceMode.Address && panelType != null)
            panelTypeReference!.ReleaseCached().Forget();
    }
}
