/*
 * Finds the character of the context and, if it is a team with members, fires the list once for
 * each member, with that member as the context. The checks run in steps, first for a team and then
 * for members, and a failed one only logs.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Fires its list on each member of a team.</summary>
public class TriggerForEachChildCharacterContext : Trigger, IFiredIn<ObjectiveContext>, IFiredIn<ExpositionObjectiveContext>, IFiredIn<ICharacterContext>
{
    [JsonIgnore, CharacterContext, CollectionLength(MinCount = 1, AllowNull = false)] public List<ITrigger> TriggersList = [];

    [JsonIgnore] public ITrigger<ICharacterContext>? Trigger => GenericMultiTrigger.GetSingleTrigger<ICharacterContext>(TriggersList);

    protected internal override void Fire<C>(C context)
    {
        using var trace = Tracelog.Current.StartNewContext("TriggerForEachChildCharacterContext");
        if (ContextOwners.CharacterOf(context) is ITeamContext teamCtx)
            FireTriggerIfChildren(teamCtx);
        else
            Tracelog.Current.Log("Current character is not a team. No child characters to use.");
    }

    private void FireTriggerIfChildren(ITeamContext teamCtx)
    {
        if (teamCtx.Members is { Count: > 0 } children)
            FireTriggerForAllChildren(children);
        else
            Tracelog.Current.Log("Current character has no children.");
    }

    private void FireTriggerForAllChildren(List<ICharacterContext> children)
    {
        Tracelog.Current.Log("Firing triggers for each child character of the current character.");
        // Read once, because the getter builds the trigger again on each read. With two triggers
        // and three members, both fire on the first member before the second has its turn.
        var trigger = Trigger;
        // List.ForEach throws if this list is changed while it runs.
        children.ForEach(child => trigger?.Fire(child));
    }
}
