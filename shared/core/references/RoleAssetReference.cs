/*
 * Refers to a Role, registered for cleanup when its load begins.
 */
namespace OskelShared.Package.Core;

public class RoleAssetReference(string guid) : GameDataAssetReferenceCached<Role>(guid);
