namespace Trailvex.Client.UI;

/// <summary>Tints an image by the state of a toggle.</summary>
public class ToggleBackgroundImage : Component
{
    internal Image? image;
    internal Color colorWhenToggled = Color.White;
    internal Color colorWhenNotToggled = Color.White;

    /// <summary>Handler for the toggle's value-changed event.</summary>
    public void OnToggleValueChanged(bool value)
    {
        if (image.Exists())
            image.Color = value ? colorWhenToggled : colorWhenNotToggled;
    }

    protected override void Awake() => image ??= GetComponent<Image>();
}
