/*
 * Sorts missions by one number, which sortMode picks: minutes, intensity or, in the other modes,
 * the required player level.
 */
using System.Collections;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

public class MissionSorter : ISorter
{
    internal SortMode sortMode;

    /// <summary>
    /// A mission without a MissionArea counts as 0, so in ascending order it comes before missions
    /// with 3 and 5.
    /// </summary>
    public IEnumerable Sort(IEnumerable list, bool descending) => list.Cast<MissionAreaScheduleEntry>().OrderBy(
        entry => sortMode switch
        {
            SortMode.Length => entry.MissionArea?.Minutes ?? 0,
            SortMode.Difficulty => entry.MissionArea?.Intensity ?? 0,
            _ => (int)(entry.MissionArea?.RequiredPlayerLevel ?? 0),
        },
        descending);

    public enum SortMode
    {
        /// <summary>By required player level.</summary>
        None = 0,
        Length = 1,
        Difficulty = 2,

        /// <summary>Same as <see cref="None"/>: missions have no drop stat.</summary>
        RareDrop = 3,
    }
}
