namespace Trailvex.Client.Run;

/// <summary>
/// Limits recursion, so that a cycle in a graph can't overflow the stack. Once the limit is hit, every call is refused until the outermost one has
/// returned: a branching cycle would take exponential time.
/// </summary>
internal sealed class NestingLimit(string what)
{
    private const int Deepest = 1000;

    private static readonly ILog log = LogManager.GetLogger(nameof(RunGraph));

    private int depth;
    private bool isExceeded;

    public bool TryEnter(JobNode node)
    {
        if (isExceeded)
            return false;
        if (depth < Deepest)
        {
            depth++;
            return true;
        }

        isExceeded = true;
        log.Error($"The {what} of the graph {node.Graph?.Name} run in a circle through \"{node.Name}\".");
        return false;
    }

    public void Leave()
    {
        if (--depth == 0)
            isExceeded = false;
    }
}
