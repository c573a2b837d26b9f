namespace Trailvex.Engine;

/// <summary>Caches an object's layout and graphic components, and its last measured layout sizes.</summary>
internal sealed class ObjectParts
{
    public static readonly ObjectParts None = new([], null);

    private readonly LayoutInput[] inputs = new LayoutInput[2];
    private readonly int count;
    private readonly Component? last;

    private ObjectParts(IReadOnlyList<Component> components, Component? last)
    {
        count = components.Count;
        this.last = last;
        Graphics = Pick<Graphic>(components, static graphic => graphic switch { Shape => 0, Outline => 1, _ => 2 });
        Elements = Pick<ILayoutElement>(components, static _ => 0);
        Controllers = Pick<ILayoutController>(components, static controller => controller is ISelfController ? 0 : 1);
        foreach (var component in components)
        {
            if (component is CanvasGroup group)
                Group ??= group;
            else if (component is LayoutElement own)
                Own ??= own;
        }
        IsGroup = Controllers is [.., not ISelfController];
    }

    /// <summary>Back to front: a shape is the background of what else the object shows.</summary>
    public Graphic[] Graphics { get; }
    public CanvasGroup? Group { get; }
    public ILayoutElement[] Elements { get; }
    /// <summary>Those that set the object's own size come first.</summary>
    public ILayoutController[] Controllers { get; }
    public LayoutElement? Own { get; }
    /// <summary>Whether a layout controller places the object's children.</summary>
    public bool IsGroup { get; }
    /// <summary>Whether its layout element excludes it from the parent's layout.</summary>
    public bool IsOutside => Own is { Ignore: true };

    /// <summary>The cached parts; rebuilt when the object's components have changed.</summary>
    public ObjectParts For(SceneObject o)
    {
        var components = o.Components;
        if (components.Count == count && ReferenceEquals(components[^1], last))
            return this;
        var parts = new ObjectParts(components, components[^1]);
        inputs.CopyTo(parts.inputs, 0);
        return parts;
    }

    /// <summary>Whether its layout element sets a preferred size on this axis.</summary>
    public bool HasOwnSize(int axis) => Own is { Enabled: true } && (axis == 0 ? Own.PreferredWidth : Own.PreferredHeight) >= 0;

    public LayoutInput Input(int axis) => inputs[axis];

    /// <summary>Combines the layout sizes on one axis. The object's layout element overrides its content.</summary>
    public void Summarise(int axis)
    {
        float min = 0, preferred = 0, flexible = -1;
        foreach (var element in Elements)
        {
            if (ReferenceEquals(element, Own) || element is Component { Enabled: false })
                continue;
            min = Math.Max(min, axis == 0 ? element.MinWidth : element.MinHeight);
            preferred = Math.Max(preferred, axis == 0 ? element.PreferredWidth : element.PreferredHeight);
            flexible = Math.Max(flexible, axis == 0 ? element.FlexibleWidth : element.FlexibleHeight);
        }
        if (Own is { Enabled: true } own)
        {
            var (ownMin, ownPreferred, ownFlexible) = axis == 0
                ? (own.MinWidth, own.PreferredWidth, own.FlexibleWidth)
                : (own.MinHeight, own.PreferredHeight, own.FlexibleHeight);
            if (ownPreferred >= 0)
                (preferred, min, flexible) = (ownPreferred, Math.Min(min, ownPreferred), 0);
            if (ownMin >= 0)
                min = ownMin;
            if (ownFlexible >= 0)
                flexible = ownFlexible;
        }
        inputs[axis] = new(min, Math.Max(min, preferred), flexible);
    }

    /// <summary>The components of type <typeparamref name="T"/>, sorted by rank and then in order of adding.</summary>
    private static T[] Pick<T>(IReadOnlyList<Component> components, Func<T, int> rank) where T : class
    {
        var count = 0;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T)
                count++;
        if (count == 0)
            return [];
        var picked = new T[count];
        var next = 0;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not T part)
                continue;
            var place = next++;
            for (; place > 0 && rank(picked[place - 1]) > rank(part); place--)
                picked[place] = picked[place - 1];
            picked[place] = part;
        }
        return picked;
    }
}
