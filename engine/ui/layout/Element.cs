/*
 * Wraps a scene object and remembers its name at construction, so that HasDefaultName can tell
 * whether it has been renamed since.
 */
namespace Trailvex.Engine;

/// <summary>One object of a layout under construction.</summary>
public class Element
{
    private readonly string firstName;

    internal Element(SceneObject sceneObject)
    {
        Object = sceneObject;
        firstName = sceneObject.Name;
    }

    public SceneObject Object { get; }
    public RectTransform Transform => Object.Transform;

    internal bool HasDefaultName => Object.Name == firstName;
}
