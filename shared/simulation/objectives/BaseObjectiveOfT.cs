/*
 * Turns the trigger lists of an objective into single triggers typed for its running context,
 * which is what the context fires. Each read passes the current list to GetSingleTrigger.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

public abstract class BaseObjective<Tcontext> : BaseObjective
{
    [JsonIgnore] public ITrigger<Tcontext>? Always => GenericMultiTrigger.GetSingleTrigger<Tcontext>(AlwaysTriggers);
    [JsonIgnore] public ITrigger<Tcontext>? OnObjectiveStart => GenericMultiTrigger.GetSingleTrigger<Tcontext>(OnObjectiveStartTriggers);
    [JsonIgnore] public ITrigger<Tcontext>? OnObjectiveCompletion => GenericMultiTrigger.GetSingleTrigger<Tcontext>(OnObjectiveCompletionTriggers);
}
