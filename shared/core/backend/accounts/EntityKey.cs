/*
 * Identifies an entity by an id together with a type; either may be null.
 */
namespace OskelShared.Package.Core;

public class EntityKey
{
    public string? Id { get; set; }
    public string? Type { get; set; }
}
