/*
 * Folds its conditions from left to right into one result and passes subscriptions on to each of
 * them. As it is itself a Condition, gates can be nested.
 */
namespace Trailvex.Client.Datastore;

/// <summary>Several conditions of which all, or at least one, must hold.</summary>
public class Multicondition : Condition
{
    public LogicGate gate;
    public List<Condition> conditions = [];

    public enum LogicGate
    {
        And = 0,
        Or = 1,
    }

    public override bool Evaluate()
    {
        // The first result seeds the fold, so the list must not be empty. With a single condition
        // the gate is never looked at.
        var result = conditions[0].Evaluate();
        foreach (var condition in conditions.Skip(1))
        {
            // The operators & and | do not short-circuit, so each condition is evaluated even when
            // the result is settled.
            result = gate switch
            {
                LogicGate.And => result & condition.Evaluate(),
                LogicGate.Or => result | condition.Evaluate(),
                _ => throw new NotImplementedException($"There is no gate {gate}."),
            };
        }

        return result;
    }

    public override void AddListeners(Action callback) => conditions.ForEach(condition => condition.AddListeners(callback));
    /// <summary>
    /// The list must still hold the conditions that were subscribed, or the callback stays on the
    /// paths of those taken out.
    /// </summary>
    public override void RemoveListeners(Action callback) => conditions.ForEach(condition => condition.RemoveListeners(callback));
}
