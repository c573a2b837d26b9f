using Trailvex.Client.Host;

namespace Trailvex.Client.Events;

/// <summary>Makes the backend call that links an external wallet to the account.</summary>
public class BrineflareLinkService : GameService<BrineflareLinkService>
{
    /// <summary>Retried in addition to the common codes.</summary>
    public static readonly List<PlayFabErrorCode> BrineflareLinkRetryErrors = [PlayFabErrorCode.ConcurrentEditError];

    /// <exception cref="RequestErrorException">The request fails.</exception>
    public FrameTask<LinkWalletAddressResponse> LinkExternalWalletAddressAysync(string walletAddress) => CallFunction(
        WalletFunctions.LinkExternalWalletAddress, new LinkWalletAddressRequest { WalletAddress = walletAddress }, additionalErrors: BrineflareLinkRetryErrors);
}
