namespace Trailvex.Engine;

/// <summary>The phone's connection, and plain requests over it. A request fails after 30 s or 10 MB.</summary>
public interface INetwork
{
    Reachability Reachability { get; }
    NetworkStatus Status { get; }
    void VerifyAgain();

    /// <summary>The answer's time in milliseconds.</summary>
    FrameTask<int> PingAsync(string host);

    FrameTask<byte[]> GetAsync(string url, CancellationToken token = default);
    FrameTask<string> PostFormAsync(string url, IReadOnlyDictionary<string, string> form);
}
