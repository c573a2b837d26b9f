/*
 * Refers to a GameEvent, registered for cleanup when its load begins.
 */
namespace OskelShared.Package.Core;

public class GameEventAssetReference(string guid) : GameDataAssetReferenceCached<GameEvent>(guid);
