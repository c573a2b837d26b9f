/*
 * Names an item to import and the wallet it comes from.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Player;

public class ImportNftContextRequest : BaseJsonObject
{
    [Required(ErrorMessage = "Missing object id / item instance id")]
    public string? ObjectId { get; set; }

    [Required(ErrorMessage = "Missing source wallet address.")]
    public string? SourceWalletAddress { get; set; }

    /// <summary>An alias of <see cref="ObjectId"/>.</summary>
    public string? ItemInstanceId
    {
        // Both names read and write one stored value, so setting either satisfies the Required
        // check on ObjectId, and the last one set wins.
        get => ObjectId;
        set => ObjectId = value;
    }
}
