/*
 * Names the title player whose role and loadout are wanted.
 */
namespace OskelShared.Package.Model.Economy.Equipment;

public class GetPlayerRoleAndLoadoutRequest : BaseJsonObject
{
    public string? TitlePlayerId { get; set; }
}
