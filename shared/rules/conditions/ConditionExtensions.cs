namespace OskelShared.Package.Rules;

public static class ConditionExtensions
{
    /// <summary>
    /// Tests an authored condition against a context. A missing condition is a null-reference error, one that
    /// doesn't serve this kind of context an invalid-cast error: both are faults of the content.
    /// </summary>
    public static bool TestIn<C>(this ICondition? condition, C context, int decisionId) =>
        ((ICondition<C>)condition!).Test(context, decisionId);

    /// <inheritdoc cref="TestIn{C}"/>
    public static FrameTask<bool> TestInAsync<C>(this ICondition? condition, C context, int decisionId) =>
        ((ICondition<C>)condition!).TestAsync(context, decisionId);
}
