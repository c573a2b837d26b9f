namespace Trailvex.Client;

public class LocalSimConfigAssetReferenece(string guid) : AssetReferenceCached<LocalSimConfig>(guid);
