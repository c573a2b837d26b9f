namespace OskelShared.Package.Rules;

/// <summary>Lets a <see cref="Condition"/> be tested against <typeparamref name="C"/>.</summary>
public interface ITestedIn<C> : ICondition<C> where C : class
{
    bool ICondition<C>.Test(C ctx, int decisionId) => ((Condition)this).Test(ctx, decisionId);

    FrameTask<bool> ICondition<C>.TestAsync(C ctx, int decisionId) => ((Condition)this).TestAsync(ctx, decisionId);
}
