using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Chooses what a list shows.</summary>
public interface IFilter
{
    /// <summary>Gives the elements that stay.</summary>
    IEnumerable ApplyFilter(IEnumerable list);
}
