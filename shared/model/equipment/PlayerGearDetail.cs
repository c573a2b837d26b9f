/*
 * Describes one piece of a player's gear by content id, instance id, level and experience, with
 * optional NFT details.
 */
namespace OskelShared.Package.Model.Economy.Equipment;

public class PlayerGearDetail : BaseJsonObject
{
    public string? GearId { get; set; }
    public string? GearItemInstanceId { get; set; }
    public GearNftDetails? NftDetails { get; set; }
    public int GearLevel { get; set; }
    public int GearExp { get; set; }
}
