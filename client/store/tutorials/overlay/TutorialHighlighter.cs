using System.Numerics;

namespace Trailvex.Client.Store;

/// <summary>Keeps its rectangle over another one, with a margin.</summary>
public class TutorialHighlighter : Component
{
    /// <summary>While it is null, the highlighter stays where it is.</summary>
    internal RectTransform? framedTransform;

    /// <summary>X and Y shift the position; width and height are added to the size.</summary>
    internal Rect padding;

    public RectTransform rectTransform => Transform;

    public void Follow()
    {
        if (!framedTransform.Exists())
            return;
        rectTransform.Position = framedTransform.Position + new Vector2(padding.X, padding.Y);
        rectTransform.SizeDelta = new(framedTransform.Rect.Width + padding.Width, framedTransform.Rect.Height + padding.Height);
    }

    protected override void Update() => Follow();
}
