/*
 * Reports the sparks used and left, with the item instances that were updated or revoked; both
 * lists may be null.
 */
namespace OskelShared.Package.Model.Economy.Equipment;

public class UpgradeGearSparksConsumedInfo : BaseJsonObject
{
    public int TotalSparksConsumed { get; set; }
    public int TotalSparksRemaining { get; set; }
    public List<InventoryItemInstance>? UpdatedItemInstances { get; set; }
    public List<string>? RevokedItemInstanceIds { get; set; }
}
