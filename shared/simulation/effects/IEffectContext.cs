/*
 * Time drives an effect through Apply; it may have neither definition nor id.
 */
namespace OskelShared.Package.Simulation;

/// <summary>A running effect.</summary>
public interface IEffectContext
{
    Effect? BaseEffect { get; }
    string? EffectId { get; }
    void Apply(TimeSpan elapsedTime, IGameContext? gameContext);
}
