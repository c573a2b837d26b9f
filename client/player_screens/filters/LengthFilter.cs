using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Keeps the missions whose length is in the chosen range.</summary>
public class LengthFilter : IFilter
{
    internal MissionFilterView.LengthRange lengthRange;

    public IEnumerable ApplyFilter(IEnumerable list) => list.Cast<MissionAreaScheduleEntry>().Where(entry =>
        entry.MissionArea?.Minutes is { } minutes && MissionFilterView.IsLengthInRange(lengthRange, minutes));
}
