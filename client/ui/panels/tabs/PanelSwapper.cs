/*
 * Swap, called by code, by a button click or at the lifecycle step chosen in swapEvent, asks the
 * swap system to show this tab. The system stores the new current controller, runs the transitions
 * and raises OnSwap. While enabled, every swapper with a system listens to that event, so Refresh
 * also runs on the buttons whose tab was left.
 */
namespace Trailvex.Client.UI;

/// <summary>A tab button: selects its tab and shows whether it is the current one.</summary>
public class PanelSwapper : Component
{
    internal PanelSwapSystem? swapSystem;

    /// <summary>The tab's controller. When null, it is looked up by <see cref="panelType"/>.</summary>
    internal PanelViewControllerBehaviour? controller;
    internal PanelType? panelType;
    internal PanelViewControllerProvider? controllerProvider;
    internal SwapEvent swapEvent;

    internal Button? button;
    internal bool controlButtonInteractivity;
    internal Image? image;
    internal bool controlImageTint;
    internal Color activeImageColor = new(1, 1, 1);
    internal Color disabledImageColor = new(0.5f, 0.5f, 0.5f);
    internal Label? text;
    internal bool controlTextColor;
    internal Color activeTextColor = new(1, 1, 1);
    internal Color disabledTextColor = new(0.5f, 0.5f, 0.5f);

    internal SceneObject?[]? OnWhenShowing;
    internal SceneObject?[]? OffWhenShowing;
    internal SceneObject?[]? OnWhenHiding;
    internal SceneObject?[]? OffWhenHiding;

    /// <summary>The event on which the swapper selects its tab automatically.</summary>
    public enum SwapEvent
    {
        Manual = 0,
        ButtonClick = 1,
        Awake = 2,
        Start = 3,
        Enable = 4,
    }

    /// <summary>
    /// With a controller assigned, only that instance counts as current; otherwise any shown
    /// controller of the same panel type does. Before the first swap CurrentViewController is null
    /// and the result is false.
    /// </summary>
    private bool IsCurrent => controller != null
        ? swapSystem!.CurrentViewController == controller
        : swapSystem!.CurrentViewController is { } current && current.PanelType == panelType;

    public void Swap() => SwapAsync().Forget();

    /// <summary>Updates the button, colours and objects to show whether the tab is current.</summary>
    public void Refresh()
    {
        if (swapSystem == null)
            return;
        var current = IsCurrent;
        if (controlButtonInteractivity && button != null)
            button.Interactable = !current;
        if (controlImageTint && image != null)
            image.Color = current ? activeImageColor : disabledImageColor;
        if (controlTextColor && text != null)
            text.Color = current ? activeTextColor : disabledTextColor;
        // Activation comes first, so an object listed in both arrays for the current state ends up
        // inactive.
        ToggleObjects(current ? OnWhenShowing : OnWhenHiding, true);
        ToggleObjects(current ? OffWhenShowing : OffWhenHiding, false);
    }

    public void ToggleObjects(SceneObject?[]? objects, bool state)
    {
        foreach (var o in objects ?? [])
            o?.SetActive(state);
    }

    protected override void Awake()
    {
        button ??= GetComponent<Button>();
        image ??= GetComponent<Image>();
        if (swapEvent == SwapEvent.ButtonClick)
            button?.OnClick.AddListener(Swap);
        SwapOn(SwapEvent.Awake);
    }

    protected override void Start() => SwapOn(SwapEvent.Start);

    protected override void OnEnable()
    {
        swapSystem?.OnSwap.AddListener(Refresh);
        SwapOn(SwapEvent.Enable);
    }

    protected override void OnDisable() => swapSystem?.OnSwap.RemoveListener(Refresh);

    private void SwapOn(SwapEvent now)
    {
        // Only Awake, Start and Enable are passed in, so Manual and ButtonClick never match here.
        if (swapEvent == now)
            Swap();
    }

    private async FrameTask SwapAsync()
    {
        await swapSystem!.ShowAsync(controller ?? controllerProvider?.Get(panelType!));
        // OnSwap has normally refreshed this swapper already; this call also covers one that is
        // disabled, and so unsubscribed, when the swap ends.
        Refresh();
    }
}
