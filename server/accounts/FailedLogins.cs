using System.Net;

namespace Trailvex.Server;

/// <summary>Stops guessing, without letting a stranger lock somebody out.</summary>
internal sealed class FailedLogins(ServiceLimits limits, TimeProvider time)
{
    private readonly RateLimit<(string, IPAddress)> forAddressFromSource = new(limits.FailedLoginsForAddressFromSource, time);
    private readonly RateLimit<IPAddress> fromSource = new(limits.FailedLoginsFromSource, time);
    private readonly RateLimit<string> forAddress = new(limits.FailedLoginsForAddress, time);

    public bool Allows(string address, IPAddress source) =>
        !forAddressFromSource.IsUsedUp((address, source)) && !fromSource.IsUsedUp(source) && !forAddress.IsUsedUp(address);

    public void Add(string address, IPAddress source)
    {
        forAddressFromSource.TryTake((address, source));
        fromSource.TryTake(source);
        forAddress.TryTake(address);
    }
}
