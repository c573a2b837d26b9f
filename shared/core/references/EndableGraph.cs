namespace OskelShared.Package.Core;

/// <summary>What the model knows of the graphs that missions name: they run, and they can be ended.</summary>
public abstract class EndableGraph : NodeGraph, IDisposable
{
    /// <summary>Ends the graph; a second call does nothing.</summary>
    public abstract void Dispose();
}
