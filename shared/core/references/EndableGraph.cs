namespace OskelShared.Package.Core;

/// <summary>A graph that a mission runs, as the model sees it: it can only be ended.</summary>
public abstract class EndableGraph : NodeGraph, IDisposable
{
    /// <summary>Ends the graph; a second call does nothing.</summary>
    public abstract void Dispose();
}
