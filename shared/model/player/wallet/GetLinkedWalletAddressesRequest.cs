/*
 * Asks for the linked wallet addresses and adds no parameters to the base type.
 */
namespace OskelShared.Package.Model.Player;

public class GetLinkedWalletAddressesRequest : BaseJsonObject;
