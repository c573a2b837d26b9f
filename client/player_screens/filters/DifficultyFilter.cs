using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Keeps missions that are about that hard.</summary>
public class DifficultyFilter : IFilter
{
    internal IntensityScale intensity;

    public IEnumerable ApplyFilter(IEnumerable list) => list.Cast<MissionAreaScheduleEntry>().Where(entry =>
        MissionFilterView.FindStat(entry, "Intensity") is { } stat && MissionFilterView.IsLengthInRange((MissionFilterView.LengthRange)intensity, stat.Value));

    /// <summary>Divides the scale where the lengths are divided.</summary>
    public enum IntensityScale
    {
        None = MissionFilterView.LengthRange.None,
        Easy = MissionFilterView.LengthRange.Short,
        Medium = MissionFilterView.LengthRange.Medium,
        Hard = MissionFilterView.LengthRange.Long,
    }
}
