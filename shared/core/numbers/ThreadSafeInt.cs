/*
 * Keeps an int whose additions are atomic through Interlocked; each returns the new value.
 */
namespace OskelShared.Package.Utils;

public class ThreadSafeInt(int initial = 0) : IThreadSafe<int>
{
    private int internalValue = initial;

    public int Value
    {
        get => internalValue;
        set => internalValue = value;
    }

    /// <summary>
    /// Overflow wraps without an exception: int.MaxValue plus 1 gives int.MinValue.
    /// </summary>
    public int Add(int value) => Interlocked.Add(ref internalValue, value);

    public int Increment() => Interlocked.Increment(ref internalValue);

    public int Decrement() => Interlocked.Decrement(ref internalValue);
}
