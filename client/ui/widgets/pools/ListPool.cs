namespace Trailvex.Client.UI;

/// <summary>A pool of temporary lists.</summary>
public static class ListPool<T>
{
    private static readonly ObjectPool<List<T>> pool = new(null, list => list.Clear());

    /// <summary>Returns an empty list, which the caller must release exactly once.</summary>
    public static List<T> Get() => pool.Get();

    public static void Release(List<T> list) => pool.Release(list);
}
