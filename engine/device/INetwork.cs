namespace Trailvex.Engine;

/// <summary>The phone's connectivity, and plain HTTP requests. A request times out after 30 s and is limited to 10 MB.</summary>
public interface INetwork
{
    Reachability Reachability { get; }
    NetworkStatus Status { get; }
    void VerifyAgain();

    /// <summary>The round-trip time in milliseconds.</summary>
    FrameTask<int> PingAsync(string host);

    FrameTask<byte[]> GetAsync(string url, CancellationToken token = default);
    FrameTask<string> PostFormAsync(string url, IReadOnlyDictionary<string, string> form);
}
