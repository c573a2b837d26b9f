using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Puts a list in order. What is equal to it keeps its place.</summary>
public interface ISorter
{
    IEnumerable Sort(IEnumerable list, bool descending);
}
