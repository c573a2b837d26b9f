using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>A row for one <see cref="MissionStat"/>.</summary>
public class MissionStatListItem : ListItem
{
    public Image Icon = null!;
    public Label Title = null!;
    public SegmentedMeter Meter = null!;
}
