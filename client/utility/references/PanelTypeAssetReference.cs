namespace Trailvex.Client;

public class PanelTypeAssetReference(string guid) : AssetReferenceCached<PanelType>(guid);
