/*
 * Names an item to transfer and the wallet that receives it; blank strings fail the Required
 * checks just as null does.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Player;

public class TransferNftRequest : BaseJsonObject
{
    [Required(ErrorMessage = "Missing item instance id.")]
    public string? ItemInstanceId { get; set; }

    [Required(ErrorMessage = "Missing destination wallet address.")]
    public string? DestinationWalletAddress { get; set; }
}
