namespace Trailvex.Client;

public class TutorialAssetReferenece(string guid) : AssetReferenceCached<Tutorial>(guid);
