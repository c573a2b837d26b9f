/*
 * Indexes the backend's gear data by gear id. A null list gives an empty map, and of two gears
 * with one id the later wins.
 */
namespace OskelShared.Package.Model.Economy.Equipment;

public class GearExtraDataMap : BaseJsonObject
{
    private Dictionary<string, GearExtraData> gearDataMap = [];

    public Dictionary<string, GearExtraData> GearDataMap { get => gearDataMap; set => gearDataMap = value ?? []; }

    public GearExtraDataMap() { }

    public GearExtraDataMap(IEnumerable<Gear>? gearList)
    {
        foreach (var gear in gearList ?? [])
            gearDataMap[gear.Id] = new GearExtraData(gear);
    }
}
