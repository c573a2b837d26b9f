namespace Trailvex.Client.UI;

/// <summary>The outline of a label's text. A width of 0 disables it.</summary>
public class FontMaterial : Asset
{
    [Authored] internal float outlineWidth;
    [Authored] internal Color outlineColor = Color.Black;

    internal void ApplyTo(Label label)
    {
        var outline = label.GetComponent<Outline>() ?? label.SceneObject.AddComponent<Outline>();
        (outline.Width, outline.Color, outline.Enabled) = (outlineWidth, outlineColor, outlineWidth > 0);
    }
}
