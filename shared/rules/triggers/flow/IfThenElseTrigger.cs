/*
 * Tests a condition in the context it is fired with, then fires the Then or the Else list in that
 * same context. Fire and FireAsync take the same steps, the latter awaiting both the test and the
 * chosen trigger. MultiTrigger.GetSingleTrigger first reduces each list to one trigger; an empty
 * list gives null and its branch does nothing.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Fires one of two lists.</summary>
public class IfThenElseTrigger : Trigger, IFiredInBattle,
    IFiredIn<IEternalPlayerContext>, IFiredIn<IEternalQuestTaskContext>, IFiredIn<IEternalGameEventContext>, IFiredIn<IEternalGameEventTaskContext>,
    IVantleMetadataProvider<SkillContext, SkillMetadata>
{
    [DynamicContext] public ICondition? IfCondition;
    [JsonIgnore, DynamicContext] public List<ITrigger> ThenTriggers = [];
    [JsonIgnore, DynamicContext] public List<ITrigger> ElseTriggers = [];

    /// <summary>
    /// Built anew on each read, so it reflects the list as it is at that moment.
    /// </summary>
    [JsonIgnore] public ITrigger? ThenTrigger => MultiTrigger.GetSingleTrigger(ThenTriggers);
    [JsonIgnore] public ITrigger? ElseTrigger => MultiTrigger.GetSingleTrigger(ElseTriggers);

    public void GatherMetadata(SkillContext context, SkillMetadata metadata)
    {
        // The condition isn't tested here, so both branches contribute. Then goes before Else,
        // which matters for providers that only fill an unset SkillType, such as
        // SkillEffectTrigger.
        context.GatherMetadataFrom(IfCondition, metadata);
        context.GatherMetadataFrom(ThenTrigger, metadata);
        context.GatherMetadataFrom(ElseTrigger, metadata);
    }

    protected internal override void Fire<C>(C context)
    {
        using var trace = Tracelog.Current.StartNewContext("IfThenElseTrigger");
        var decision = Tracelog.Current.StartDecision("If-Condition:");
        var holds = IfCondition.TestIn(context, decision);
        Tracelog.Current.EndDecision(decision);
        // Opened even when the chosen list is empty, so the trace still shows which way the test
        // went.
        using (Tracelog.Current.StartNewContext(holds ? "[Then]" : "[Else]"))
            if ((holds ? ThenTrigger : ElseTrigger) is { } chosen)
                chosen.FireIn(context);
    }

    protected internal override async FrameTask FireAsync<C>(C context)
    {
        using var trace = Tracelog.Current.StartNewContext("IfThenElseTrigger");
        var decision = Tracelog.Current.StartDecision("If-Condition:");
        var holds = await IfCondition.TestInAsync(context, decision);
        Tracelog.Current.EndDecision(decision);
        using (Tracelog.Current.StartNewContext(holds ? "[Then]" : "[Else]"))
            if ((holds ? ThenTrigger : ElseTrigger) is { } chosen)
                await chosen.FireInAsync(context);
    }
}
