namespace Trailvex.Client.UI;

/// <summary>Cross-fades between a toggle's on and off graphics.</summary>
public class ToggleCanvasGroup : Component
{
    internal Toggle toggle = null!;
    internal CanvasGroup onGroup = null!;
    internal CanvasGroup offGroup = null!;
    internal float duration = 0.1f;

    /// <summary>Handler for the toggle's value-changed event.</summary>
    public void OnToggle(bool on)
    {
        Tween.Kill(onGroup);
        Tween.Kill(offGroup);
        onGroup.TweenAlpha(on ? 1 : 0, duration);
        offGroup.TweenAlpha(on ? 0 : 1, duration);
    }

    protected override void Awake() => toggle ??= GetComponent<Toggle>()!;
    protected override void OnEnable() => (onGroup.Alpha, offGroup.Alpha) = toggle.IsOn ? (1, 0) : (0, 1);
}
