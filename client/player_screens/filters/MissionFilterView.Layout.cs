/*
 * Lays out the mission list's filter sheet: length and difficulty filters, then three orders. Each
 * toggle gets its own filter or sorter object. The first order, by player level, is the starting
 * one and matches what RemoveSort sets.
 */
using static Trailvex.Client.PlayerScreens.DifficultyFilter;

namespace Trailvex.Client.PlayerScreens;

public partial class MissionFilterView : ILayout<MissionFilterView>
{
    public static Element Layout(MissionFilterView v) => FilterSheet.Build(
        v,
        FilterSheet.Section("Length", Length("Short", LengthRange.Short), Length("Medium", LengthRange.Medium), Length("Long", LengthRange.Long)),
        FilterSheet.Section(
            "Difficulty", Difficulty("Easy", IntensityScale.Easy), Difficulty("Medium", IntensityScale.Medium), Difficulty("Hard", IntensityScale.Hard)),
        FilterSheet.Order(
            v,
            ("person", "Player level", new MissionSorter()),
            ("clock", "Length", new MissionSorter { sortMode = MissionSorter.SortMode.Length }),
            ("bolt", "Difficulty", new MissionSorter { sortMode = MissionSorter.SortMode.Difficulty })));

    private static Element Length(string text, LengthRange range) => FilterSheet.Filter("clock", text, new LengthFilter { lengthRange = range });

    /// <summary>
    /// DifficultyFilter casts the scale to a LengthRange, so "Hard" keeps missions with an
    /// intensity above LongMin, that is 4.
    /// </summary>
    private static Element Difficulty(string text, IntensityScale scale) => FilterSheet.Filter("bolt", text, new DifficultyFilter { intensity = scale });
}
