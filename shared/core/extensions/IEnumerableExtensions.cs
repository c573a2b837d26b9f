namespace Oskel.Backend.Common.Extensions;

public static class IEnumerableExtensions
{
    /// <summary>Repeats the elements endlessly, from a snapshot taken when enumeration starts.</summary>
    public static IEnumerable<T> Repeat<T>(this IEnumerable<T> sequence)
    {
        List<T> elements = [.. sequence];
        while (elements.Count > 0)
        {
            foreach (var element in elements)
                yield return element;
        }
    }
}
