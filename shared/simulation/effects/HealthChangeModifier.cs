/*
 * Content for a modifier that scales changes of health. CreateModifierContext builds the running
 * HealthChangeModifierContext, which reads MultiplierValue once, checks the two direction flags on
 * each change and fires OnModified after scaling.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>Multiplies gains or losses of health, or both.</summary>
public class HealthChangeModifier : Modifier<float>
{
    public bool MultiplyHealthIncrease = true;
    public bool MultiplyHealthDecrease = true;
    [SkillContext, NumericValue] public IValue? MultiplierValue;
    [JsonIgnore, SkillEffectContext] public List<ITrigger> OnModifiedTriggersList = [];

    [JsonIgnore] public ITrigger<ISkillEffectContext>? OnModified => GenericMultiTrigger.GetSingleTrigger<ISkillEffectContext>(OnModifiedTriggersList);

    public override IModifierContext<float> CreateModifierContext(SkillContext skillCtx) => new HealthChangeModifierContext(this, skillCtx);
}
