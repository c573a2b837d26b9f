namespace Trailvex.Client;

public class PanelViewControllerProviderAssetReferenece(string guid) : AssetReferenceCached<PanelViewControllerProvider>(guid);
