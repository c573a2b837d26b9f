namespace Trailvex.Engine;

/// <summary>
/// Assets that are no files: the layouts written in C#. Every class that derives from it is found by itself; it
/// needs a constructor without parameters.
/// </summary>
public abstract class TemplateSource
{
    public abstract IEnumerable<string> AssetIds { get; }

    /// <summary>The view type of an id, or none when it names no layout.</summary>
    public abstract Type? TypeOf(string assetId);

    /// <summary>The template's view component: the same object at every call.</summary>
    public abstract Component Get(string assetId);
}
