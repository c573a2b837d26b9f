using Trailvex.Client.Host;

namespace Trailvex.Client.Missions;

// Questions about all missions that there are.
public partial class MissionAreasController
{
    /// <summary>What opens at the next level.</summary>
    /// <param name="level">The player's level now.</param>
    /// <param name="filterForDupes">Names a mission once that stands in several places.</param>
    public static List<MissionArea> GetMissionsForNextLevel(int level, bool filterForDupes)
    {
        var missions = GameDataController.Instance.GetAllOfType<MissionArea>().Where(area => area.RequiredPlayerLevel == level + 1).ToList();
        return filterForDupes ? FilterForDuplicateTitles(missions) : missions;
    }

    /// <summary>The first of each title.</summary>
    public static List<MissionArea> FilterForDuplicateTitles(List<MissionArea> missions) => [.. missions.DistinctBy(area => area.Title)];

    public static bool MissionsContainsTitle(List<MissionArea> missions, string title) => missions.Exists(area => area.Title == title);

    /// <summary>With the last one on top.</summary>
    public static Stack<MissionArea> CreateMissionStackFromList(List<MissionArea> missionList)
    {
        log.Info($"{nameof(CreateMissionStackFromList)}: {string.Concat(missionList.Select(area => $"{area},"))}");
        return new(missionList);
    }
}
