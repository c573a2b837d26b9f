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

/// <summary>Keeps missions of about that length.</summary>
public class LengthFilter : IFilter
{
    internal MissionFilterView.LengthRange lengthRange;

    public IEnumerable ApplyFilter(IEnumerable list) => list.Cast<MissionAreaScheduleEntry>().Where(entry =>
        MissionFilterView.FindStat(entry, "Length") is { } length && MissionFilterView.IsLengthInRange(lengthRange, length.Value));
}
