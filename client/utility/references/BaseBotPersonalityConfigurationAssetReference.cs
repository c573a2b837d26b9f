namespace Trailvex.Client;

public class BaseBotPersonalityConfigurationAssetReference(string guid) : AssetReferenceCached<BaseBotPersonalityConfiguration>(guid);
