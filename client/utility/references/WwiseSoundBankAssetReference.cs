namespace Trailvex.Client;

public class WwiseSoundBankAssetReference(string guid) : AssetReferenceCached<WwiseAddressableSoundBank>(guid);
