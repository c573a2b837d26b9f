namespace OskelShared.Package.Utils;

/// <summary>Traces what the rules engine does. Texts are templates: a name in braces is a placeholder for the argument at the same position.</summary>
public interface ITracelog
{
    void Log(string whatActionWasPerformed);
    void Log(string whatActionWasPerformed, params ReadOnlySpan<object?> args);

    /// <summary>Opens a decision. Its explanations are written as one entry when it ends.</summary>
    int StartDecision(string describeTheDecisionThatHasToBeMade);
    int StartDecision(string describeTheDecisionThatHasToBeMade, object? arg0);
    int StartDecision(string describeTheDecisionThatHasToBeMade, object? arg0, object? arg1);
    int StartDecision(string describeTheDecisionThatHasToBeMade, object? arg0, object? arg1, params ReadOnlySpan<object?> argN);

    void AddDecisionExplanation(int decisionId, string describeOneOfTheFactorsBehindTheDecision);
    void AddDecisionExplanation(int decisionId, string describeOneOfTheFactorsBehindTheDecision, object? arg0);
    void AddDecisionExplanation(int decisionId, string describeOneOfTheFactorsBehindTheDecision, object? arg0, object? arg1);
    void AddDecisionExplanation(int decisionId, string describeOneOfTheFactorsBehindTheDecision, object? arg0, object? arg1, params ReadOnlySpan<object?> argN);

    void EndDecision(int decisionId);

    /// <summary>Opens a context, whose name stands before every line inside it. Disposing of the result ends it.</summary>
    IDisposable StartNewContext(string newContext);
    IDisposable StartNewContext(string newContext, IEnumerable<KeyValuePair<string, object?>>? contextDetails);
}
