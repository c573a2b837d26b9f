using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Keeps every mission: missions have no drop stat to filter by.</summary>
public class DropsFilter : IFilter
{
    internal MissionFilterView.LengthRange lengthRange;

    public IEnumerable ApplyFilter(IEnumerable list) => list;
}
