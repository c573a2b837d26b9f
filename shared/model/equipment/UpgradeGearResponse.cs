using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy.Equipment;

public class UpgradeGearResponse : BaseJsonObject
{
    private Gear? gear;

    public string? GearId { get; set; }
    public string? GearItemInstanceId { get; set; }
    public int NewLevel { get; set; }
    public int RemainingExp { get; set; }
    public UpgradeGearCurrencySpentInfo? CurrencySpentInfo { get; set; }
    public UpgradeGearSparksConsumedInfo? SparksConsumedInfo { get; set; }
    public GearNftDetails? NftDetails { get; set; }

    [JsonIgnore]
    public Gear? Gear
    {
        get
        {
            if (gear is null && GearId is not null) gear = SharedGameDataControllerProvider.Instance.Get<Gear>(GearId);
            return gear;
        }
        set
        {
            gear = value;
            GearId = value?.Id;
        }
    }
}
