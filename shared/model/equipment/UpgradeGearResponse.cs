/*
 * Returns the outcome of a gear upgrade: the new level, the remaining experience and optional
 * details of currency, sparks and NFT. GearId and Gear share one link, and only the id goes into
 * JSON.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy.Equipment;

public class UpgradeGearResponse : BaseJsonObject
{
    private ContentLink<Gear> gear;

    public string? GearId
    {
        get => gear.Id;
        set => gear.Id = value;
    }

    public string? GearItemInstanceId { get; set; }
    public int NewLevel { get; set; }
    public int RemainingExp { get; set; }
    public UpgradeGearCurrencySpentInfo? CurrencySpentInfo { get; set; }
    public UpgradeGearSparksConsumedInfo? SparksConsumedInfo { get; set; }
    public GearNftDetails? NftDetails { get; set; }

    [JsonIgnore]
    public Gear? Gear
    {
        get => gear.Content;
        set => gear.Content = value;
    }
}
