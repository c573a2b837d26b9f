/*
 * Returns the linked address and its type.
 */
namespace OskelShared.Package.Model.Player;

public class LinkWalletAddressResponse : BaseJsonObject
{
    public string? WalletAddress { get; set; }
    public WalletAddressType WalletType { get; set; }
    /// <summary>
    /// Derived from WalletType, so the two can't disagree; an undefined value gives its number as
    /// text.
    /// </summary>
    public string WalletTypeName => WalletType.ToString();
}
