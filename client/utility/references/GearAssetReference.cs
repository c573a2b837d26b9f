namespace Trailvex.Client;

public class GearAssetReference(string guid) : AssetReferenceCached<Gear>(guid);
