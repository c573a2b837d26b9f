namespace Trailvex.Engine;

/// <summary>Thrown when a test's action or expectation fails.</summary>
public sealed class TestHostException(string message) : Exception(message);
