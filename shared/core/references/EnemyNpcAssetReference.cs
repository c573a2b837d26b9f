/*
 * Refers to an EnemyNpc, registered for cleanup when its load begins.
 */
namespace OskelShared.Package.Core;

public class EnemyNpcAssetReference(string guid) : GameDataAssetReferenceCached<EnemyNpc>(guid);
