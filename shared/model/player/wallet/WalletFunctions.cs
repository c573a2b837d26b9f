/*
 * Declares the cloud function that links a wallet address, with its request and response types.
 */
namespace OskelShared.Package.Model.Player;

public static class WalletFunctions
{
    public static readonly CloudFunction<LinkWalletAddressRequest, LinkWalletAddressResponse> LinkExternalWalletAddress = new();
}
