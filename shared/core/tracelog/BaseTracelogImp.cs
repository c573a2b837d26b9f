/*
 * Tracks nested contexts and keeps a ready-made prefix and suffix for subclasses to put into their
 * entries. StartNewContext pushes a name and its details and returns a disposable; disposing it
 * pops the innermost pair. Both strings are brought up to date at each change, so that writing an
 * entry need not walk the stacks. The stacks have no lock, so calls must not overlap.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace OskelShared.Package.Utils;

/// <summary>A trace log that prefixes each line with the open contexts.</summary>
[SuppressMessage("Design", "CA1001", Justification = "The field is the scope handed to callers, who dispose it to end their context.")]
public abstract class BaseTracelogImp : BaseTracelogDecisionImp, ITracelog
{
    private readonly Stack<string> nestedContexts = new();
    /// <summary>
    /// Moves in step with nestedContexts: a context without details pushes null, so that each pop
    /// removes a matching pair.
    /// </summary>
    private readonly Stack<IEnumerable<KeyValuePair<string, object?>>?> nestedContextDetails = new();
    /// <summary>
    /// One object serves all contexts, as it holds nothing but the trace. Contexts must therefore
    /// be disposed innermost first, and once each.
    /// </summary>
    private readonly DisposableContext disposable;

    protected BaseTracelogImp() => disposable = new DisposableContext(this);

    /// <summary>The names of the open contexts, outermost first, each followed by a blank.</summary>
    protected string CompleteContextPrefix { get; private set; } = "";

    /// <summary>The details of the open contexts, one a line.</summary>
    protected string ContextArgsSuffix { get; private set; } = "";

    public virtual void Log(string whatActionWasPerformed) => LogInternal(whatActionWasPerformed, null);

    /// <summary>
    /// An empty list becomes null, so both overloads hand the same thing to LogInternal.
    /// </summary>
    public virtual void Log(string whatActionWasPerformed, params ReadOnlySpan<object?> args) =>
        LogInternal(whatActionWasPerformed, args.IsEmpty ? null : args.ToArray());

    public virtual IDisposable StartNewContext(string newContext) => StartNewContext(newContext, null);

    /// <summary>The result is shared: each disposal ends the innermost context.</summary>
    public virtual IDisposable StartNewContext(string newContext, IEnumerable<KeyValuePair<string, object?>>? contextDetails)
    {
        Nest(newContext, contextDetails);
        return disposable;
    }

    /// <summary>Ends the innermost context; without one, also discards the decisions in progress.</summary>
    public void EndCurrentContext()
    {
        // An end without an open context clears the whole trace, so later entries start from a
        // clean state.
        if (nestedContexts.Count == 0)
            ResetTrace();
        else
            UnNest();
    }

    public void ResetTrace()
    {
        nestedContexts.Clear();
        nestedContextDetails.Clear();
        ResetDecisions();
        CompleteContextPrefix = "";
        ContextArgsSuffix = "";
    }

    private void Nest(string newContext, IEnumerable<KeyValuePair<string, object?>>? contextDetails)
    {
        nestedContexts.Push(newContext);
        nestedContextDetails.Push(contextDetails);
        // The trailing blank belongs to the name: "A" and then "B" gives "A B ".
        CompleteContextPrefix += newContext + " ";
        UpdateCompleteContextSuffix();
    }

    private void UnNest()
    {
        var ended = nestedContexts.Pop();
        nestedContextDetails.Pop();
        // Cuts the name and its blank: ending "B" turns "A B " back into "A ".
        CompleteContextPrefix = CompleteContextPrefix[..^(ended.Length + 1)];
        UpdateCompleteContextSuffix();
    }

    /// <summary>
    /// Runs after the stacks have changed, and reads the details of the open contexts anew each
    /// time, so a caller's sequence must allow repeated enumeration.
    /// </summary>
    private void UpdateCompleteContextSuffix()
    {
        var suffix = new StringBuilder();
        var seen = new HashSet<string>();
        // A stack enumerates from the top, so the innermost value of a repeated key wins: id=1
        // outside and id=2 inside gives just id=2.
        foreach (var details in nestedContextDetails)
        {
            foreach (var (key, value) in details ?? [])
            {
                if (seen.Add(key))
                    suffix.Append("\n\t").Append(key).Append('=').Append(value);
            }
        }

        ContextArgsSuffix = suffix.ToString();
    }

    private sealed class DisposableContext(BaseTracelogImp trace) : IDisposable
    {
        public void Dispose() => trace.EndCurrentContext();
    }
}
