using System.Reflection;

namespace Trailvex.Engine;

/// <summary>Instantiation, destruction and messages.</summary>
public sealed partial class SceneObject
{
    /// <summary>
    /// Makes a copy of a template: its layout runs again, and of the template's present state only the active flag counts.
    /// </summary>
    public static T Instantiate<T>(T template, RectTransform? parent = null, bool keepWorldPlacement = false) where T : Component
    {
        World.RequireMainThread();
        ArgumentNullException.ThrowIfNull(template);
        var source = template.SceneObject;
        if (source.Blueprint == null)
            throw new ArgumentException($"{source.Path} is no template: only what Ui.Template or an asset gives can be copied.", nameof(template));
        var view = source.Blueprint();
        var copy = view.SceneObject;
        copy.Name = source.Name + "(Clone)";
        copy.ActiveSelf = source.ActiveSelf;
        copy.Release(parent, keepWorldPlacement);
        return view as T ?? copy.GetComponent<T>()!;
    }

    /// <summary>Destroys an object with its descendants, or a single component, at the end of this frame.</summary>
    public static void Destroy(EngineObject? o)
    {
        if (o == null)
            return;
        World.RequireMainThread();
        if (o is RectTransform)
            throw new ArgumentException($"{o.Name} can't lose its {nameof(RectTransform)}: destroy the object.", nameof(o));
        if (o is not (Trailvex.Engine.SceneObject or Component))
            throw new ArgumentException($"{o.Name} is an asset: release it instead.", nameof(o));
        if (o.Exists())
            World.Current.Doom(o);
    }

    /// <summary>Moves an object out of its scene, so that it survives the scene's unloading.</summary>
    public static void KeepAcrossScenes(SceneObject o)
    {
        World.RequireMainThread();
        if (o.Parent != null)
            o.Transform.SetParent(null);
        o.EnterScene(World.Current.Kept);
    }

    /// <summary>Calls a method of an active object with a text; native plugins call back this way.</summary>
    public static void SendText(string objectName, string method, string text)
    {
        World.RequireMainThread();
        foreach (var component in Find(objectName)?.components.ToArray() ?? [])
        {
            if (component.GetType().GetMethod(method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [typeof(string)]) is not { } found)
                continue;
            Callback.Run(() => found.Invoke(component, BindingFlags.DoNotWrapExceptions, null, [text], null), component);
            return;
        }
        EngineLog.Write(LogKind.Warning, $"Nobody takes the text for {objectName}.{method}.");
    }

    /// <summary>Moves a newly built, dormant object into a scene and runs its callbacks.</summary>
    internal void Release(RectTransform? parent, bool keepWorldPlacement = false)
    {
        if (parent != null)
            Transform.SetParent(parent, keepWorldPlacement);
        else
            EnterScene(World.Current.BuildScene);
    }

    internal void DestroyNow()
    {
        if (IsDestroyed)
            return;
        ActiveSelf = false;
        RefreshActive();
        var all = new List<SceneObject>();
        CollectTree(all);
        foreach (var o in all)
            foreach (var component in o.components.ToArray())
                component.RunDestroy();
        foreach (var o in all)
            o.IsDestroyed = true;
        Siblings.Remove(this);
        scene = null;
        Parent = null;
    }

    private void CollectTree(List<SceneObject> all)
    {
        all.Add(this);
        foreach (var child in children)
            child.CollectTree(all);
    }
}
