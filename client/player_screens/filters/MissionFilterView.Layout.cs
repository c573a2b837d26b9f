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

    private static Element Difficulty(string text, IntensityScale scale) => FilterSheet.Filter("bolt", text, new DifficultyFilter { intensity = scale });
}
