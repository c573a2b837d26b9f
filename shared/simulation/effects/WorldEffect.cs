namespace OskelShared.Package.Simulation;

/// <summary>An effect on the whole battle.</summary>
public class WorldEffect : Effect
{
    /// <summary>The effect at work; none for a kind that has nothing to run.</summary>
    public virtual IEffectContext? CreateNewContext() => null;
}
