/*
 * Runs a panel without a component by wrapping a private PanelViewControllerBase. Calls to load,
 * show and hide are forwarded to it, and it calls back into the virtual methods here at each
 * stage. Subclasses therefore override only the callbacks, while state, cancellation and view
 * ownership stay in the wrapped controller.
 */
using System.Diagnostics.CodeAnalysis;

namespace Trailvex.Client.UI;

/// <summary>A panel controller that is not a component, with the lifecycle callbacks as virtual methods.</summary>
[SuppressMessage("Design", "CA1001", Justification = "The base controller holds only a token source without a timer: nothing to release.")]
public abstract class PanelViewControllerBase<T> : IPanelViewController where T : PanelViewBase
{
    private readonly PanelViewControllerBase baseController;

    /// <summary>
    /// The wrapped constructor only stores these delegates, so no override runs before the subclass
    /// is fully constructed.
    /// </summary>
    protected PanelViewControllerBase(PanelType? panelType) => baseController = new(
        panelType,
        didLoad: () => ViewDidLoad(),
        loadRequirements: LoadRequirements,
        willAppear: () => ViewWillAppear(),
        didAppear: () => ViewDidAppear(),
        willDisappear: () => ViewWillDisappear(),
        didDisappear: () => ViewDidDisappear());

    public PanelViewControllerState State => baseController.State;
    public PanelType? PanelType => baseController.PanelType;
    public string? PanelName => baseController.PanelName;
    /// <summary>
    /// The cast throws if the template's view is not a T. The view can already be set while it is
    /// still loading, so check IsViewLoaded before relying on its content.
    /// </summary>
    public T? View => (T?)baseController.View;
    public IPanelViewContainer? ParentViewContainer => baseController.ParentViewContainer;
    public bool IsViewLoaded => baseController.IsViewLoaded;
    public RegisterEvent ControllerCreationTime => RegisterEvent.Awake;

    PanelViewBase? IPanelViewController.View => baseController.View;

    public Task LoadViewAsync() => baseController.LoadViewAsync();
    public List<Task>? LoadRequirements() => baseController.LoadRequirements();
    public void LoadRequirementsException(AggregateException ex) => baseController.LoadRequirementsException(ex);
    public Task HideAsync() => baseController.HideAsync();
    public Task ShowAsync() => baseController.ShowAsync();
    public void SetParentViewContainer(IPanelViewContainer parent) => baseController.SetParentViewContainer(parent);
    /// <summary>
    /// Nothing is left to do here, because the constructor has already created the wrapped
    /// controller.
    /// </summary>
    public FrameTask Initalize() => FrameTask.CompletedTask;

    public virtual void ViewDidLoad() { }
    /// <summary>
    /// If this throws, the show fails and the state is reset. If a hide interrupts it, the show
    /// stops once it returns.
    /// </summary>
    public virtual FrameTask ViewWillAppear() => FrameTask.CompletedTask;
    public virtual void ViewDidAppear() { }
    public virtual void ViewWillDisappear() { }
    public virtual void ViewDidDisappear() { }
    public virtual FrameTask OnDeepLinkReceived(DeepLinkDetail linkDetail) => FrameTask.CompletedTask;
    public virtual FrameTask OnDeepLinkClicked(DeepLinkDetail linkDetail) => FrameTask.CompletedTask;
}
