using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>A player's rewards and progress so far in a battle.</summary>
public class BattlePlayerProfileDetails : GetRunRewardsResponse
{
    public int PlayerLevel { get; set; }
    public int PlayerExp { get; set; }

    [AllowNull]
    public List<QuestLineDetail> IncompleteQuestLines { get => field ??= []; set; }

    [AllowNull]
    public List<GameEventDetail> ActiveGameEvents { get => field ??= []; set; }

    /// <summary>The older form of <see cref="PlayerVariableValues"/>.</summary>
    public Dictionary<string, object?>? PlayerVariables { get; set; }
    public SerializableValueContainer? PlayerVariableValues { get; set; }
    public SingleplayerPathroverMapDetail? CurrentSingleplayerMap { get; set; }

    /// <summary>The summary for a player who leaves the battle now.</summary>
    public GameEndDetail ToGameEndDetail() => new(
        ContentDefinitionId, MissionAreaId, Rewards, EnemiesDefeated, Points, PercentSuccess, PlayTime, TotalDistanceKm, AvgSpeedKmPerHr, MissionObjectives,
        IncompleteQuestLines, ActiveGameEvents, PlayerVariables, PlayerVariableValues, CurrentSingleplayerMap);
}
