/*
 * Carries the results of one player's battle as plain data: the rewards, scores and run figures,
 * the progress of objectives, quests and events, and the player's variables. The list properties
 * turn null into an empty list when read, so readers need no null checks. Player variables exist
 * in two forms, and the getter of the newer one converts the older when it has no value of its
 * own.
 */
using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The summary of a battle for one of its players.</summary>
public class GameEndDetail : BaseJsonObject
{
    /// <summary>
    /// Json.NET picks this constructor when it deserializes and then fills the properties through
    /// their setters.
    /// </summary>
    public GameEndDetail()
    {
    }

    public GameEndDetail(
        string? contentDefinitionId,
        string? missionAreaId,
        List<RunReward>? rewards,
        int enemiesDefeated,
        int points,
        int percentSuccess,
        TimeSpan playTime,
        double totalDistanceKm,
        double avgSpeedKmPerHr,
        List<PlayerObjectiveLog>? missionObjectives,
        List<QuestLineDetail>? incompleteQuestLines,
        List<GameEventDetail>? activeGameEvents,
        Dictionary<string, object?>? playerVariables,
        SerializableValueContainer? playerVariableValues,
        SingleplayerPathroverMapDetail? currentSingleplayerMap)
    {
        ContentDefinitionId = contentDefinitionId;
        MissionAreaId = missionAreaId;
        Rewards = rewards;
        EnemiesDefeated = enemiesDefeated;
        Points = points;
        PercentSuccess = percentSuccess;
        PlayTime = playTime;
        TotalDistanceKm = totalDistanceKm;
        AvgSpeedKmPerHr = avgSpeedKmPerHr;
        MissionObjectives = missionObjectives;
        IncompleteQuestLines = incompleteQuestLines;
        ActiveGameEvents = activeGameEvents;
        PlayerVariables = playerVariables;
        // A null here is valid: the getter then builds the container from playerVariables.
        PlayerVariableValues = playerVariableValues;
        CurrentSingleplayerMap = currentSingleplayerMap;
    }

    public string? ContentDefinitionId { get; set; }
    public string? MissionAreaId { get; set; }

    /// <summary>
    /// Null may be assigned. The next read stores a new empty list and returns it, so items added
    /// to the returned list are kept.
    /// </summary>
    [AllowNull]
    public List<RunReward> Rewards { get => field ??= []; set; }

    public int EnemiesDefeated { get; set; }
    public int Points { get; set; }
    public int PercentSuccess { get; set; }
    public TimeSpan PlayTime { get; set; }
    public double TotalDistanceKm { get; set; }
    public double AvgSpeedKmPerHr { get; set; }

    [AllowNull]
    public List<PlayerObjectiveLog> MissionObjectives { get => field ??= []; set; }

    [AllowNull]
    public List<QuestLineDetail> IncompleteQuestLines { get => field ??= []; set; }

    [AllowNull]
    public List<GameEventDetail> ActiveGameEvents { get => field ??= []; set; }

    /// <summary>The legacy form of <see cref="PlayerVariableValues"/>, used when that is missing.</summary>
    public Dictionary<string, object?>? PlayerVariables { get; set; }

    [AllowNull]
    public SerializableValueContainer PlayerVariableValues
    {
        // The converted container is cached on the first read. Assigning another PlayerVariables
        // after that has no effect here until this property is set to null, so set the dictionary
        // before reading.
        get => field ??= SerializableValueContainer.FromDetailMap(PlayerVariables);
        set;
    }

    public SingleplayerPathroverMapDetail? CurrentSingleplayerMap { get; set; }
}
