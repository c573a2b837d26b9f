/*
 * Refers to a GameEventTask, registered for cleanup when its load begins.
 */
namespace OskelShared.Package.Core;

public class GameEventTaskAssetReference(string guid) : GameDataAssetReferenceCached<GameEventTask>(guid);
