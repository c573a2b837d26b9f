namespace OskelShared.Package.Core;

/// <summary>Base of the attributes that say which context content is evaluated against.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field | AttributeTargets.Property)]
public abstract class ContextBasedAttribute(Type? contextType) : Attribute
{
    public Type? ContextType { get; } = contextType;
}
