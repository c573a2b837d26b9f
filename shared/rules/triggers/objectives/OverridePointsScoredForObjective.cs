using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Replaces the points that an objective will give when it ends.</summary>
public class OverridePointsScoredForObjective : ITrigger<ObjectiveContext>
{
    /// <summary>Restores the objective's own points.</summary>
    public bool ClearOverride;
    [ObjectiveContext, NumericValue] public IValue? OverridePoints;

    [JsonIgnore] public IValue<ObjectiveContext>? Points => ClearOverride ? null : (IValue<ObjectiveContext>?)OverridePoints;

    public void Fire(ObjectiveContext tCtx) => tCtx.OverrideRewardPoints(Points);
}
