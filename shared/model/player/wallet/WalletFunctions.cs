namespace OskelShared.Package.Model.Player;

/// <summary>The cloud function of wallets.</summary>
public static class WalletFunctions
{
    public static readonly CloudFunction<LinkWalletAddressRequest, LinkWalletAddressResponse> LinkExternalWalletAddress = new();
}
