using System.Numerics;

namespace Trailvex.Engine;

/// <summary>The surface that the objects below it are drawn on.</summary>
public class Canvas : Component
{
    /// <summary>The topmost canvas above this one, or itself.</summary>
    public Canvas Root
    {
        get
        {
            var root = this;
            for (var above = Transform.Parent; above != null; above = above.Parent)
                root = above.GetComponent<Canvas>() ?? root;
            return root;
        }
    }

    /// <summary>Its box on the screen, in pixels.</summary>
    public Rect PixelRect
    {
        get
        {
            Span<Vector2> corners = stackalloc Vector2[4];
            Transform.GetWorldCorners(corners);
            return Rect.FromCorners(Transform.ToScreen(corners[0]), Transform.ToScreen(corners[2]));
        }
    }

    /// <summary>Pixels per unit.</summary>
    public float ScaleFactor => UiFrame.Scale;

    /// <summary>Among its siblings, higher ones are drawn above the others.</summary>
    public int SortingOrder { get => Transform.SortingOrder; set => Transform.SortingOrder = value; }

    /// <summary>Brings all layout up to date at once.</summary>
    public static void ForceUpdate() => LayoutPass.Run();
}
