namespace OskelShared.Package.Simulation;

/// <summary>An attached modifier: it may change a new value before it is stored.</summary>
public interface IModifierContext<Tvalue> : IEffectContext
{
    void Apply(Tvalue oldValue, ref Tvalue newValue);
}
