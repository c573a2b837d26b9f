/*
 * Refers to a VariableDefinition, registered for cleanup when its load begins.
 */
namespace OskelShared.Package.Core;

public class VariableDefinitionAssetReference(string guid) : GameDataAssetReferenceCached<VariableDefinition>(guid)
{
    public VariableDefinitionAssetReference() : this("")
    {
    }
}
