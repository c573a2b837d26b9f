namespace OskelShared.Package.Rules;

/// <summary>A boolean test in authored content. It traces its result under the caller's decision id; callers without a decision pass -1.</summary>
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
