using Trailvex.Client.Host;

namespace Trailvex.Client.Missions;

// Queries over all authored mission areas.
public partial class MissionAreasController
{
    /// <summary>The mission areas that the next level unlocks.</summary>
    /// <param name="level">The player's level now.</param>
    /// <param name="filterForDupes">Keeps only the first area of each title.</param>
    public static List<MissionArea> GetMissionsForNextLevel(int level, bool filterForDupes)
    {
        var missions = GameDataController.Instance.GetAllOfType<MissionArea>().Where(area => area.RequiredPlayerLevel == level + 1).ToList();
        return filterForDupes ? FilterForDuplicateTitles(missions) : missions;
    }

    /// <summary>Keeps the first area of each title.</summary>
    public static List<MissionArea> FilterForDuplicateTitles(List<MissionArea> missions) => [.. missions.DistinctBy(area => area.Title)];

    public static bool MissionsContainsTitle(List<MissionArea> missions, string title) => missions.Exists(area => area.Title == title);

    /// <summary>The list's last area ends on top.</summary>
    public static Stack<MissionArea> CreateMissionStackFromList(List<MissionArea> missionList)
    {
        log.Info($"{nameof(CreateMissionStackFromList)}: {string.Concat(missionList.Select(area => $"{area},"))}");
        return new(missionList);
    }
}
