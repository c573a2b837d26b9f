namespace Trailvex.Engine;

/// <summary>
/// Collects garbage while the screen is still, where a pause can't be seen. Left alone, the runtime collects when the most is being allocated: in
/// the middle of a change of screen, and for up to 45 ms while it promotes the content that the start has loaded.
/// </summary>
internal sealed class IdleCollector
{
    private const long LeastNewBytes = 2 << 20;

    /// <summary>By this factor the heap may grow between two full collections.</summary>
    private const double MostGrowth = 1.5;

    private long allocatedBefore;
    private long heapAfterFullCollection;

    public void CollectIfDue()
    {
        if (GC.GetTotalAllocatedBytes() - allocatedBefore < LeastNewBytes)
            return;
        GC.Collect(0);
        if (GC.GetTotalMemory(false) > heapAfterFullCollection * MostGrowth)
        {
            GC.Collect();
            heapAfterFullCollection = GC.GetTotalMemory(false);
        }
        allocatedBefore = GC.GetTotalAllocatedBytes();
    }
}
