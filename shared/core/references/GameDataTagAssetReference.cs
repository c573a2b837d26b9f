/*
 * Refers to a GameDataTag, registered for cleanup when its load begins.
 */
namespace OskelShared.Package.Core;

public class GameDataTagAssetReference(string guid) : GameDataAssetReferenceCached<GameDataTag>(guid);
