namespace Trailvex.Engine;

/// <summary>A view that brings its look: a tree of elements that stores its parts in the view's fields.</summary>
public interface ILayout<T> where T : Component
{
    static abstract Element Layout(T view);
}
