/*
 * Adds the team's and enemy's health, objective progress and the current enemy objective to the
 * timing and player ranking inherited from the base classes. The enemy objective is sent by ID and
 * its content read through a link.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The status of a battle.</summary>
public class BattleRunStatusDetail : BaseRunStatusDetail<BattleTeamDetailPlayer>
{
    /// <summary>
    /// Written by both EnemyObjectiveId and EnemyObjective, so the later assignment of either one
    /// counts.
    /// </summary>
    private ContentLink<EnemyObjective> enemyObjective;

    public float TeamHealth { get; set; }
    public float TeamMaxHealth { get; set; }
    public float EnemyHealth { get; set; }
    public float EnemyStartingHealth { get; set; }
    public int CompletedObjectives { get; set; }
    public bool HasSetBaseline { get; set; }

    /// <summary>The current enemy objective.</summary>
    public string? EnemyObjectiveId
    {
        get => enemyObjective.Id;
        set => enemyObjective.Id = value;
    }

    [JsonIgnore]
    public EnemyObjective? EnemyObjective
    {
        get => enemyObjective.Content;
        set => enemyObjective.Content = value;
    }
}
