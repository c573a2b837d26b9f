namespace Trailvex.Engine;

/// <summary>The hierarchy. Game code changes it through the transform, which also updates positions.</summary>
public sealed partial class SceneObject
{
    private readonly List<SceneObject> children = [];
    private Scene? scene;

    internal SceneObject? Parent { get; private set; }
    internal IReadOnlyList<SceneObject> Children => children;

    /// <summary>The index among the parent's children, or among the roots of the scene.</summary>
    internal int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            if (!siblings.Remove(this))
                return;
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
        }
    }

    private Scene? Scene => Parent == null ? scene : Parent.Scene;
    private List<SceneObject> Siblings => Parent != null ? Parent.children : scene?.Roots ?? [];

    /// <summary>
    /// Makes it the last child of <paramref name="parent"/>, or a root of its scene for null. Callbacks are deferred to <see cref="RefreshActive"/>,
    /// after the position is updated.
    /// </summary>
    internal void MoveUnder(SceneObject? parent)
    {
        World.RequireMainThread();
        if (IsDestroyed || parent == Parent)
            return;
        if (parent == null)
        {
            BecomeRoot(Scene!);
            return;
        }
        if (parent.IsDestroyed)
            return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this)
                throw new ArgumentException($"{Path} can't hang below itself, under {parent.Path}.", nameof(parent));
        Siblings.Remove(this);
        scene = null;
        Parent = parent;
        parent.children.Add(this);
    }

    /// <summary>Makes it a root of this scene.</summary>
    internal void EnterScene(Scene next)
    {
        if (IsDestroyed)
            return;
        BecomeRoot(next);
        RefreshActive();
    }

    /// <summary>Updates the active state of the subtree after activation or reparenting: parents before children, components in order of adding.</summary>
    internal void RefreshActive()
    {
        var changed = new List<SceneObject>();
        Spread(Parent?.ActiveInHierarchy ?? scene is { IsLive: true }, changed);
        foreach (var o in changed)
            for (var i = 0; i < o.components.Count; i++)
                o.components[i].Refresh();
    }

    private void BecomeRoot(Scene next)
    {
        Siblings.Remove(this);
        Parent = null;
        scene = next;
        next.Roots.Add(this);
    }

    private void Spread(bool above, List<SceneObject> changed)
    {
        var active = above && ActiveSelf;
        if (active == ActiveInHierarchy)
            return;
        ActiveInHierarchy = active;
        changed.Add(this);
        foreach (var child in children)
            child.Spread(active, changed);
    }
}
