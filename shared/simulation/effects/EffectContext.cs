using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>An effect at work. Two runs of the same effect are equal.</summary>
public abstract class EffectContext<T> : IEffectContext where T : Effect
{
    private T? effect;
    private string? effectId;

    protected EffectContext() { }
    protected EffectContext(T effect) => Effect = effect;

    [JsonIgnore]
    public T? Effect
    {
        get => effect;
        set
        {
            effect = value;
            effectId = value?.Id;
        }
    }

    public virtual string? EffectId
    {
        get => effectId;
        set
        {
            effectId = value;
            effect = SharedGameDataControllerProvider.Instance.Get<T>(value);
        }
    }

    [JsonIgnore] public virtual Effect? BaseEffect => effect;

    public abstract void Apply(TimeSpan elapsedTime, IGameContext? gameContext);

    public override bool Equals(object? obj) => obj is EffectContext<T> other && effect == other.effect;
    public override int GetHashCode() => effect?.GetHashCode() ?? 0;
}
