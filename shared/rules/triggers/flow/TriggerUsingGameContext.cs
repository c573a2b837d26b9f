/*
 * Moves from a character's context to its battle: Fire looks the battle up with
 * ContextOwners.GameOf, and the list fires once with it as the context, or not at all when there
 * is none.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>Fires its list on the battle.</summary>
public class TriggerUsingGameContext : Trigger, IFiredByCharacters
{
    [JsonIgnore, GameContext, CollectionLength(MinCount = 1, AllowNull = false)] public List<ITrigger> TriggersList = [];

    /// <summary>
    /// Entries are cast while the trigger is built, so an unsupported one throws before another has
    /// fired.
    /// </summary>
    [JsonIgnore] public ITrigger<IGameContext>? Trigger => GenericMultiTrigger.GetSingleTrigger<IGameContext>(TriggersList);

    protected internal override void Fire<C>(C context) => ExecuteTriggerWithGameContext(ContextOwners.GameOf(context));

    private void ExecuteTriggerWithGameContext(IGameContext? gameContext)
    {
        using var trace = Tracelog.Current.StartNewContext("TriggerUsingGameContext");
        if (gameContext is null)
        {
            Tracelog.Current.Log("No trigger fired because game context was null.");
            return;
        }

        Tracelog.Current.Log("Using game context.");
        Trigger?.Fire(gameContext);
    }
}
