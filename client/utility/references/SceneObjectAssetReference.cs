/*
 * Caches a Component rather than a SceneObject, despite the class name.
 */
namespace Trailvex.Client.Utility;

public class SceneObjectAssetReference(string guid) : AssetReferenceCached<Component>(guid);
