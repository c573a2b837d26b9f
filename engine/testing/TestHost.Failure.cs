/*
 * Builds the exception for a failed step, adding a fresh screenshot and the last log entries to
 * its message.
 */
namespace Trailvex.Engine;

/// <summary>The messages of failing tests.</summary>
public sealed partial class TestHost
{
    /// <summary>
    /// Shared by all hosts and raised atomically, so each failure in the process gets its own file
    /// name.
    /// </summary>
    private static int failures;

    private TestHostException Failure(string message)
    {
        var picture = Path.Combine(AppContext.BaseDirectory, "pictures", $"failure-{Interlocked.Increment(ref failures)}.png");
        Directory.CreateDirectory(Path.GetDirectoryName(picture)!);
        File.WriteAllBytes(picture, Png());
        return new($"{message}{Environment.NewLine}The screen: {picture}{Environment.NewLine}The log's end:{Environment.NewLine}{log}");
    }
}
