namespace Trailvex.Client;

public class VirtualCurrencyAssetReference(string guid) : AssetReferenceCached<VirtualCurrency>(guid);
