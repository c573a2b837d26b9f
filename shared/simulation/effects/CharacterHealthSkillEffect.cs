namespace OskelShared.Package.Simulation;

/// <summary>Heals or hurts the team or the enemy again and again.</summary>
public class CharacterHealthSkillEffect : MessagedSkillEffect
{
    public enum Target { Team, Enemy }

    public Target EffectTarget;
    [SkillContext, NumericValue] public IValue? AmountValue;
    [SkillContext, NumericValue] public IValue? SecondsIntervalValue;

    public override IEffectContext CreateNewContext(SkillContext skillCtx) => new CharacterHealthEffectContext(skillCtx, this);
}
