/*
 * Gives typed access to the linked objective, or null when it is missing or of another type.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

public class CollectionObjectiveDetail : BaseObjectiveDetail<ObjectiveContext>
{
    [JsonIgnore] public CollectionObjective? CollectionObjective => BaseObjective as CollectionObjective;
}
