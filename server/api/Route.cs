namespace Trailvex.Server;

/// <summary>The name under which an endpoint is called, and how.</summary>
/// <param name="IsFunction">True for a cloud function, false for a client operation.</param>
/// <param name="IsAskedOnce">See <see cref="ClientOperationAttribute.IsAskedOnce"/>.</param>
internal sealed record Route(string Name, bool IsFunction, bool IsAskedOnce = false);
