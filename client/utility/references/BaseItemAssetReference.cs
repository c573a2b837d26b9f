namespace Trailvex.Client;

public class BaseItemAssetReference(string guid) : AssetReferenceCached<BaseItem>(guid);
