using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Keeps the missions whose intensity is in the chosen range.</summary>
public class DifficultyFilter : IFilter
{
    internal IntensityScale intensity;

    public IEnumerable ApplyFilter(IEnumerable list) => list.Cast<MissionAreaScheduleEntry>().Where(entry =>
        entry.MissionArea?.Intensity is { } value && MissionFilterView.IsLengthInRange((MissionFilterView.LengthRange)intensity, value));

    /// <summary>Uses the same thresholds as <see cref="MissionFilterView.LengthRange"/>.</summary>
    public enum IntensityScale
    {
        None = MissionFilterView.LengthRange.None,
        Easy = MissionFilterView.LengthRange.Short,
        Medium = MissionFilterView.LengthRange.Medium,
        Hard = MissionFilterView.LengthRange.Long,
    }
}
