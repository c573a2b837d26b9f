/*
 * Ties a running effect to its definition through one content link, which Effect and EffectId both
 * read and write. Subclasses supply Apply.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A running effect. Two contexts of the same effect are equal.</summary>
public abstract class EffectContext<T> : IEffectContext where T : Effect
{
    private ContentLink<T> internalEffect;

    protected EffectContext() { }
    protected EffectContext(T effect) => Effect = effect;

    /// <summary>
    /// Left out of JSON, where EffectId stands for the link.
    /// </summary>
    [JsonIgnore]
    public T? Effect
    {
        get => internalEffect.Content;
        set => internalEffect.Content = value;
    }

    public virtual string? EffectId
    {
        get => internalEffect.Id;
        set => internalEffect.Id = value;
    }

    [JsonIgnore] public virtual Effect? BaseEffect => Effect;

    public abstract void Apply(TimeSpan elapsedTime, IGameContext? gameContext);

    public override bool Equals(object? obj) => obj is EffectContext<T> other && Effect == other.Effect;
    /// <summary>
    /// Built from the effect alone to agree with Equals; contexts without an effect are equal and
    /// share 0.
    /// </summary>
    public override int GetHashCode() => Effect?.GetHashCode() ?? 0;
}
