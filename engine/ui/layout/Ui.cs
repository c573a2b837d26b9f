using System.Numerics;

namespace Trailvex.Engine;

/// <summary>
/// The builders for layouts. An element outside any row, column or layer takes its preferred size and is positioned with
/// <see cref="ElementExtensions"/>.
/// </summary>
public static partial class Ui
{
    /// <summary>Stacks the children; each fills the layer unless it has its own size or position.</summary>
    public static Element Layer(params Element[] children) => Group<LayerLayoutGroup>("Layer", children);

    /// <summary>Lays out the children from left to right, stretched to the row's height.</summary>
    public static Element Row(params Element[] children)
    {
        var row = Group<HorizontalLayoutGroup>("Row", children);
        (row.Component.ExpandHeight, row.Component.ChildAlignment) = (true, Align.Left);
        foreach (var child in children)
        {
            // A column in a row is centred vertically, unless it has its own alignment.
            if (child.Object.GetComponent<VerticalLayoutGroup>() is { ExpandWidth: true, ChildAlignment: Align.TopLeft } column)
                column.ChildAlignment = Align.Left;
        }
        return row;
    }

    /// <summary>Lays out the children from top to bottom, stretched to the column's width.</summary>
    public static Element Column(params Element[] children)
    {
        var column = Group<VerticalLayoutGroup>("Column", children);
        column.Component.ExpandWidth = true;
        return column;
    }

    /// <summary>A grid with a fixed column count. A cell width of 0 divides the grid's width among the columns.</summary>
    public static Element Grid(int columns, Vector2 cell, params Element[] children)
    {
        var grid = Group<GridLayoutGroup>("Grid", children);
        (grid.Component.Constraint, grid.Component.ConstraintCount, grid.Component.CellSize) = (GridConstraint.FixedColumnCount, columns, cell);
        return grid;
    }

    /// <summary>A gap; 0 takes all remaining room.</summary>
    public static Element Space(float size = 0) => New<Spacer>("Space").Set(space => space.Size = size);

    public static Element<Shape> Shape(ShapeStyle style) => New<Shape>("Shape").Set(shape => shape.Style = style);

    /// <summary>Keeps the picture's proportions.</summary>
    public static Element<Image> Image(string? spriteId = null) => New<Image>("Image").Set(image =>
    {
        image.Sprite = spriteId == null ? null : Assets.Get<Sprite>(spriteId);
        image.PreserveAspect = true;
    });

    public static Element<Label> Text(string text, TextStyle style) => New<Label>("Text").Set(label => (label.Style, label.Text) = (style, text));

    /// <summary>Embeds another view's layout.</summary>
    public static Element<T> Make<T>() where T : Component, ILayout<T>, new() => Build<T>(T.Layout);

    internal static Element<T> New<T>(string name) where T : Component, new()
    {
        var o = new SceneObject(name);
        o.Transform.FitsContent = true;
        return new(o, o.AddComponent<T>());
    }

    /// <summary>Adds the children to the parent, in order.</summary>
    internal static E Adopt<E>(E parent, IEnumerable<Element> children) where E : Element
    {
        foreach (var child in children)
            child.Transform.SetParent(parent.Transform, keepWorldPlacement: false);
        return parent;
    }

    private static Element<T> Group<T>(string name, Element[] children) where T : LayoutGroup, new() => Adopt(New<T>(name), children);

    /// <summary>The view is the last component added to its layout's root, so that its callbacks find all the others.</summary>
    private static Element<T> Build<T>(Func<T, Element> look) where T : Component, new() => Build(new T(), look);

    private static Element<T> Build<T>(T view, Func<T, Element> look) where T : Component
    {
        var root = look(view) ?? throw new InvalidOperationException($"The layout of {typeof(T).Name} returns nothing.");
        root.Object.Attach(view);
        if (root.HasDefaultName)
            root.Name(LayoutTemplates.NameOf(typeof(T)));
        return new(root.Object, view);
    }
}
