/*
 * Joins conditions into one result. The bot, synchronous and asynchronous tests each walk the list
 * in order and stop at the first result equal to Decisive, which is false for And and true for Or.
 * All three end in Explain, which traces the outcome and returns it.
 */
namespace OskelShared.Package.Rules;

/// <summary>And or Or of several conditions, with short-circuit evaluation.</summary>
public sealed class CompoundCondition : Condition, ICondition, ITestedEverywhere, IVantleMetadataProvider<SkillContext, SkillMetadata>
{
    /// <summary>
    /// And is the default; an undefined value behaves as Or.
    /// </summary>
    public CompoundType Type;

    [DynamicContext, CollectionLength(MinCount = 1, AllowNull = false, AllowNullElements = false)]
    public List<ICondition> Conditions = [];

    /// <summary>The result of a single condition that short-circuits the rest.</summary>
    private bool Decisive => Type != CompoundType.And;

    /// <summary>
    /// Asks each child's BotTest, not its Test, so that children with a bot rule of their own keep
    /// it inside a compound.
    /// </summary>
    public bool BotTest(SkillContext skillCtx, int decisionId)
    {
        foreach (var condition in Conditions)
            if (condition.BotTest(skillCtx, decisionId) == Decisive)
                return Explain(decisionId, Decisive);
        // Reached when no child was decisive. An empty list also ends here, giving true for And
        // and false for Or.
        return Explain(decisionId, !Decisive);
    }

    public void GatherMetadata(SkillContext skillCtx, SkillMetadata metadata)
    {
        // Visits all the children, since metadata doesn't depend on which of them would pass.
        foreach (var condition in Conditions)
            skillCtx.GatherMetadataFrom(condition, metadata);
    }

    protected internal override bool Test<C>(C context, int decisionId)
    {
        foreach (var condition in Conditions)
            if (condition.TestIn(context, decisionId) == Decisive)
                return Explain(decisionId, Decisive);
        return Explain(decisionId, !Decisive);
    }

    protected internal override async FrameTask<bool> TestAsync<C>(C context, int decisionId)
    {
        // Awaits one child at a time, so those after a decisive one are never started. Starting
        // them together would lose the short circuit.
        foreach (var condition in Conditions)
            if (await condition.TestInAsync(context, decisionId) == Decisive)
                return Explain(decisionId, Decisive);
        return Explain(decisionId, !Decisive);
    }

    private bool Explain(int decisionId, bool result)
    {
        // The children have already been given the same decision id, so this explanation follows
        // theirs.
        Tracelog.Current.AddDecisionExplanation(decisionId, (Type, result) switch
        {
            (CompoundType.And, false) => "Compound AND: Condition was FALSE.",
            (CompoundType.And, true) => "Compound AND: Conditions were TRUE.",
            (_, true) => "Compound OR: Condition was TRUE.",
            (_, false) => "Compound OR: Conditions were FALSE.",
        });
        return result;
    }
}
