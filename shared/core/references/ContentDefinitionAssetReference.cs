/*
 * Refers to a ContentDefinition, registered for cleanup when its load begins.
 */
namespace OskelShared.Package.Core;

public class ContentDefinitionAssetReference(string guid) : GameDataAssetReferenceCached<ContentDefinition>(guid);
