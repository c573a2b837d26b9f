namespace Trailvex.Engine;

/// <summary>Layouts that are copied while the game runs.</summary>
public static partial class Ui
{
    /// <summary>The view's template, to instantiate later. It never becomes active.</summary>
    public static T Template<T>() where T : Component, ILayout<T>, new() => LayoutTemplates.Get<T>(typeof(T), T.Layout);

    /// <summary>A template of the view with a different layout.</summary>
    public static T Template<T>(Func<T, Element> otherLook) where T : Component, new() => LayoutTemplates.Get(otherLook, otherLook);

    /// <summary>Builds a template into an existing view, so that layouts can refer to each other cyclically.</summary>
    internal static void BuildTemplate<T>(T view, Func<T, Element> look) where T : Component, new()
    {
        var root = World.Current.Build(() => Build(view, look)).Object;
        root.Blueprint = () => World.Current.Build(() => Build(look)).Component;
    }
}
