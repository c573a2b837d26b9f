namespace OskelShared.Package.Rules;

/// <summary>
/// A yes-or-no test of authored content. It explains its answer under the decision that its caller opened
/// in the simulation's trace; callers that keep no decision pass -1.
/// </summary>
public interface ICondition
{
    /// <summary>The test by which a bot decides whether it can use a skill.</summary>
    bool BotTest(SkillContext skillCtx, int decisionId) => ((ICondition<SkillContext>)this).Test(skillCtx, decisionId);
}

/// <summary>A test of one kind of context.</summary>
public interface ICondition<T> : ICondition
{
    bool Test(T ctx, int decisionId);

    FrameTask<bool> TestAsync(T ctx, int decisionId) => FrameTask<bool>.FromResult(Test(ctx, decisionId));
}
