using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public abstract class ModifierContext<Teffect, Tvalue> : EffectContext<Teffect>, IModifierContext<Tvalue>, ISkillEffectContext where Teffect : Effect
{
    protected ModifierContext() { }
    protected ModifierContext(Teffect effect, SkillContext skillCtx) : base(effect) => SkillCtx = skillCtx;

    [JsonIgnore] public SkillContext SkillCtx { get; private set; } = null!;

    /// <summary>Does nothing: a modifier acts when its value changes, not as time passes.</summary>
    public override void Apply(TimeSpan elapsedTime, IGameContext? gameContext) { }

    public abstract void Apply(Tvalue oldValue, ref Tvalue newValue);
}
