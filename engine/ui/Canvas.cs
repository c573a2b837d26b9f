namespace Trailvex.Engine;

/// <summary>The surface that the objects below it are drawn on.</summary>
public class Canvas : Component
{
    /// <summary>The topmost canvas above this one, or itself.</summary>
    public Canvas Root => throw new NotImplementedException();
    public Rect PixelRect => throw new NotImplementedException();
    /// <summary>Pixels for one unit.</summary>
    public float ScaleFactor => throw new NotImplementedException();
    /// <summary>Higher ones are drawn above the others.</summary>
    public int SortingOrder { get; set; }
    /// <summary>Brings all layout up to date at once.</summary>
    public static void ForceUpdate() => throw new NotImplementedException();
}
