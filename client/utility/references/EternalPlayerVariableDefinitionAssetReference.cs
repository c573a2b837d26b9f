namespace Trailvex.Client;

public class EternalPlayerVariableDefinitionAssetReference(string guid) : AssetReferenceCached<EternalPlayerVariableDefinition>(guid);
