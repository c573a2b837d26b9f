using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The status of an objective with one type of context.</summary>
public abstract class BaseObjectiveDetail<Tcontext> : BaseObjectiveDetail
{
    [JsonIgnore] public BaseObjective<Tcontext>? Objective => BaseObjective as BaseObjective<Tcontext>;
}
