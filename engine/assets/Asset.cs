namespace Trailvex.Engine;

/// <summary>An authored object: a file below <c>content/</c>, or one made by code.</summary>
public abstract class Asset : EngineObject
{
    /// <summary>The path below <c>content/</c> without the extension; empty when created by code.</summary>
    public string AssetId { get; internal set; } = "";

    /// <summary>Called on each load, after the fields are filled. Reset runtime state here.</summary>
    protected virtual void OnEnable() { }

    /// <summary>Called when the last user has released the asset, and at the end of the program.</summary>
    protected virtual void OnDisable() { }

    /// <summary>Called at the end of the program.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>Completes an engine asset once all fields are filled; problems are reported with member and entry.</summary>
    internal virtual void Complete(Action<string, int, string> report) { }

    internal void Enable() => Callback.Run(OnEnable, this);
    internal void Disable() => Callback.Run(OnDisable, this);
    internal void Destroy() => Callback.Run(OnDestroy, this);
}
