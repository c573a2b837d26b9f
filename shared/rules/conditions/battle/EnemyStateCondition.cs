namespace OskelShared.Package.Rules;

/// <summary>Whether any character of the battle does what enemies do, or whether none does.</summary>
public abstract class EnemyStateCondition : Condition,
    ITestedIn<IGameContext>,
    ITestedIn<ISkillEffectContext>,
    ITestedIn<SkillContext>,
    ITestedIn<ObjectiveContext>,
    ITestedIn<ExpositionObjectiveContext>
{
    /// <summary>Whether it should be so.</summary>
    protected abstract bool Wanted { get; }

    /// <summary>Says what is wanted; the answer takes the place in braces.</summary>
    protected abstract string Explanation { get; }

    protected abstract bool Applies(ICharacterContext character);

    protected internal sealed override bool Test<C>(C context, int decisionId)
    {
        var met = (ContextOwners.GameOf(context)?.Characters.Exists(Applies) ?? false) == Wanted;
        Tracelog.Current.AddDecisionExplanation(decisionId, Explanation, met.ToString());
        return met;
    }
}
