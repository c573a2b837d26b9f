namespace Trailvex.Engine;

/// <summary>Finding components and objects.</summary>
public sealed partial class SceneObject
{
    /// <summary>The first matching component, in order of adding; <typeparamref name="T"/> may be an interface.</summary>
    public T? GetComponent<T>()
    {
        foreach (var component in components)
            if (component is T found)
                return found;
        return default;
    }

    /// <summary>Searches this object, then its ancestors.</summary>
    public T? GetComponentInParent<T>()
    {
        for (var o = this; o != null; o = o.Parent)
            if (o.GetComponent<T>() is { } found)
                return found;
        return default;
    }

    /// <summary>Searches this object, then its descendants depth first.</summary>
    public T? GetComponentInChildren<T>(bool includeInactive = false)
    {
        if (!includeInactive && !ActiveInHierarchy)
            return default;
        if (GetComponent<T>() is { } own)
            return own;
        foreach (var child in children)
            if (child.GetComponentInChildren<T>(includeInactive) is { } found)
                return found;
        return default;
    }

    public IReadOnlyList<T> GetComponentsInChildren<T>(bool includeInactive = false)
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    /// <summary>Searches the active objects of all scenes; null when none has that name.</summary>
    public static SceneObject? Find(string name) => FirstActiveOfAll(o => o.Name == name);

    /// <summary>Searches the active objects of all scenes; null when none has that tag.</summary>
    public static SceneObject? FindByTag(string tag) => FirstActiveOfAll(o => o.Tag == tag);

    public static T? FindAny<T>(bool includeInactive = false)
    {
        foreach (var root in World.Current.Roots)
            if (root.GetComponentInChildren<T>(includeInactive) is { } found)
                return found;
        return default;
    }

    public static IReadOnlyList<T> FindAll<T>(bool includeInactive = false)
    {
        var found = new List<T>();
        foreach (var root in World.Current.Roots)
            root.Collect(found, includeInactive);
        return found;
    }

    private static SceneObject? FirstActiveOfAll(Predicate<SceneObject> fits)
    {
        foreach (var root in World.Current.Roots)
            if (root.FirstActive(fits) is { } found)
                return found;
        return null;
    }

    private SceneObject? FirstActive(Predicate<SceneObject> fits)
    {
        if (!ActiveInHierarchy)
            return null;
        if (fits(this))
            return this;
        foreach (var child in children)
            if (child.FirstActive(fits) is { } found)
                return found;
        return null;
    }

    private void Collect<T>(List<T> found, bool includeInactive)
    {
        if (!includeInactive && !ActiveInHierarchy)
            return;
        foreach (var component in components)
            if (component is T fitting)
                found.Add(fitting);
        foreach (var child in children)
            child.Collect(found, includeInactive);
    }
}
