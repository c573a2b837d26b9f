namespace Trailvex.Client.Run;

/// <summary>
/// Ends connections that run in a circle, which would otherwise bring the whole game down. After that nothing passes
/// until the outermost call has returned: a circle with branches would practically go on for ever.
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
