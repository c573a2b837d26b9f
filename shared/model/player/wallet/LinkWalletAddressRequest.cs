/*
 * Names a wallet address to link and its type.
 */
namespace OskelShared.Package.Model.Player;

public class LinkWalletAddressRequest : BaseJsonObject
{
    public string? WalletAddress { get; set; }
    /// <summary>
    /// Leaving the type out means ExternalWallet; assigning null replaces that default.
    /// </summary>
    public WalletAddressType? WalletType { get; set; } = WalletAddressType.ExternalWallet;
}
