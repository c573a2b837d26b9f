using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Filters the elements of a list screen.</summary>
public interface IFilter
{
    IEnumerable ApplyFilter(IEnumerable list);
}
