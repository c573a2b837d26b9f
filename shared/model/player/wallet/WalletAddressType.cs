/*
 * Tells the kind of a wallet address; ExternalWallet is zero and so the enum's default.
 */
namespace OskelShared.Package.Model.Player;

public enum WalletAddressType
{
    ExternalWallet = 0,
}
