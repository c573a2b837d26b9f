/*
 * Sets a layer on an object and, by recursion, on all its descendants, and fetches a component,
 * adding one only when the object has none.
 */
namespace Trailvex.Client.UI;

public static class SceneObjectExt
{
    public static void SetLayerRecursively(this SceneObject o, int layer)
    {
        o.Layer = layer;
        for (var i = 0; i < o.Transform.ChildCount; i++)
            o.Transform.GetChild(i).SceneObject.SetLayerRecursively(layer);
    }

    public static T GetOrAddComponent<T>(this SceneObject o) where T : Component, new() => o.GetComponent<T>() ?? o.AddComponent<T>();
}
