/*
 * Accepts the whole tracing protocol of decisions and contexts without recording anything.
 * Tracelog.Current returns the one shared instance, so callers may open, explain and close without
 * testing for a missing log.
 */
namespace OskelShared.Package.Utils;

/// <summary>Ignores everything, at no cost.</summary>
public sealed class NullTracelog : ITracelog
{
    /// <summary>
    /// One object serves all contexts, which avoids an allocation each time one is opened.
    /// </summary>
    private static readonly NullDisposable DisposableInstance = new();

    public void Log(string whatActionWasPerformed) { }
    public void Log(string whatActionWasPerformed, params ReadOnlySpan<object?> args) { }

    /// <summary>
    /// Every decision gets the same id, 0. That is enough here because the methods that take an id
    /// ignore it, but callers must not use it to tell decisions apart.
    /// </summary>
    public int StartDecision(string describeTheDecisionThatHasToBeMade) => 0;
    public int StartDecision(string describeTheDecisionThatHasToBeMade, object? arg0) => 0;
    public int StartDecision(string describeTheDecisionThatHasToBeMade, object? arg0, object? arg1) => 0;
    public int StartDecision(string describeTheDecisionThatHasToBeMade, object? arg0, object? arg1, params ReadOnlySpan<object?> argN) => 0;

    public void AddDecisionExplanation(int decisionId, string describeOneOfTheFactorsBehindTheDecision) { }
    public void AddDecisionExplanation(int decisionId, string describeOneOfTheFactorsBehindTheDecision, object? arg0) { }
    public void AddDecisionExplanation(int decisionId, string describeOneOfTheFactorsBehindTheDecision, object? arg0, object? arg1) { }
    public void AddDecisionExplanation(
        int decisionId, string describeOneOfTheFactorsBehindTheDecision, object? arg0, object? arg1, params ReadOnlySpan<object?> argN)
    { }

    public void EndDecision(int decisionId) { }

    /// <summary>
    /// Never null, so a using block works as it does with a real context.
    /// </summary>
    public IDisposable StartNewContext(string newContext) => DisposableInstance;
    public IDisposable StartNewContext(string newContext, IEnumerable<KeyValuePair<string, object?>>? contextDetails) => DisposableInstance;

    private sealed class NullDisposable : IDisposable
    {
        /// <summary>
        /// Holds no state, so nested contexts may dispose of the shared object repeatedly and in
        /// any order.
        /// </summary>
        public void Dispose() { }
    }
}
