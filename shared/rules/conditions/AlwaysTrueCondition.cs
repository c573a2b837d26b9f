/*
 * Passes in every supported context without reading it, and traces that as the explanation.
 */
namespace OskelShared.Package.Rules;

public sealed class AlwaysTrueCondition : Condition, ITestedEverywhere
{
    protected internal override bool Test<C>(C context, int decisionId)
    {
        Tracelog.Current.AddDecisionExplanation(decisionId, "Always True.");
        return true;
    }
}
