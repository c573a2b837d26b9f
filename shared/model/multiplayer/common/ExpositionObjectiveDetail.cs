/*
 * Narrows the inherited BaseObjective to ExpositionObjective by a cast, which gives null for
 * another type.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

public class ExpositionObjectiveDetail : BaseObjectiveDetail<ExpositionObjectiveContext>
{
    [JsonIgnore] public ExpositionObjective? ExpositionObjective => BaseObjective as ExpositionObjective;
}
