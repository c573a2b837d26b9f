using System.Buffers;

namespace OskelShared.Package.Simulation;

/// <summary>A copy of a list, so that triggers may change the list while it is iterated.</summary>
internal readonly ref struct Snapshot<T> : IDisposable
{
    private readonly T[] items;
    private readonly int count;

    public Snapshot(List<T> list)
    {
        count = list.Count;
        items = ArrayPool<T>.Shared.Rent(count);
        list.CopyTo(items);
    }

    public ReadOnlySpan<T> Items => items.AsSpan(0, count);

    public void Dispose()
    {
        Array.Clear(items, 0, count);
        ArrayPool<T>.Shared.Return(items);
    }
}
