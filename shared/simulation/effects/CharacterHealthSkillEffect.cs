/*
 * Holds the target, amount and interval as content; CharacterHealthEffectContext reads both values
 * through the skill as it runs, so they need not be constant.
 */
namespace OskelShared.Package.Simulation;

/// <summary>Periodically heals or damages the team or the enemy.</summary>
public class CharacterHealthSkillEffect : MessagedSkillEffect
{
    public enum Target { Team, Enemy }

    public Target EffectTarget;
    [SkillContext, NumericValue] public IValue? AmountValue;
    [SkillContext, NumericValue] public IValue? SecondsIntervalValue;

    public override IEffectContext CreateNewContext(SkillContext skillCtx) => new CharacterHealthEffectContext(skillCtx, this);
}
