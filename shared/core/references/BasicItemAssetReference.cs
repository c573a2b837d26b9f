/*
 * Refers to a BaseItem, registered for cleanup when its load begins.
 */
namespace OskelShared.Package.Core;

public class BasicItemAssetReference(string guid) : GameDataAssetReferenceCached<BaseItem>(guid);
