/*
 * Returns the address of the linked external wallet, or null when none is set.
 */
namespace OskelShared.Package.Model.Player;

public class GetLinkedWalletAddressesResponse : BaseJsonObject
{
    public string? ExternalWallet { get; set; }
}
