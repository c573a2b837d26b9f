namespace OskelShared.Package.Model.Economy.Equipment;

/// <summary>The cloud functions of gear and loadouts.</summary>
public static class EquipmentFunctions
{
    public static readonly CloudFunction<UpgradeGearRequest, UpgradeGearResponse> UpgradeGear = new();
    public static readonly CloudFunction<GetPlayerRoleAndLoadoutRequest, GetPlayerRoleAndLoadoutResponse> GetPlayerRoleAndLoadout = new();
    public static readonly CloudFunction<SetPlayerRoleAndLoadoutRequest, string> SetPlayerRoleAndLoadout = new();
}
