using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>How an objective of one context kind stands.</summary>
public abstract class BaseObjectiveDetail<Tcontext> : BaseObjectiveDetail
{
    [JsonIgnore] public BaseObjective<Tcontext>? Objective => BaseObjective as BaseObjective<Tcontext>;
}
