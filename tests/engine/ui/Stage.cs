namespace Trailvex.Engine.Tests;

/// <summary>Puts elements on the screen without a view around them.</summary>
internal static class Stage
{
    public static E Show<E>(Func<E> build) where E : Element
    {
        var element = World.Current.Build(build);
        element.Object.Release(null);
        UiFrame.Layout();
        return element;
    }

    /// <summary>Shows the content on a full-screen background.</summary>
    public static Element Page(Func<Element> content) => Show(() => Ui.Layer(Ui.Shape(new(SampleLook.Paper)).Fill(), content()).Fill());

    public static E Holding<E>(this E e, params Element[] children) where E : Element => Ui.Adopt(e, children);
}
