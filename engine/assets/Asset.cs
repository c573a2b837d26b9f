namespace Trailvex.Engine;

/// <summary>An authored object: a file below <c>content/</c>, or one made by code.</summary>
public abstract class Asset : EngineObject
{
    /// <summary>The path below <c>content/</c> without the ending; empty when made by code.</summary>
    public string AssetId { get; internal set; } = "";

    /// <summary>On each real load, after the fields are filled: runtime state starts afresh here.</summary>
    protected virtual void OnEnable() { }

    /// <summary>When the last user has released it, and at the end of the program.</summary>
    protected virtual void OnDisable() { }

    /// <summary>At the end of the program.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>Completes an engine asset once all fields are filled; problems are reported with member and entry.</summary>
    internal virtual void Complete(Action<string, int, string> report) { }

    internal void Enable() => Callback.Run(OnEnable, this);
    internal void Disable() => Callback.Run(OnDisable, this);
    internal void Destroy() => Callback.Run(OnDestroy, this);
}
