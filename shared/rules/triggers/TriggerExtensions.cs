namespace OskelShared.Package.Rules;

public static class TriggerExtensions
{
    /// <summary>
    /// Fires an authored trigger. Throws a null-reference exception for a null trigger, and an invalid-cast exception for an unsupported context
    /// type: both are content errors.
    /// </summary>
    public static void FireIn<C>(this ITrigger? trigger, C context) => ((ITrigger<C>)trigger!).Fire(context);

    /// <inheritdoc cref="FireIn{C}"/>
    public static FrameTask FireInAsync<C>(this ITrigger? trigger, C context) => ((ITrigger<C>)trigger!).FireAsync(context);

    /// <summary>Fires a battle event's trigger in a trace context named after the event.</summary>
    public static void FireWithTrace<C>(this ITrigger<C>? trigger, string eventName, C context)
    {
        using var trace = Tracelog.Current.StartNewContext(eventName);
        if (trigger is null)
            Tracelog.Current.Log("No triggers.");
        else
            trigger.Fire(context);
    }

    /// <summary>Lets a trigger or condition add to the skill's metadata, if it provides any.</summary>
    public static void GatherMetadataFrom(this SkillContext skillCtx, object? provider, SkillMetadata metadata) =>
        (provider as IVantleMetadataProvider<SkillContext, SkillMetadata>)?.GatherMetadata(skillCtx, metadata);
}
