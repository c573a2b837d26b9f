namespace Trailvex.Engine;

/// <summary>Keeps the proportions of an object.</summary>
public class AspectFitter : Component, ILayoutController
{
    public AspectMode Mode { get; set; }
    /// <summary>Width divided by height.</summary>
    public float Ratio { get; set; } = 1;
    public void SetLayoutHorizontal() => throw new NotImplementedException();
    public void SetLayoutVertical() => throw new NotImplementedException();
}
