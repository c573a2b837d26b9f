using System.Numerics;

namespace Trailvex.Client.UI;

/// <summary>Slides a knob between two anchors when its toggle changes.</summary>
public class ToggleSwitch : Component
{
    private const float Seconds = 0.25f;

    internal Toggle toggle = null!;

    /// <summary>The knob.</summary>
    internal RectTransform slider = null!;
    internal RectTransform offAnchor = null!;
    internal RectTransform onAnchor = null!;

    /// <summary>Visible only while the toggle is on.</summary>
    internal CanvasGroup onGroup = null!;

    public void OnToggle(bool on)
    {
        onGroup.TweenAlpha(on ? 1 : 0, Seconds);
        Tween.To(() => slider.LocalPosition, place => slider.LocalPosition = place, PlaceFor(on), Seconds).SetTarget(slider);
    }

    /// <summary>Sets the toggle without animating or raising its event.</summary>
    public void SetIsOnWithoutNotify(bool on)
    {
        Tween.Kill(slider);
        Tween.Kill(onGroup);
        Show(on);
        toggle.SetIsOnWithoutNotify(on);
    }

    protected override void Awake()
    {
        toggle ??= GetComponent<Toggle>()!;
        Show(toggle.IsOn);
        toggle.OnValueChanged.AddListener(OnToggle);
    }

    private void Show(bool on) => (onGroup.Alpha, slider.LocalPosition) = (on ? 1 : 0, PlaceFor(on));

    private Vector2 PlaceFor(bool on) => (on ? onAnchor : offAnchor).LocalPosition;
}
