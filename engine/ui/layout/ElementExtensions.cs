using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Place, size and extras of an element. All return the element itself.</summary>
public static class ElementExtensions
{
    /// <summary>0 keeps the preferred size.</summary>
    public static E Size<E>(this E e, float width, float height) where E : Element => throw new NotImplementedException();
    /// <summary>Takes spare room in its row or column.</summary>
    public static E Flex<E>(this E e, float share = 1) where E : Element => throw new NotImplementedException();
    /// <summary>Covers its parent up to these distances from the edges, whatever else lies in it.</summary>
    public static E Fill<E>(this E e, float left = 0, float top = 0, float right = 0, float bottom = 0) where E : Element => throw new NotImplementedException();
    /// <summary>Pinned to a place of its parent, moved right by <paramref name="x"/> and up by <paramref name="y"/>.</summary>
    public static E Place<E>(this E e, Align at, float x = 0, float y = 0) where E : Element => throw new NotImplementedException();
    public static E Padding<E>(this E e, float x, float y) where E : Element => throw new NotImplementedException();
    public static E Gap<E>(this E e, float gap) where E : Element => throw new NotImplementedException();
    public static E AlignTo<E>(this E e, Align children) where E : Element => throw new NotImplementedException();
    /// <summary>Sets the background.</summary>
    public static E Back<E>(this E e, ShapeStyle style) where E : Element => throw new NotImplementedException();
    public static E Name<E>(this E e, string name) where E : Element => throw new NotImplementedException();
    public static E Inactive<E>(this E e) where E : Element => throw new NotImplementedException();
    /// <summary>Adds a component and stores it in a field of the view.</summary>
    public static E With<E, C>(this E e, out C component) where E : Element where C : Component, new() => throw new NotImplementedException();
    /// <summary>Adds a component and sets it up.</summary>
    public static E With<E, C>(this E e, Action<C> set) where E : Element where C : Component, new() => throw new NotImplementedException();
    public static E OnClick<E>(this E e, Action action) where E : Element => throw new NotImplementedException();
}
