namespace Trailvex.Engine;

/// <summary>A view with a layout: a tree of elements that stores its parts in the view's fields.</summary>
public interface ILayout<T> where T : Component
{
    static abstract Element Layout(T view);
}
