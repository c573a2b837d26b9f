/*
 * Refers to a BaseObjective, registered for cleanup when its load begins.
 */
namespace OskelShared.Package.Core;

public class BaseObjectiveAssetReference(string guid) : GameDataAssetReferenceCached<BaseObjective>(guid);
