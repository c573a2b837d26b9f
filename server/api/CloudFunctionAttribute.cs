namespace Trailvex.Server;

/// <summary>Serves calls of <c>/function/{name}</c> with this class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CloudFunctionAttribute(string name) : EndpointAttribute(name);
