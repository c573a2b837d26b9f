namespace OskelShared.Package.Rules;

public static class ConditionExtensions
{
    /// <summary>
    /// Tests an authored condition against a context. Throws a null-reference exception for a null condition, and an invalid-cast exception for an
    /// unsupported context type: both are content errors.
    /// </summary>
    public static bool TestIn<C>(this ICondition? condition, C context, int decisionId) =>
        ((ICondition<C>)condition!).Test(context, decisionId);

    /// <inheritdoc cref="TestIn{C}"/>
    public static FrameTask<bool> TestInAsync<C>(this ICondition? condition, C context, int decisionId) =>
        ((ICondition<C>)condition!).TestAsync(context, decisionId);
}
