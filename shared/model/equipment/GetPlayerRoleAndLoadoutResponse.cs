/*
 * Adds a role id to the gear details; each read of Nothing builds a new, empty response.
 */
namespace OskelShared.Package.Model.Economy.Equipment;

public class GetPlayerRoleAndLoadoutResponse : PlayerGearDetail
{
    public string? RoleId { get; set; }

    public static GetPlayerRoleAndLoadoutResponse Nothing => new();
}
