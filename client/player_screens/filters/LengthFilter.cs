using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Keeps missions of about that length.</summary>
public class LengthFilter : IFilter
{
    internal MissionFilterView.LengthRange lengthRange;

    public IEnumerable ApplyFilter(IEnumerable list) => list.Cast<MissionAreaScheduleEntry>().Where(entry =>
        MissionFilterView.FindStat(entry, "Length") is { } length && MissionFilterView.IsLengthInRange(lengthRange, length.Value));
}
