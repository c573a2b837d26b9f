namespace Trailvex.Engine;

/// <summary>The game did not do what a test has asked of it.</summary>
public sealed class TestHostException(string message) : Exception(message);
