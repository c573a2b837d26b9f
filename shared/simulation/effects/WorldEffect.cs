namespace OskelShared.Package.Simulation;

/// <summary>An effect on the whole battle.</summary>
public class WorldEffect : Effect
{
    /// <summary>Creates the running effect; null for a type without behaviour.</summary>
    public virtual IEffectContext? CreateNewContext() => null;
}
