namespace Trailvex.Engine;

/// <summary>An authored object: a file below <c>content/</c>, or one made by code.</summary>
public abstract class Asset : EngineObject
{
    /// <summary>The path below <c>content/</c> without the ending; empty when made by code.</summary>
    public string AssetId { get; internal set; } = "";

    protected virtual void OnEnable() { }
    protected virtual void OnDisable() { }
    protected virtual void OnDestroy() { }
}
