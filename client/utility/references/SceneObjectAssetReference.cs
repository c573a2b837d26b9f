namespace Trailvex.Client;

public class SceneObjectAssetReference(string guid) : AssetReferenceCached<Component>(guid);
