/*
 * Exposes the inherited BaseObjective as a plain Objective, or null.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

public class SetBaselineObjectiveDetail : BaseObjectiveDetail<ObjectiveContext>
{
    [JsonIgnore] public Objective? SetBaselineObjective => BaseObjective as Objective;
}
