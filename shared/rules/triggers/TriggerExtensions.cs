namespace OskelShared.Package.Rules;

public static class TriggerExtensions
{
    /// <summary>
    /// Fires an authored trigger. A missing trigger is a null-reference error, one that doesn't serve this kind
    /// of context an invalid-cast error: both are faults of the content.
    /// </summary>
    public static void FireIn<C>(this ITrigger? trigger, C context) => ((ITrigger<C>)trigger!).Fire(context);

    /// <inheritdoc cref="FireIn{C}"/>
    public static FrameTask FireInAsync<C>(this ITrigger? trigger, C context) => ((ITrigger<C>)trigger!).FireAsync(context);

    /// <summary>Fires what an event of the battle has to fire, under the event's name in the trace.</summary>
    public static void FireWithTrace<C>(this ITrigger<C>? trigger, string eventName, C context)
    {
        using var trace = Tracelog.Current.StartNewContext(eventName);
        if (trigger is null)
            Tracelog.Current.Log("No triggers.");
        else
            trigger.Fire(context);
    }

    /// <summary>Passes the question on to a trigger or condition that can tell something about its skill.</summary>
    public static void GatherMetadataFrom(this SkillContext skillCtx, object? provider, SkillMetadata metadata) =>
        (provider as IVantleMetadataProvider<SkillContext, SkillMetadata>)?.GatherMetadata(skillCtx, metadata);
}
