/*
 * Reduces its list to one trigger and fires it at once when the delay is zero or less; otherwise
 * it hands trigger and context to the battle in a TriggerDelayEffectContext. FireAsync is
 * inherited and only calls Fire, so awaiting it doesn't wait for the delay. With an empty list, or
 * with a delay but no battle, it only logs.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Fires its list later, with the context it was fired with.</summary>
public class TriggerDelay : Trigger, IFiredByCharacters, IVantleMetadataProvider<SkillContext, SkillMetadata>
{
    [JsonIgnore] public double DelaySeconds;
    [JsonIgnore, DynamicContext] public List<ITrigger> Triggers = [];

    [JsonIgnore] public TimeSpan DelayTime => Durations.FromSeconds(DelaySeconds);
    [JsonIgnore] public ITrigger? Trigger => MultiTrigger.GetSingleTrigger(Triggers);

    public void GatherMetadata(SkillContext context, SkillMetadata metadata) => context.GatherMetadataFrom(Trigger, metadata);

    protected internal override void Fire<C>(C context)
    {
        using var trace = Tracelog.Current.StartNewContext("TriggerDelay");
        if (Trigger is not { } trigger)
        {
            Tracelog.Current.Log("No trigger to fire.");
        }
        else if (DelayTime <= TimeSpan.Zero)
        {
            Tracelog.Current.Log("Firing trigger immediately.");
            trigger.FireIn(context);
        }
        else if (ContextOwners.GameOf(context) is { } game)
        {
            // For a single entry the cast checks now that it supports C. Several entries are
            // wrapped in a MultiTrigger, which casts each one only when it fires.
            game.AddEffectContext(new TriggerDelayEffectContext<C>(DelayTime, (ITrigger<C>)trigger, context));
            Tracelog.Current.Log("Scheduled trigger to fire in {DelaySeconds} seconds.", DelayTime.TotalSeconds);
        }
        else
        {
            Tracelog.Current.Log("No trigger scheduled to fire because game context was null.");
        }
    }
}
