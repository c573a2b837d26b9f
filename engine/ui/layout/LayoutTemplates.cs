/*
 * Finds the view classes marked as templates and maps their asset ids to types, scanning once on
 * first use. The generic Get builds a view for a key on first request and returns the same
 * instance until the current world changes. The asset lookup reaches templates by calling
 * Ui.Template with the type registered for the id.
 */
using System.Reflection;

namespace Trailvex.Engine;

/// <summary>One template for each view with a layout; those with a <see cref="TemplateAttribute"/> are assets.</summary>
internal sealed class LayoutTemplates : TemplateSource
{
    private static readonly Lazy<Dictionary<string, Type>> marked = new(FindMarked);
    private static readonly Dictionary<object, Component> built = [];
    private static World? builtIn;

    public override IEnumerable<string> AssetIds => marked.Value.Keys;

    public override Type? TypeOf(string assetId) => marked.Value.GetValueOrDefault(assetId);

    /// <summary>
    /// Reflection is needed because the view type is known only at run time. An unknown id throws
    /// here, whereas TypeOf returns null. DoNotWrapExceptions lets a builder's own exception
    /// through unchanged.
    /// </summary>
    public override Component Get(string assetId) =>
        (Component)typeof(Ui).GetMethod(nameof(Ui.Template), 1, [])!.MakeGenericMethod(marked.Value[assetId])
            .Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null)!;

    public static T Get<T>(object key, Func<T, Element> look) where T : Component, new()
    {
        World.RequireMainThread();
        // Views built in another world must not be reused, so a new world empties the cache.
        if (builtIn != World.Current)
        {
            built.Clear();
            builtIn = World.Current;
        }
        if (built.TryGetValue(key, out var known))
            return (T)known;
        var view = new T();
        // Registered before building, so a layout that asks for its own key gets this unfinished
        // view instead of recursing without end.
        built[key] = view;
        try
        {
            Ui.BuildTemplate(view, look);
        }
        catch
        {
            // A failed build leaves no entry, so the next request tries again.
            built.Remove(key);
            throw;
        }
        return view;
    }

    /// <summary>The last part of the view's asset id, or the name of its class.</summary>
    public static string NameOf(Type view) =>
        view.GetCustomAttribute<TemplateAttribute>() is { } mark ? mark.AssetId[(mark.AssetId.LastIndexOf('/') + 1)..] : view.Name;

    private static Dictionary<string, Type> FindMarked()
    {
        var found = new Dictionary<string, Type>();
        foreach (var (type, mark) in GameAssemblies.TypesMarked<TemplateAttribute>())
            if (!found.TryAdd(mark.AssetId, type))
                throw new InvalidOperationException($"Two views are the template {mark.AssetId}: {found[mark.AssetId]} and {type}.");
        return found;
    }
}
