/*
 * Fixes the cached reference's asset type to GameEventVariableDefinition, adding no members.
 */
namespace Trailvex.Client.Utility;

public class GameEventVariableDefinitionAssetReference(string guid) : AssetReferenceCached<GameEventVariableDefinition>(guid);
