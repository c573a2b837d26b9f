namespace Trailvex.Engine;

public class Image : Graphic
{
    public Sprite? Sprite { get; set; }
    public ImageType Type { get; set; }
    public FillMethod Fill { get; set; }
    /// <summary>From 0 to 1; for <see cref="ImageType.Filled"/>.</summary>
    public float FillAmount { get; set; } = 1;
    public bool PreserveAspect { get; set; }
    /// <summary>The part of the picture that is shown; beyond 0 to 1 it repeats.</summary>
    public Rect UvRect { get; set; } = new(0, 0, 1, 1);
}
