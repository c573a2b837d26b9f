/*
 * Holds the two bounds and leaves the draw itself to CreateRandomValue in the subclass.
 */
namespace OskelShared.Package.Rules;

/// <summary>A number drawn anew each time between two bounds.</summary>
public abstract class RandomNumericValue<Tprim, Tvalue> : ComputedValue, INumberEverywhere where Tvalue : INumericValue
{
    public Tprim Min;
    public Tprim Max;

    protected RandomNumericValue(Tprim min, Tprim max)
    {
        Min = min;
        Max = max;
    }

    protected abstract Tvalue CreateRandomValue();

    /// <summary>
    /// Sealed and blind to the context, so a subclass can change only how the number is drawn.
    /// </summary>
    protected internal sealed override IValue Provide<C>(C context) => CreateRandomValue();
}
