using System.Collections;
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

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
