/*
 * Caches a SpriteSheet without registering it for the content registry's cleanup.
 */
namespace OskelShared.Package.Core;

public class RichTextSpriteAssetReference(string guid) : AssetReferenceCached<SpriteSheet>(guid);
