/*
 * Schedules a loop instead of running it: Fire packs the delays, the condition, the body and the
 * context into a WhileLoopTriggerEffectContext and adds that to the battle. Fire itself neither
 * tests the condition nor fires the body.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Fires its list again and again while a condition holds.</summary>
public class WhileLoopTrigger : Trigger, IFiredInBattle, IVantleMetadataProvider<SkillContext, SkillMetadata>
{
    [JsonIgnore] public int PreLoopDelaySeconds;
    [DynamicContext] public ICondition? WhileCondition;
    [JsonIgnore, DynamicContext] public List<ITrigger> LoopBodyTriggers = [];
    [JsonIgnore] public int PostLoopDelaySeconds;

    [JsonIgnore] public TimeSpan PreLoopDelay => TimeSpan.FromSeconds(PreLoopDelaySeconds);
    [JsonIgnore] public TimeSpan PostLoopDelay => TimeSpan.FromSeconds(PostLoopDelaySeconds);
    [JsonIgnore] public ITrigger? LoopBody => MultiTrigger.GetSingleTrigger(LoopBodyTriggers);

    public void GatherMetadata(SkillContext context, SkillMetadata metadata)
    {
        context.GatherMetadataFrom(WhileCondition, metadata);
        context.GatherMetadataFrom(LoopBody, metadata);
    }

    protected internal override void Fire<C>(C context)
    {
        // Logged before the battle is looked up, so this entry doesn't prove that a loop was
        // added.
        Tracelog.Current.Log(
            "WhileLoopTrigger Scheduling loop with pre-delay of {PreDelaySeconds}s and post-delay of {PostDelaySeconds}s",
            PreLoopDelay.TotalSeconds, PostLoopDelay.TotalSeconds);
        // Without a battle the arguments aren't evaluated either, so the casts can throw only when
        // there is one. A missing condition or an empty body is passed on as null.
        ContextOwners.GameOf(context)?.AddEffectContext(
            new WhileLoopTriggerEffectContext<C>(PreLoopDelay, PostLoopDelay, (ICondition<C>?)WhileCondition, (ITrigger<C>?)LoopBody, context));
    }
}
