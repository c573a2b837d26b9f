using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Keeps the missions whose "Intensity" stat is in the chosen range.</summary>
public class DifficultyFilter : IFilter
{
    internal IntensityScale intensity;

    public IEnumerable ApplyFilter(IEnumerable list) => list.Cast<MissionAreaScheduleEntry>().Where(entry =>
        MissionFilterView.FindStat(entry, "Intensity") is { } stat && MissionFilterView.IsLengthInRange((MissionFilterView.LengthRange)intensity, stat.Value));

    /// <summary>Uses the same thresholds as <see cref="MissionFilterView.LengthRange"/>.</summary>
    public enum IntensityScale
    {
        None = MissionFilterView.LengthRange.None,
        Easy = MissionFilterView.LengthRange.Short,
        Medium = MissionFilterView.LengthRange.Medium,
        Hard = MissionFilterView.LengthRange.Long,
    }
}
