/*
 * Fixes the cached reference's asset type to EternalPlayerVariableDefinition, adding no members.
 */
namespace Trailvex.Client.Utility;

public class EternalPlayerVariableDefinitionAssetReference(string guid) : AssetReferenceCached<EternalPlayerVariableDefinition>(guid);
