/*
 * Checks that the thread-safe numbers lose no update under parallel additions and that adding to
 * NaN returns.
 */
namespace OskelShared.Tests;

public class ThreadSafeNumberTests
{
    [Fact]
    public void No_concurrent_addition_is_lost()
    {
        ThreadSafeInt whole = new();
        ThreadSafeFloat single = new();
        ThreadSafeDouble large = new(1);
        Parallel.For(0, 4, _ =>
        {
            for (var i = 0; i < 50_000; i++)
            {
                whole.Increment();
                single.Add(1);
                large.Add(0.5);
            }
        });
        // Four times 50,000 rounds make 200,000 additions; the double starts at 1 and gains half
        // of that, 100,001.
        Assert.Equal((200_000, 200_000f, 100_001d), (whole.Value, single.Value, large.Value));
    }

    /// <summary>
    /// NaN is unequal to itself, so a compare-and-retry loop using == would never finish.
    /// </summary>
    [Fact]
    public void Adding_to_NaN_terminates() => Assert.True(float.IsNaN(new ThreadSafeFloat(float.NaN).Add(1)));
}
