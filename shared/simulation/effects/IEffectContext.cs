namespace OskelShared.Package.Simulation;

/// <summary>An effect at work.</summary>
public interface IEffectContext
{
    Effect? BaseEffect { get; }
    string? EffectId { get; }
    void Apply(TimeSpan elapsedTime, IGameContext? gameContext);
}
