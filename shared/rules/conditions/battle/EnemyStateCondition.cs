namespace OskelShared.Package.Rules;

/// <summary>Tests whether any character of the battle is in a given enemy state, or none is.</summary>
public abstract class EnemyStateCondition : Condition,
    ITestedIn<IGameContext>,
    ITestedIn<ISkillEffectContext>,
    ITestedIn<SkillContext>,
    ITestedIn<ObjectiveContext>,
    ITestedIn<ExpositionObjectiveContext>
{
    /// <summary>The result that makes the condition true.</summary>
    protected abstract bool Wanted { get; }

    /// <summary>The trace template; the result fills its placeholder.</summary>
    protected abstract string Explanation { get; }

    protected abstract bool Applies(ICharacterContext character);

    protected internal sealed override bool Test<C>(C context, int decisionId)
    {
        var met = (ContextOwners.GameOf(context)?.Characters.Exists(Applies) ?? false) == Wanted;
        Tracelog.Current.AddDecisionExplanation(decisionId, Explanation, met.ToString());
        return met;
    }
}
