/*
 * Caches a Sprite without registering it for the content registry's cleanup.
 */
namespace OskelShared.Package.Core;

public class SpriteAssetReference(string guid) : AssetReferenceCached<Sprite>(guid);
