namespace Trailvex.Engine;

/// <summary>Nodes joined by ports. The file lists connections as <c>"tick.Output -> post.Input"</c>.</summary>
public abstract class NodeGraph : Asset
{
    [field: Authored]
    public IReadOnlyList<Node> Nodes { get; private set; } = [];

    /// <summary>Called after loading and by the content check.</summary>
    protected virtual void OnValidate() { }
}
