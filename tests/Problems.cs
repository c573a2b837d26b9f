namespace Trailvex.Tests;

internal static class Problems
{
    /// <summary>Fails with every problem in full, one a line. Assert.Empty and Assert.Equal would cut them short.</summary>
    public static void AssertNone(IEnumerable<string> problems)
    {
        var all = problems.ToList();
        Assert.True(all.Count == 0, $"{all.Count} problems:\n{string.Join('\n', all)}");
    }
}
