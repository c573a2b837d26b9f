namespace Trailvex.Engine;

/// <summary>Provides the layouts written in C# as assets. Subclasses are discovered by reflection and need a parameterless constructor.</summary>
public abstract class TemplateSource
{
    public abstract IEnumerable<string> AssetIds { get; }

    /// <summary>The view type for an id; null when the id names no layout.</summary>
    public abstract Type? TypeOf(string assetId);

    /// <summary>The template's view component: the same object at every call.</summary>
    public abstract Component Get(string assetId);
}
