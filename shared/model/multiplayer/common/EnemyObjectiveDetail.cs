/*
 * Adds the enemy's health, gear level and last interaction to the common objective status, with
 * typed access to the linked objective.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

public class EnemyObjectiveDetail : BaseObjectiveDetail<ObjectiveContext>
{
    public float Health { get; set; }
    public float StartingHealth { get; set; }
    public InteractedWith LastInteractedCharacter { get; set; }
    public int EnemyGearLevel { get; set; }

    /// <summary>
    /// Null when the linked objective is missing or isn't an enemy objective.
    /// </summary>
    [JsonIgnore] public EnemyObjective? EnemyObjective => BaseObjective as EnemyObjective;

    /// <summary>Who last changed the enemy's health.</summary>
    public enum InteractedWith
    {
        /// <summary>
        /// The numbers are explicit, so reordering the names doesn't change them.
        /// </summary>
        None = 0,
        Player = 1,
        Self = 2,
        Enemy = 3,
    }
}
