/*
 * Keeps a float that threads can add to without a lock, by compare-and-exchange.
 */
namespace OskelShared.Package.Utils;

public class ThreadSafeFloat(float initial = 0) : IThreadSafe<float>
{
    private float internalValue = initial;

    public float Value
    {
        get => internalValue;
        set => internalValue = value;
    }

    public float Add(float value)
    {
        // A failed exchange means that another thread wrote first, so the sum is computed again
        // from its value.
        while (true)
        {
            var old = internalValue;
            var sum = old + value;
            // Compared by bits, because NaN is not equal to itself.
            if (BitConverter.SingleToInt32Bits(Interlocked.CompareExchange(ref internalValue, sum, old)) == BitConverter.SingleToInt32Bits(old))
                return sum;
        }
    }
}
