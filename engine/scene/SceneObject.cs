namespace Trailvex.Engine;

/// <summary>A named node of a scene's hierarchy, whose components give it behaviour and appearance.</summary>
public sealed partial class SceneObject : EngineObject
{
    private readonly List<Component> components = [];

    /// <summary>Without a parent it belongs to the active scene.</summary>
    public SceneObject(string name, RectTransform? parent = null)
    {
        World.RequireMainThread();
        ArgumentNullException.ThrowIfNull(name);
        Name = name;
        Transform = new();
        Attach(Transform);
        if (parent == null)
            EnterScene(World.Current.BuildScene);
        else
            Transform.SetParent(parent, keepWorldPlacement: false);
    }

    public RectTransform Transform { get; }

    /// <summary>The object's own active flag; an ancestor may still be inactive.</summary>
    public bool ActiveSelf { get; private set; } = true;

    public bool ActiveInHierarchy { get; private set; }
    public string Tag { get; set; } = "";
    public int Layer { get; set; }

    /// <summary>The names from the scene's root down to this one: "World/Main/Home".</summary>
    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";

    internal bool IsDestroyed { get; private set; }
    internal IReadOnlyList<Component> Components => components;

    /// <summary>Rebuilds this template's layout as a new dormant root and returns its view component.</summary>
    internal Func<Component>? Blueprint { get; set; }

    public void SetActive(bool active)
    {
        World.RequireMainThread();
        if (IsDestroyed || ActiveSelf == active)
            return;
        ActiveSelf = active;
        RefreshActive();
    }

    public T AddComponent<T>() where T : Component, new()
    {
        World.RequireMainThread();
        var component = new T();
        Attach(component);
        return component;
    }

    /// <summary>Attaches an already constructed component to this object.</summary>
    internal void Attach(Component component)
    {
        if (component is RectTransform && components.Count > 0)
            throw new ArgumentException($"{Path} has its {nameof(RectTransform)} already.");
        component.Join(this);
        if (IsDestroyed)
            return;
        components.Add(component);
        component.Refresh();
    }

    internal void Remove(Component component) => components.Remove(component);
}
