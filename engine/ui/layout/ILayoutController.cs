namespace Trailvex.Engine;

/// <summary>Sets the rectangles of its children.</summary>
public interface ILayoutController
{
    void SetLayoutHorizontal();
    void SetLayoutVertical();
}
