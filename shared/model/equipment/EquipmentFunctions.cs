/*
 * Fixes the request and response types of the equipment cloud functions; setting the loadout
 * answers with a plain string, not a response class.
 */
namespace OskelShared.Package.Model.Economy.Equipment;

public static class EquipmentFunctions
{
    public static readonly CloudFunction<UpgradeGearRequest, UpgradeGearResponse> UpgradeGear = new();
    public static readonly CloudFunction<GetPlayerRoleAndLoadoutRequest, GetPlayerRoleAndLoadoutResponse> GetPlayerRoleAndLoadout = new();
    public static readonly CloudFunction<SetPlayerRoleAndLoadoutRequest, string> SetPlayerRoleAndLoadout = new();
}
