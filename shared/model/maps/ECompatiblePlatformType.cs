/*
 * Names the kinds of obstacle that a story can be written for.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public enum ECompatiblePlatformType { Barricade, Stronghold }
