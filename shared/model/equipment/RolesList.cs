/*
 * Wraps the roles in one JSON object; the list may be null.
 */
namespace OskelShared.Package.Model.Economy.Equipment;

public class RolesList : BaseJsonObject
{
    public List<Role>? Roles { get; set; }
}
