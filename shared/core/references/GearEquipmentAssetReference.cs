/*
 * Refers to a Gear, registered for cleanup when its load begins.
 */
namespace OskelShared.Package.Core;

public class GearEquipmentAssetReference(string guid) : GameDataAssetReferenceCached<Gear>(guid);
