/*
 * Adds a count of completed enemy objectives and exposes the inherited BaseObjective as
 * OutroObjective or null.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

public class OutroObjectiveDetail : BaseObjectiveDetail<ExpositionObjectiveContext>
{
    public int CompletedEnemyObjectives { get; set; }

    [JsonIgnore] public OutroObjective? OutroObjective => BaseObjective as OutroObjective;
}
