/*
 * Returns the two wallets of an import together with its transfer context; each can be null.
 */
namespace OskelShared.Package.Model.Player;

public class ImportNftContextResponse : BaseJsonObject
{
    public string? SourceWalletAddress { get; set; }
    public string? DestinationWalletAddress { get; set; }
    public string? TransferContext { get; set; }
}
