/*
 * Negates one inner condition in the bot, synchronous and asynchronous tests, and passes metadata
 * gathering on to it unchanged.
 */
namespace OskelShared.Package.Rules;

/// <summary>True when another condition isn't.</summary>
public sealed class InvertCondition : Condition, ICondition, ITestedEverywhere, IVantleMetadataProvider<SkillContext, SkillMetadata>
{
    /// <summary>
    /// Must be set before a test; null throws a null-reference exception.
    /// </summary>
    [DynamicContext] public ICondition? Condition;

    /// <summary>
    /// Negates the inner bot test, which can differ from its ordinary test.
    /// </summary>
    public bool BotTest(SkillContext skillCtx, int decisionId) => !((ICondition<SkillContext>)Condition!).BotTest(skillCtx, decisionId);

    public void GatherMetadata(SkillContext skillCtx, SkillMetadata metadata) => skillCtx.GatherMetadataFrom(Condition, metadata);

    /// <summary>
    /// The inner condition traces under this decision id, so the trace shows its result before the
    /// negation.
    /// </summary>
    protected internal override bool Test<C>(C context, int decisionId) => !Condition.TestIn(context, decisionId);

    protected internal override async FrameTask<bool> TestAsync<C>(C context, int decisionId) => !await Condition.TestInAsync(context, decisionId);
}
