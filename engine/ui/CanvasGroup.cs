namespace Trailvex.Engine;

/// <summary>Sets the opacity and interactivity of a whole subtree.</summary>
public class CanvasGroup : Component
{
    private float alpha = 1;

    public float Alpha
    {
        get => alpha;
        set
        {
            value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            if (alpha == value)
                return;
            alpha = value;
            Transform.ContentChanged();
        }
    }

    /// <summary>Whether the controls below are interactable. Non-interactable ones still block the pointer.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            foreach (var control in SceneObject.GetComponentsInChildren<Selectable>())
                control.ShowState();
        }
    } = true;

    /// <summary>Whether the pointer can hit this subtree. If not, it passes through.</summary>
    public bool BlocksRaycasts { get; set; } = true;

    protected override void OnEnable() => Transform.ContentChanged();
    protected override void OnDisable() => Transform.ContentChanged();
}
