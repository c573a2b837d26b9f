namespace OskelShared.Package.Simulation;

/// <summary>A modifier at work: it may rewrite a new value before it is stored.</summary>
public interface IModifierContext<Tvalue> : IEffectContext
{
    void Apply(Tvalue oldValue, ref Tvalue newValue);
}
