using Trailvex.Client.Datastore;

namespace Trailvex.Client.UI;

/// <summary>Base of the components that handle the phone's back key while their panel is the current one.</summary>
public abstract class AndroidBackButtonBehaviour : Component
{
    /// <summary>The object of the panel's view. Defaults to the enclosing view.</summary>
    internal SceneObject? panel;

    /// <summary>The object name of the current panel's view: its template's name, which is the panel's, plus "(Clone)".</summary>
    protected static string panelCurrent => DataStore.Get<string>(DataPaths.CurrentPanel) + "(Clone)";

    protected string panelName => panel?.Name ?? "";

    protected bool IsInCurrentPanel => panelCurrent == panelName && IsActiveAndEnabled && !IsPushPending && !PVCHelper.IsWaiting;

    /// <summary>A pushed panel becomes the current one only once it has appeared. Until then the key must not act on the one below it.</summary>
    private static bool IsPushPending =>
        DataStore.GetOrDefault<PanelStackSystem?>(DataPaths.CurrentStack, null)?.CurrentTopPanel is { } top && top.PanelName != DataStoreValues.CurrentPanel;

    protected abstract void OnEscapePressed();

    protected override void Awake() => panel ??= SceneObject.GetComponentInParent<PanelViewBase>()?.SceneObject;

    /// <summary>Runs in LateUpdate so that an open control on the screen can consume the key first.</summary>
    protected override void LateUpdate()
    {
        if (!Input.KeyDown(KeyCode.Escape))
            return;
        // Consume the key, or the panel below would handle it too once this one is popped.
        if (IsInCurrentPanel)
            Input.Take(KeyCode.Escape);
        OnEscapePressed();
    }
}
