namespace Trailvex.Engine;

/// <summary>A named thing in a scene; what it does and shows is up to its components.</summary>
public sealed class SceneObject : EngineObject
{
    public SceneObject(string name, RectTransform? parent = null) => throw new NotImplementedException();
    public RectTransform Transform => throw new NotImplementedException();
    public bool ActiveSelf => throw new NotImplementedException();
    public bool ActiveInHierarchy => throw new NotImplementedException();
    public void SetActive(bool active) => throw new NotImplementedException();
    public string Tag { get; set; } = "";
    public int Layer { get; set; }
    public string Path => throw new NotImplementedException();
    public T AddComponent<T>() where T : Component, new() => throw new NotImplementedException();
    public T? GetComponent<T>() => throw new NotImplementedException();
    public T? GetComponentInParent<T>() => throw new NotImplementedException();
    public T? GetComponentInChildren<T>(bool includeInactive = false) => throw new NotImplementedException();
    public IReadOnlyList<T> GetComponentsInChildren<T>(bool includeInactive = false) => throw new NotImplementedException();
    public static SceneObject? Find(string name) => throw new NotImplementedException();
    public static SceneObject? FindByTag(string tag) => throw new NotImplementedException();
    public static T? FindAny<T>(bool includeInactive = false) => throw new NotImplementedException();
    public static IReadOnlyList<T> FindAll<T>(bool includeInactive = false) => throw new NotImplementedException();
    public static T Instantiate<T>(T template, RectTransform? parent = null, bool keepWorldPlacement = false) where T : Component => throw new NotImplementedException();
    public static void Destroy(EngineObject? o) => throw new NotImplementedException();
    public static void KeepAcrossScenes(SceneObject o) => throw new NotImplementedException();
    public static void SendText(string objectName, string method, string text) => throw new NotImplementedException();

    // What the transform and the layouts need of an object.

    /// <summary>Builds the look of this template again: a new dormant root with its view component.</summary>
    internal Func<Component>? Blueprint { get; set; }

    /// <summary>Puts a component made elsewhere on this object.</summary>
    internal void Attach(Component component) => throw new NotImplementedException();

    /// <summary>Called by the transform after it was hung under another parent: runs the callbacks that this brings.</summary>
    internal void ParentChanged(RectTransform? before) => throw new NotImplementedException();
}
