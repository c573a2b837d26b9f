using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Place, size and extras of an element. All return the element itself.</summary>
public static class ElementExtensions
{
    /// <summary>Sets a fixed size; 0 keeps the preferred size on that axis.</summary>
    public static E Size<E>(this E e, float width, float height) where E : Element
    {
        var element = e.Get<LayoutElement>();
        if (width > 0)
            element.PreferredWidth = element.MinWidth = width;
        if (height > 0)
            element.PreferredHeight = element.MinHeight = height;
        return e;
    }

    /// <summary>Takes a share of the spare space in its row or column.</summary>
    public static E Flex<E>(this E e, float share = 1) where E : Element
    {
        var element = e.Get<LayoutElement>();
        element.FlexibleWidth = element.FlexibleHeight = share;
        return e;
    }

    /// <summary>Stretches over its parent, inset by these distances, and is ignored by the parent's layout.</summary>
    public static E Fill<E>(this E e, float left = 0, float top = 0, float right = 0, float bottom = 0) where E : Element
    {
        e.Get<LayoutElement>().Ignore = true;
        var rect = e.Transform;
        (rect.AnchorMin, rect.AnchorMax, rect.FitsContent) = (Vector2.Zero, Vector2.One, false);
        (rect.OffsetMin, rect.OffsetMax) = (new(left, bottom), new(-right, -top));
        return e;
    }

    /// <summary>Anchors it to a point of its parent, offset right by <paramref name="x"/> and up by <paramref name="y"/>.</summary>
    public static E Place<E>(this E e, Align at, float x = 0, float y = 0) where E : Element
    {
        e.Get<LayoutElement>().Ignore = true;
        var rect = e.Transform;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = at.ToPivot();
        (rect.AnchoredPosition, rect.FitsContent) = (new(x, y), true);
        return e;
    }

    /// <summary>Sets the horizontal and vertical padding.</summary>
    public static E Padding<E>(this E e, float x, float y) where E : Element
    {
        if (e.Object.GetComponent<LayoutGroup>() is { } group)
            group.Padding = new((int)x, (int)x, (int)y, (int)y);
        else if (e.Object.GetComponent<Label>() is { } label)
            label.Inset = new(x, y);
        else if (e.Object.GetComponent<Image>() is { } image)
            image.Inset = new(x, y);
        else
            throw Misplaced(e, nameof(Padding), "a group, text or picture");
        return e;
    }

    public static E Gap<E>(this E e, float gap) where E : Element
    {
        switch (e.Object.GetComponent<LayoutGroup>())
        {
            case LineLayoutGroup line:
                line.Spacing = gap;
                break;
            case GridLayoutGroup grid:
                grid.Spacing = new(gap);
                break;
            default:
                throw Misplaced(e, nameof(Gap), "a row, column or grid");
        }
        return e;
    }

    /// <summary>Aligns the children, which keep their preferred size on the cross axis.</summary>
    public static E AlignTo<E>(this E e, Align children) where E : Element
    {
        var group = e.Object.GetComponent<LayoutGroup>() ?? throw Misplaced(e, nameof(AlignTo), "a group");
        group.ChildAlignment = children;
        if (group is HorizontalLayoutGroup row)
            row.ExpandHeight = false;
        else if (group is VerticalLayoutGroup column)
            column.ExpandWidth = false;
        else if (group is LayerLayoutGroup layer)
            layer.Expand = false;
        return e;
    }

    /// <summary>Sets the background.</summary>
    public static E Back<E>(this E e, ShapeStyle style) where E : Element
    {
        e.Get<Shape>().Style = style;
        return e;
    }

    /// <summary>Clips its children to its background shape.</summary>
    public static E Clip<E>(this E e) where E : Element
    {
        (e.Object.GetComponent<Shape>() ?? throw Misplaced(e, nameof(Clip), "an element with a background")).Mask = MaskMode.Inside;
        return e;
    }

    public static E Name<E>(this E e, string name) where E : Element
    {
        e.Object.Name = name;
        return e;
    }

    public static E Inactive<E>(this E e) where E : Element
    {
        e.Object.SetActive(false);
        return e;
    }

    /// <summary>Adds a component and stores it in a field of the view.</summary>
    public static E With<E, C>(this E e, out C component) where E : Element where C : Component, new()
    {
        component = e.Object.AddComponent<C>();
        return e;
    }

    /// <summary>Adds a component and sets it up.</summary>
    public static E With<E, C>(this E e, Action<C> set) where E : Element where C : Component, new()
    {
        set(e.Object.AddComponent<C>());
        return e;
    }

    /// <summary>The same element, typed by another of its components, which is added if missing.</summary>
    public static Element<C> To<C>(this Element e) where C : Component, new() => new(e.Object, e.Get<C>());

    /// <summary>Makes the whole element a button.</summary>
    public static E OnClick<E>(this E e, Action action) where E : Element
    {
        if (e.Object.GetComponent<Graphic>() == null)
            e.Back(new(Color.Clear));
        e.Get<Button>().OnClick.Bind(action);
        return e;
    }

    private static T Get<T>(this Element e) where T : Component, new() => e.Object.GetComponent<T>() ?? e.Object.AddComponent<T>();

    private static InvalidOperationException Misplaced(Element e, string what, string where) =>
        new($"{e.Object.Path} can't have {what}: only {where} can.");
}
