/*
 * Identifies one item granted for an ad by its item id.
 */
namespace OskelShared.Package.Core;

public class AdRewardItemGranted
{
    public string? ItemId { get; set; }
}
