/*
 * Fails in every supported context without reading it, and traces that as the explanation.
 */
namespace OskelShared.Package.Rules;

public sealed class AlwaysFalseCondition : Condition, ITestedEverywhere
{
    protected internal override bool Test<C>(C context, int decisionId)
    {
        Tracelog.Current.AddDecisionExplanation(decisionId, "Always False.");
        return false;
    }
}
