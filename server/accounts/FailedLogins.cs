using System.Net;

namespace Trailvex.Server;

/// <summary>
/// Limits password guessing without letting a stranger lock an account. A login counts as failed from its start, so parallel attempts count too.
/// </summary>
internal sealed class FailedLogins(ServiceLimits limits, TimeProvider time)
{
    private readonly Lock gate = new();
    private readonly RateLimit<(string, IPAddress)> forAddressFromSource = new(limits.FailedLoginsForAddressFromSource, time);
    private readonly RateLimit<IPAddress> fromSource = new(limits.FailedLoginsFromSource, time);
    private readonly RateLimit<string> forAddress = new(limits.FailedLoginsForAddress, time);

    /// <summary>Counts a login as failed and returns the action that undoes this; null when the limit is reached.</summary>
    public Action? TryAdd(string address, IPAddress source)
    {
        lock (gate)
        {
            // Behind a tunnel all players are one source, so its limit spares the addresses that haven't failed from there.
            if (forAddressFromSource.IsUsedUp((address, source)) || forAddress.IsUsedUp(address)
                || (fromSource.IsUsedUp(source) && forAddressFromSource.IsInUse((address, source))))
                return null;
            forAddressFromSource.TryTake((address, source));
            forAddress.TryTake(address);
            var countsForSource = fromSource.TryTake(source);
            return () =>
            {
                forAddressFromSource.GiveBack((address, source));
                forAddress.GiveBack(address);
                if (countsForSource)
                    fromSource.GiveBack(source);
            };
        }
    }
}
