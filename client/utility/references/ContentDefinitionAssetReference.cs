/*
 * Names a ContentDefinition by guid, with loading and caching inherited.
 */
namespace Trailvex.Client.Utility;

public class ContentDefinitionAssetReference(string guid) : AssetReferenceCached<ContentDefinition>(guid);
