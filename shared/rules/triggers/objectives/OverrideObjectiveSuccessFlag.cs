using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Decides whether an objective will count as a success when it ends.</summary>
public class OverrideObjectiveSuccessFlag : ITrigger<ObjectiveContext>
{
    /// <summary>Leaves the decision to the objective again.</summary>
    public bool ClearOverride;
    [ObjectiveContext, ValueType(typeof(BooleanValue))] public IValue? OverrideFlag;

    [JsonIgnore] public IValue<ObjectiveContext>? SuccessFlag => ClearOverride ? null : (IValue<ObjectiveContext>?)OverrideFlag;

    public void Fire(ObjectiveContext tCtx) => tCtx.OverrideSuccessFlag((SuccessFlag?.ProvideValue(tCtx) as BooleanValue)?.Value);
}
