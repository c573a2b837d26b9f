using Trailvex.Client.Datastore;

namespace Trailvex.Client.UI;

/// <summary>Base of what the phone's back key does on a screen, as long as that screen is the current one.</summary>
public abstract class AndroidBackButtonBehaviour : Component
{
    /// <summary>The screen; without one, that in which this stands.</summary>
    internal SceneObject? panel;

    /// <summary>The object of the current panel's view: a copy of a template that is named like the panel.</summary>
    protected static string panelCurrent => DataStore.Get<string>(DataPaths.CurrentPanel) + "(Clone)";

    protected string panelName => panel?.Name ?? "";

    protected bool IsInCurrentPanel => panelCurrent == panelName && IsActiveAndEnabled && !IsPushPending;

    /// <summary>A pushed panel becomes the current one only once it has appeared. Until then the key must not act on the one below it.</summary>
    private static bool IsPushPending =>
        DataStore.GetOrDefault<PanelStackSystem?>(DataPaths.CurrentStack, null)?.CurrentTopPanel is { } top && top.PanelName != DataStoreValues.CurrentPanel;

    protected abstract void OnEscapePressed();

    protected override void Awake() => panel ??= SceneObject.GetComponentInParent<PanelViewBase>()?.SceneObject;

    /// <summary>Late, for an open part of the screen closes first.</summary>
    protected override void LateUpdate()
    {
        if (!Input.KeyDown(KeyCode.Escape))
            return;
        // Else the screen below, current as soon as this one goes, would answer too.
        if (IsInCurrentPanel)
            Input.Take(KeyCode.Escape);
        OnEscapePressed();
    }
}
