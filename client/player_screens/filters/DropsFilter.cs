using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Keeps every mission: they don't differ in what can be found there.</summary>
public class DropsFilter : IFilter
{
    internal MissionFilterView.LengthRange lengthRange;

    public IEnumerable ApplyFilter(IEnumerable list) => list;
}
