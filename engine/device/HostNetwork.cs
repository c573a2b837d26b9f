/*
 * Gives the game pings and web requests over the computer's real connection, as long as the
 * simulated phone is online. Each request calls RequireNetwork first, and the web requests also
 * pass their URL through Address. They share one HttpClient, which lives until Dispose.
 */
using System.Net.NetworkInformation;

namespace Trailvex.Engine;

/// <summary>The computer's network, unreachable while the simulated phone is offline.</summary>
internal sealed class HostNetwork(SimulatedPhone phone) : INetwork, IDisposable
{
    private static readonly TimeSpan requestTimeout = TimeSpan.FromSeconds(30);
    /// <summary>
    /// A larger response body makes the request fail instead of filling the memory.
    /// </summary>
    private const int MostBytes = 10 * 1024 * 1024;

    private readonly HttpClient http = new() { Timeout = requestTimeout, MaxResponseContentBufferSize = MostBytes };

    public Reachability Reachability => phone.Network;
    /// <summary>
    /// Nothing is probed: whatever the phone reports other than None counts as verified.
    /// </summary>
    public NetworkStatus Status => Reachability == Reachability.None ? NetworkStatus.Offline : NetworkStatus.Verified;

    /// <summary>Nothing to do: the status always follows the phone's switch.</summary>
    public void VerifyAgain() { }

    public async FrameTask<int> PingAsync(string host)
    {
        RequireNetwork();
        using var ping = new Ping();
        var reply = await ping.SendPingAsync(host, requestTimeout);
        // The result is in milliseconds. A reply that is not a success, such as a timeout, becomes
        // an exception, so callers never get a number for it.
        return reply.Status == IPStatus.Success ? (int)reply.RoundtripTime : throw new PingException($"{host} does not answer: {reply.Status}.");
    }

    public async FrameTask<byte[]> GetAsync(string url, CancellationToken token = default)
    {
        RequireNetwork();
        return await http.GetByteArrayAsync(Address(url), token);
    }

    public async FrameTask<string> PostFormAsync(string url, IReadOnlyDictionary<string, string> form)
    {
        RequireNetwork();
        using var content = new FormUrlEncodedContent(form);
        using var response = await http.PostAsync(Address(url), content);
        // A status outside 200 to 299 throws before the body is read.
        response.EnsureSuccessStatusCode();
        return await response.Content.ReadAsStringAsync();
    }

    public void Dispose() => http.Dispose();

    /// <summary>
    /// Relative addresses and other schemes, such as file, are refused before a request is made.
    /// </summary>
    private static Uri Address(string url) => Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme is "http" or "https"
        ? address
        : throw new ArgumentException($"Only http and https addresses can be fetched, not {url}.", nameof(url));

    private void RequireNetwork()
    {
        // The switch is checked only at the start, so going offline later doesn't stop a running
        // request.
        if (Reachability == Reachability.None)
            throw new HttpRequestException("The phone has no connection.");
    }
}
