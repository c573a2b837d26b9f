namespace Trailvex.Client.Host;

/// <summary>Whether the device has verified internet access.</summary>
public class NetConnectionStatus
{
    private bool prevIsNetworkReady = true;

    /// <summary>Raised by <see cref="Update"/>.</summary>
    public Action? NetworkLost;

    /// <inheritdoc cref="NetworkLost"/>
    public Action? NetworkFound;

    public Reachability InternetReachability => Device.Network.Reachability;
    public NetworkStatus InternetVerifiedStatus => Device.Network.Status;
    public bool InternetVerifiedStatusPending => InternetVerifiedStatus == NetworkStatus.PendingVerification;
    public bool IsNetworkReady => IsReachable && InternetVerifiedStatus == NetworkStatus.Verified;

    private bool IsReachable => InternetReachability != Reachability.None;

    public async FrameTask WaitForInternetToBecomeReachableAsync(CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        while (!IsNetworkReady)
        {
            await FrameTask.WaitUntil(() => IsReachable, token);
            Device.Network.VerifyAgain();
            await FrameTask.WaitUntil(() => !IsReachable || !InternetVerifiedStatusPending, token);
            // A check that completes synchronously must not keep the frame from ending.
            if (!IsNetworkReady)
                await FrameTask.NextFrame(token);
        }
    }

    /// <summary>Raises the events for access lost or found since the last call.</summary>
    public void Update()
    {
        if (IsNetworkReady == prevIsNetworkReady)
            return;
        prevIsNetworkReady = !prevIsNetworkReady;
        (prevIsNetworkReady ? NetworkFound : NetworkLost)?.Invoke();
    }

    public override string ToString() =>
        $"Reachability: {InternetReachability} | Verified: {InternetVerifiedStatus} | {nameof(IsNetworkReady)}: {IsNetworkReady}";
}
