/*
 * Names a BaseItem by guid and inherits its loading and caching.
 */
namespace Trailvex.Client.Utility;

public class BaseItemAssetReference(string guid) : AssetReferenceCached<BaseItem>(guid);
