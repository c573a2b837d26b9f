namespace Trailvex.Server;

/// <summary>Serves calls of <c>/function/{name}</c> with this class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CloudFunctionAttribute(string name) : EndpointAttribute(name)
{
    /// <summary>What a running match has brought the caller so far is credited first.</summary>
    public bool SettlesRun { get; init; }
}
