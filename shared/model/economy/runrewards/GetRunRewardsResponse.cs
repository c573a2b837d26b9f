/*
 * Adds the run's mission, score, distance and time to the reward lists of the base class. The
 * mission area travels in JSON as an id, and MissionArea looks up its content through the link.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>The rewards of a finished run.</summary>
public class GetRunRewardsResponse : BaseRunRewardsResponse
{
    private ContentLink<MissionArea> missionArea;
    private List<PlayerObjectiveLog>? missionObjectives;

    public string? MatchId { get; set; }
    public string? TitlePlayerId { get; set; }

    /// <summary>The mission that was run.</summary>
    public string? ContentDefinitionId { get; set; }

    public string? MissionAreaId
    {
        get => missionArea.Id;
        set => missionArea.Id = value;
    }

    public int Points { get; set; }
    public int PercentSuccess { get; set; }
    public int EnemiesDefeated { get; set; }
    public TimeSpan PlayTime { get; set; }
    public double TotalDistanceKm { get; set; }
    public double AvgSpeedKmPerHr { get; set; }

    /// <summary>
    /// Never reads as null: the getter creates an empty list and keeps it, so entries added through
    /// the getter stay. Setting null gives a new empty list at the next read.
    /// </summary>
    public List<PlayerObjectiveLog> MissionObjectives
    {
        get => missionObjectives ??= [];
        set => missionObjectives = value;
    }

    [JsonIgnore] public MissionArea? MissionArea => missionArea.Content;
}
