/*
 * Keeps a double that threads can add to without a lock, by compare-and-exchange.
 */
namespace OskelShared.Package.Utils;

public class ThreadSafeDouble(double initial = 0) : IThreadSafe<double>
{
    private double internalValue = initial;

    public double Value
    {
        get => internalValue;
        set => internalValue = value;
    }

    public double Add(double value)
    {
        // Another thread may write between the read and the exchange; the loop then adds again to
        // the newer value.
        while (true)
        {
            var old = internalValue;
            var sum = old + value;
            // Compared by bits, because NaN is not equal to itself.
            if (BitConverter.DoubleToInt64Bits(Interlocked.CompareExchange(ref internalValue, sum, old)) == BitConverter.DoubleToInt64Bits(old))
                return sum;
        }
    }
}
