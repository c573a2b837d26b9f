namespace Trailvex.Engine;

/// <summary>Parent and children. Later siblings are drawn above earlier ones.</summary>
public sealed partial class RectTransform
{
    public RectTransform? Parent => SceneObject.Parent?.Transform;

    /// <summary>The index among the parent's children; clamped when set.</summary>
    public int SiblingIndex
    {
        get => SceneObject.SiblingIndex;
        set
        {
            SceneObject.SiblingIndex = value;
            Moved();
            LayoutPass.MarkDirty(this);
        }
    }

    public int ChildCount => SceneObject.Children.Count;

    /// <summary>Includes inactive children.</summary>
    public RectTransform GetChild(int index) => SceneObject.Children[index].Transform;

    /// <summary>Finds a descendant by a path such as "a/b", including inactive objects. Null when there is none.</summary>
    public RectTransform? Find(string path)
    {
        var found = this;
        foreach (var name in path.Split('/'))
        {
            found = found.SceneObject.Children.FirstOrDefault(child => child.Name == name)?.Transform;
            if (found == null)
                return null;
        }
        return found;
    }

    /// <summary>
    /// Becomes the parent's last child. Without <paramref name="keepWorldPlacement"/> it keeps its anchors and offsets, and so moves with the new
    /// parent.
    /// </summary>
    public void SetParent(RectTransform? parent, bool keepWorldPlacement = true)
    {
        var (place, scale, turn) = keepWorldPlacement ? (Position, LossyScale, WorldRotation) : default;
        var before = Parent;
        SceneObject.MoveUnder(parent?.SceneObject);
        if (before == parent)
            return;
        if (before != null)
            LayoutPass.MarkDirty(before);
        if (keepWorldPlacement)
        {
            var above = parent?.LossyScale ?? System.Numerics.Vector2.One;
            if (above is { X: not 0, Y: not 0 })
                LocalScale = scale / above;
            Rotation = turn - (parent?.WorldRotation ?? 0);
            Position = place;
        }
        Moved();
        CheckSize();
        LayoutPass.MarkDirty(this);
        SceneObject.RefreshActive();
    }

    private float WorldRotation => rotation + (Parent?.WorldRotation ?? 0);
}
