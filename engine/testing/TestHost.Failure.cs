namespace Trailvex.Engine;

/// <summary>What a failing test tells.</summary>
public sealed partial class TestHost
{
    private Exception Failure(string message) => new TimeoutException($"{message}{Environment.NewLine}The log's end:{Environment.NewLine}{log}");
}
