using Trailvex.Client.Host;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

// Finds and frames the target on the screen below the tutorial, and listens to its button or toggle.
public partial class TutorialPVC
{
    private readonly PanelStackSystemAssetReferenece mainStack = new(StackName.Main.StackId);
    private readonly PanelStackSystemAssetReferenece criticalStack = new(StackName.Critical.StackId);

    private Canvas? canvas;

    // Null between two states.
    private Tutorial.State? shownState;
    private IPanelViewController? screen;
    private RectTransform? target;

    // The framed control that has the tutorial's listener attached, or null.
    private Button? forcedButton;
    private Toggle? forcedToggle;

    /// <summary>The framed control that the state waits for, whether or not a listener is attached.</summary>
    private Selectable? awaitedControl;

    /// <summary>Whether a popup covers the screen or another screen is being pushed. The tutorial is hidden and paused meanwhile.</summary>
    private bool IsCovered => criticalStack.Cached is { Count: > 0 } || (screen != null && mainStack.Cached?.CurrentTopPanel != screen);

    /// <summary>Whether the tutorial's screen has been replaced by one that started no tutorial of its own.</summary>
    private bool HasScreenGone => screen is { State: PanelViewControllerState.Disappeared }
        && mainStack.Cached?.CurrentTopPanel is null or { State: PanelViewControllerState.Appeared };

    /// <summary>The object that the state frames; null, with an error in the log, when the top screen has none at its path.</summary>
    public async FrameTask<RectTransform?> GetRectFocus(Tutorial.State state)
    {
        var stack = await mainStack.LoadCached();
        if (stack.CurrentTopPanel?.View?.Transform.Find(state.HightlightObject ?? "") is not { } found)
        {
            log.Error($"Failed to find the object to highlight in the hierarchy!\nQuery: {state.HightlightObject}");
            return null;
        }

        if (!state.IsHighlightInLayoutGroup)
            return found;
        if (GetLayoutGroup(found.Parent!, state.Layout) is { } group)
            LayoutGroup.RebuildNow(group.Transform);
        else
            log.Error("Failed to find a LayoutGroup in the parent!");
        return found;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // A restart unloads the panel without popping it. The tutorial controller outlives the scene, unless the game is quitting.
        if (Context != null && TutorialController.InstanceExists)
            ClearContext();
        mainStack.ReleaseCached().Forget();
        criticalStack.ReleaseCached().Forget();
    }

    /// <summary>Whether a panel is a screen rather than a popup, which may already be above a screen when its tutorial starts.</summary>
    private static bool IsScreen(IPanelViewController panel) => panel.PanelType is TutorialPanelType or { VisibilityType: PanelType.Visibility.Opaque };

    private static LayoutGroup? GetLayoutGroup(RectTransform parent, Tutorial.State.LayoutType layout)
    {
        switch (layout)
        {
            case Tutorial.State.LayoutType.Vertical:
                return parent.GetComponent<VerticalLayoutGroup>();
            case Tutorial.State.LayoutType.Horizontal:
                return parent.GetComponent<HorizontalLayoutGroup>();
            case Tutorial.State.LayoutType.Grid:
                return parent.GetComponent<GridLayoutGroup>();
            default:
                log.Error($"This layout type is unsupported! {layout}");
                return null;
        }
    }

    private void Arm(Tutorial.State state, bool isLast)
    {
        var needsHook = !(isLast && state.PushesPanel);
        switch (state.ProgressionMethod)
        {
            case Tutorial.State.Progression.ClickButton:
                var button = FindControl<Button>("button");
                (awaitedControl, forcedButton) = (button, needsHook ? button : null);
                forcedButton?.OnClick.AddListener(AdvanceTutorial);
                break;
            case Tutorial.State.Progression.ClickToggle:
                var toggle = FindControl<Toggle>("toggle");
                (awaitedControl, forcedToggle) = (toggle, needsHook ? toggle : null);
                forcedToggle?.OnValueChanged.AddListener(OnForcedToggleChanged);
                break;
            case not (Tutorial.State.Progression.ClickAnywhere or Tutorial.State.Progression.AdvanceAfterTime):
                log.Error($"{state.ProgressionMethod} is not setup!");
                break;
        }
    }

    private void Disarm()
    {
        forcedButton?.OnClick.RemoveListener(AdvanceTutorial);
        forcedToggle?.OnValueChanged.RemoveListener(OnForcedToggleChanged);
        (forcedButton, forcedToggle, awaitedControl) = (null, null, null);
    }

    private void OnForcedToggleChanged(bool isOn) => AdvanceTutorialToggle(forcedToggle);

    private T? FindControl<T>(string kind) where T : Selectable
    {
        var control = target?.GetComponent<T>();
        if (target != null && control == null)
            log.Error($"Can't setup {kind} for tutorial since it doesn't have a {kind} component!");
        return control;
    }

    /// <summary>
    /// Runs every frame, since screens slide in and their controls change. While the awaited control is missing, hidden or disabled, a tap anywhere
    /// advances.
    /// </summary>
    private void UpdateOverlay(Tutorial.State state)
    {
        var view = View!;
        var framed = target.Exists() && target.SceneObject.ActiveInHierarchy ? target : null;
        view.ToggleFocusBox(framed != null);
        view.FullScreenUIBlocker.SceneObject.SetActive(framed == null);
        if (framed != null)
            view.FocusOnTarget(canvas ??= SceneObject.FindByTag(BootstrapperController.WorldCanvasTag)!.GetComponent<Canvas>()!, state.Padding, framed);

        var isTimed = state.ProgressionMethod == Tutorial.State.Progression.AdvanceAfterTime;
        var isClicked = framed != null && awaitedControl is { IsInteractable: true };
        var isTapped = !isTimed && !isClicked;
        view.ClickAnywhere.SceneObject.SetActive(isTapped);
        view.TapToContinue.SceneObject.SetActive(isTapped);
        view.ToggleHighlightObject(!IsCovered && (isClicked || (isTapped && framed != null && state.HighlightFocusObject)), view.ButtonHighlightSetup, framed);
        view.ToggleHighlightObject(!IsCovered && isTapped, view.ClickToProgressSetup, view.ClickToProgressSetup.Focus);
        view.SetHidden(IsCovered);
    }
}
