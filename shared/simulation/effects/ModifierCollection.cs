namespace OskelShared.Package.Simulation;

/// <summary>The modifiers of one value, in the order in which they were added.</summary>
public class ModifierCollection<Tvalue>
{
    private readonly List<IModifierContext<Tvalue>> modifiers = [];

    public int Count => modifiers.Count;

    /// <summary>Each modifier sees the old value and the new one as the modifiers before it have left it.</summary>
    public void ApplyModifiers(Tvalue oldValue, ref Tvalue newValue)
    {
        if (modifiers.Count == 0)
            return;
        using var current = new Snapshot<IModifierContext<Tvalue>>(modifiers);
        foreach (var modifier in current.Items)
            modifier.Apply(oldValue, ref newValue);
    }

    public void AddModifier(IModifierContext<Tvalue> modifierCtx)
    {
        modifiers.Add(modifierCtx);
        if (modifierCtx is ISkillEffectContext effectCtx)
            effectCtx.BaseEffect?.OnEffectStarted?.Fire(effectCtx);
    }

    public void AddModifier(Modifier<Tvalue> modifier, SkillContext skillCtx)
    {
        if (modifier.CreateModifierContext(skillCtx) is { } modifierCtx)
            AddModifier(modifierCtx);
    }

    public void RemoveModifier(IModifierContext<Tvalue> modifierCtx)
    {
        modifiers.RemoveSame(modifierCtx);
        if (modifierCtx is ISkillEffectContext effectCtx)
            effectCtx.BaseEffect?.OnEffectStopped?.Fire(effectCtx);
    }

    public void RemoveModifier(Modifier<Tvalue> modifier) => RemoveModifier(modifier, null);

    /// <summary>Removes the one that the skill has added; without one, the first that any skill has.</summary>
    public void RemoveModifier(Modifier<Tvalue> modifier, SkillContext? skillCtx)
    {
        var found = modifiers.FindAll(modifierCtx => modifierCtx.BaseEffect == modifier);
        if (found.Count > 0)
            RemoveModifier(found.Find(modifierCtx => (modifierCtx as ISkillEffectContext)?.SkillCtx == skillCtx) ?? found[0]);
    }
}
