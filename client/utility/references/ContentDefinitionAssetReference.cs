namespace Trailvex.Client;

public class ContentDefinitionAssetReference(string guid) : AssetReferenceCached<ContentDefinition>(guid);
