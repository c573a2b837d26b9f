namespace Trailvex.Client;

public class GameEventVariableDefinitionAssetReference(string guid) : AssetReferenceCached<GameEventVariableDefinition>(guid);
