/*
 * Fixes the cached reference's asset type to WwiseAddressableSoundBank, adding no members.
 */
namespace Trailvex.Client.Utility;

public class WwiseSoundBankAssetReference(string guid) : AssetReferenceCached<WwiseAddressableSoundBank>(guid);
