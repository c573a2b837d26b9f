namespace Trailvex.Client.UI;

/// <summary>Fades between two looks of a toggle.</summary>
public class ToggleCanvasGroup : Component
{
    internal Toggle toggle = null!;
    internal CanvasGroup onGroup = null!;
    internal CanvasGroup offGroup = null!;
    internal float duration = 0.1f;

    /// <summary>For the toggle's change of value.</summary>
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
