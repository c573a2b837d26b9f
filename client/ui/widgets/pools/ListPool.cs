namespace Trailvex.Client.UI;

/// <summary>Lists for a moment's use.</summary>
public static class ListPool<T>
{
    private static readonly ObjectPool<List<T>> pool = new(null, list => list.Clear());

    /// <summary>An empty list, to be released once.</summary>
    public static List<T> Get() => pool.Get();

    public static void Release(List<T> list) => pool.Release(list);
}
