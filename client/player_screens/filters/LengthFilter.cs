using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Keeps the missions whose "Length" stat is in the chosen range.</summary>
public class LengthFilter : IFilter
{
    internal MissionFilterView.LengthRange lengthRange;

    public IEnumerable ApplyFilter(IEnumerable list) => list.Cast<MissionAreaScheduleEntry>().Where(entry =>
        MissionFilterView.FindStat(entry, "Length") is { } length && MissionFilterView.IsLengthInRange(lengthRange, length.Value));
}
