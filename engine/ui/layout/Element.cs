namespace Trailvex.Engine;

/// <summary>One object of a layout while it is being written down.</summary>
public class Element
{
    internal Element(SceneObject sceneObject) => Object = sceneObject;

    public SceneObject Object { get; }
    public RectTransform Transform => Object.Transform;
}
