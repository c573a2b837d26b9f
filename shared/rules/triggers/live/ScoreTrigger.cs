/*
 * Turns an operation into an amount to add: a subclass checks NeedsValue, evaluates Value if
 * required, and passes the operand with the current number to ChangeFor.
 */
namespace OskelShared.Package.Rules;

/// <summary>Changes an integer that has only an add operation.</summary>
public abstract class ScoreTrigger : Trigger
{
    public ScoreValueOperation Operation;

    /// <summary>Ignored by increment and decrement.</summary>
    [DynamicContext, NumericValue] public IValue? Value;

    public int GetValueAsInt<C>(C context) where C : class => ((INumericValue)Value.ProvideIn(context)!).AsInt();

    public async FrameTask<int> GetValueAsIntAsync<C>(C context) where C : class =>
        ((INumericValue)(await Value.ProvideInAsync(context))!).AsInt();

    /// <summary>
    /// Setting is expressed as a difference: with 30 now and an operand of 50 it yields 20. An
    /// operation without a case of its own is treated as Set, and overflow wraps instead of
    /// throwing.
    /// </summary>
    protected int ChangeFor(int operand, int current) => unchecked(Operation switch
    {
        ScoreValueOperation.IncrementBy1 => 1,
        ScoreValueOperation.DecrementBy1 => -1,
        ScoreValueOperation.Add => operand,
        ScoreValueOperation.Subtract => -operand,
        _ => operand - current,
    });

    protected bool NeedsValue => Operation is not (ScoreValueOperation.IncrementBy1 or ScoreValueOperation.DecrementBy1);
}
