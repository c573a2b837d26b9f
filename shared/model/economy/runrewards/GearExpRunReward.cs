using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>Sparks of a piece of gear.</summary>
public class GearExpRunReward : RunReward
{
    private Gear? gear;

    public override string? TypeName => "Gear";
    public string? GearId { get; set; }
    public int GearLevel { get; set; }
    public int GearExp { get; set; }

    [JsonIgnore]
    public Gear? Gear
    {
        get => gear ??= SharedGameDataControllerProvider.Instance.Get<Gear>(GearId);
        internal set
        {
            gear = value;
            GearId = value?.Id;
        }
    }
}
