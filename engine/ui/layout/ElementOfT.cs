namespace Trailvex.Engine;

/// <summary>An element typed by its main component.</summary>
public class Element<T> : Element where T : Component
{
    internal Element(SceneObject sceneObject, T component) : base(sceneObject) => Component = component;

    public T Component { get; }

    /// <summary>Stores the component in a field of the view.</summary>
    public Element<T> As(out T field)
    {
        field = Component;
        return this;
    }

    public Element<T> Set(Action<T> set)
    {
        set(Component);
        return this;
    }
}
