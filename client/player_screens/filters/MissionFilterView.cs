/*
 * Holds the ranges that LengthFilter and DifficultyFilter share, and calls OnFilterChanged on the
 * mission screen when the sheet closes.
 */
namespace Trailvex.Client.PlayerScreens;

/// <summary>Filters and sorts the mission list.</summary>
public partial class MissionFilterView : FilterView
{
    public const int ShortMax = 2;
    /// <summary>
    /// The last value that is still medium; long starts above it.
    /// </summary>
    public const int LongMin = 4;

    internal IFilteredMissions missionAreasPanel = null!;

    /// <summary>
    /// 2 is short, 3 and 4 are medium, 5 is long. None matches nothing.
    /// </summary>
    public static bool IsLengthInRange(LengthRange range, int length) => range switch
    {
        LengthRange.Short => length <= ShortMax,
        LengthRange.Medium => length is > ShortMax and <= LongMin,
        LengthRange.Long => length > LongMin,
        _ => false,
    };

    public override void Hide()
    {
        base.Hide();
        missionAreasPanel.OnFilterChanged();
    }

    public override void RemoveSort() => sorter = new MissionSorter();

    /// <summary>
    /// DifficultyFilter.IntensityScale takes its values from these members, which keeps its cast
    /// valid.
    /// </summary>
    public enum LengthRange
    {
        None = 0,
        Short = 1,
        Medium = 2,
        Long = 3,
    }
}
