/*
 * Connects a tab area to its swap system: while this component is enabled it is in the system's
 * controller list, so each ShowAsync there awaits TransitionAsync here, which hands the work to
 * BaseController.
 */
namespace Trailvex.Client.UI;

/// <summary>The tab area of a screen: the parent of the current tab's view.</summary>
public class PanelSwapControllerBehaviour : Component, IPanelSwapController, IPanelViewContainer
{
    internal UIEventManager? eventManager;
    internal PanelSwapSystem panelSwapSystem = null!;

    public PanelSwapSystem System => panelSwapSystem;
    /// <summary>
    /// Built on first use from the current field values, so panelSwapSystem and eventManager must
    /// be assigned before anything reads this.
    /// </summary>
    public PanelSwapController BaseController => field ??= new(panelSwapSystem, this, eventManager);
    public RectTransform ParentTransform => Transform;

    public virtual Task TransitionAsync() => BaseController.TransitionAsync();

    public void ViewDidLoad() { }
    public FrameTask ViewWillAppear() => FrameTask.CompletedTask;
    public void ViewDidAppear() { }
    public void ViewWillDisappear() { }
    public void ViewDidDisappear() { }

    protected override void OnEnable() => panelSwapSystem.AddController(this);
    protected override void OnDisable() => panelSwapSystem.RemoveController(this);
}
