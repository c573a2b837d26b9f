namespace Trailvex.Client.UI;

/// <summary>How a label's letters are drawn, apart from their font and colour: with an outline, or with none at a width of 0.</summary>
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
