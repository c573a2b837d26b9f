/*
 * Names a VirtualCurrency by guid, with loading and caching inherited.
 */
namespace Trailvex.Client.Utility;

public class VirtualCurrencyAssetReference(string guid) : AssetReferenceCached<VirtualCurrency>(guid);
