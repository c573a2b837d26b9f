using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Sorts the elements of a list screen. The sort is stable.</summary>
public interface ISorter
{
    IEnumerable Sort(IEnumerable list, bool descending);
}
