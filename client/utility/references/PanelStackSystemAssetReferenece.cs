namespace Trailvex.Client;

public class PanelStackSystemAssetReferenece(string guid) : AssetReferenceCached<PanelStackSystem>(guid);
