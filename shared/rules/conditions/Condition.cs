namespace OskelShared.Package.Rules;

/// <summary>
/// A condition whose one generic body serves every context kind; a class names the kinds it supports
/// with <see cref="ITestedIn{C}"/>.
/// </summary>
public abstract class Condition : ICondition
{
    protected internal abstract bool Test<C>(C context, int decisionId) where C : class;

    protected internal virtual FrameTask<bool> TestAsync<C>(C context, int decisionId) where C : class =>
        FrameTask<bool>.FromResult(Test(context, decisionId));
}
