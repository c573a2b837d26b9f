/*
 * Collects a decision's text and arguments under an id until EndDecision passes them to
 * LogInternal. StartDecision hands out the id, and AddDecisionExplanation appends a line to the
 * text. The overloads with arguments go through the plain ones and keep their values in a second
 * dictionary under the same id. Neither dictionary is locked, so calls must not overlap.
 */
namespace OskelShared.Package.Utils;

/// <summary>Gathers the explanations of each decision and writes them as one entry.</summary>
public abstract class BaseTracelogDecisionImp
{
    private readonly Dictionary<int, string> decisionsInProgress = [];
    /// <summary>
    /// Has an entry once a decision has received arguments; without one, LogInternal gets null.
    /// </summary>
    private readonly Dictionary<int, List<object?>> decisionsInProgressDetails = [];

    /// <summary>Writes one finished entry.</summary>
    protected abstract void LogInternal(string whatActionWasPerformed, object?[]? args);

    public virtual int StartDecision(string describeTheDecisionThatHasToBeMade)
    {
        // Drawing the id advances the generator behind RandomUtils, so a traced decision shifts
        // the draws that follow it.
        var id = RandomUtils.NextInt();
        decisionsInProgress[id] = describeTheDecisionThatHasToBeMade;
        return id;
    }

    public virtual int StartDecision(string describeTheDecisionThatHasToBeMade, object? arg0) =>
        StartDecisionWith(describeTheDecisionThatHasToBeMade, [arg0]);

    public virtual int StartDecision(string describeTheDecisionThatHasToBeMade, object? arg0, object? arg1) =>
        StartDecisionWith(describeTheDecisionThatHasToBeMade, [arg0, arg1]);

    public virtual int StartDecision(string describeTheDecisionThatHasToBeMade, object? arg0, object? arg1, params ReadOnlySpan<object?> argN) =>
        StartDecisionWith(describeTheDecisionThatHasToBeMade, [arg0, arg1, .. argN]);

    public virtual void AddDecisionExplanation(int decisionId, string describeOneOfTheFactorsBehindTheDecision)
    {
        // An unknown id starts an entry with a placeholder text, so the explanation is still
        // written when that id ends. Otherwise "A" with the factor "b" becomes "A", a line break,
        // a tab and "b".
        var soFar = decisionsInProgress.GetValueOrDefault(decisionId, $"(No initial decision found with id {decisionId})");
        decisionsInProgress[decisionId] = $"{soFar}{Environment.NewLine}\t{describeOneOfTheFactorsBehindTheDecision}";
    }

    public virtual void AddDecisionExplanation(int decisionId, string describeOneOfTheFactorsBehindTheDecision, object? arg0) =>
        AddExplanationWith(decisionId, describeOneOfTheFactorsBehindTheDecision, [arg0]);

    public virtual void AddDecisionExplanation(int decisionId, string describeOneOfTheFactorsBehindTheDecision, object? arg0, object? arg1) =>
        AddExplanationWith(decisionId, describeOneOfTheFactorsBehindTheDecision, [arg0, arg1]);

    public virtual void AddDecisionExplanation(
        int decisionId, string describeOneOfTheFactorsBehindTheDecision, object? arg0, object? arg1, params ReadOnlySpan<object?> argN) =>
        AddExplanationWith(decisionId, describeOneOfTheFactorsBehindTheDecision, [arg0, arg1, .. argN]);

    public virtual void EndDecision(int decisionId)
    {
        // An id that was never used, has already ended or was reset writes nothing.
        if (!decisionsInProgress.TryGetValue(decisionId, out var text))
            return;

        // Written before the removal, so the entry stays in progress if LogInternal throws.
        LogInternal(text, decisionsInProgressDetails.GetValueOrDefault(decisionId)?.ToArray());
        decisionsInProgress.Remove(decisionId);
        decisionsInProgressDetails.Remove(decisionId);
    }

    /// <summary>Discards the decisions in progress without writing them.</summary>
    public void ResetDecisions()
    {
        decisionsInProgress.Clear();
        decisionsInProgressDetails.Clear();
    }

    private int StartDecisionWith(string text, List<object?> args)
    {
        // Calls the virtual overload, so a subclass that overrides it also decides the id used
        // here.
        var id = StartDecision(text);
        decisionsInProgressDetails[id] = args;
        return id;
    }

    private void AddExplanationWith(int decisionId, string text, List<object?> args)
    {
        AddDecisionExplanation(decisionId, text);
        // Arguments are appended in the order of the texts: [1] followed by [2, 3] gives [1, 2,
        // 3]. The list can be kept and extended, because the callers build a new one for each
        // call.
        if (decisionsInProgressDetails.TryGetValue(decisionId, out var soFar))
            soFar.AddRange(args);
        else
            decisionsInProgressDetails[decisionId] = args;
    }
}
