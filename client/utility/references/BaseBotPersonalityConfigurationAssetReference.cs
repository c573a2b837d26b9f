/*
 * Names a BaseBotPersonalityConfiguration by guid; loading and caching are inherited.
 */
namespace Trailvex.Client.Utility;

public class BaseBotPersonalityConfigurationAssetReference(string guid) : AssetReferenceCached<BaseBotPersonalityConfiguration>(guid);
