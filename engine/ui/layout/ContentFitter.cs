namespace Trailvex.Engine;

/// <summary>Makes an object as large as its content wants.</summary>
public class ContentFitter : Component, ILayoutController
{
    public FitMode Horizontal { get; set; }
    public FitMode Vertical { get; set; }
    public void SetLayoutHorizontal() => throw new NotImplementedException();
    public void SetLayoutVertical() => throw new NotImplementedException();
}
