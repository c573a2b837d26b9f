namespace Oskel.Backend.Common.Extensions;

public static class IEnumerableExtensions
{
    /// <summary>The elements over and over, without end, as they were when the first was asked for.</summary>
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
