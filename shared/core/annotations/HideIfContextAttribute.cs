namespace OskelShared.Package.Core;

/// <summary>The editor hides the target where the surrounding context is of this type.</summary>
public class HideIfContextAttribute(Type contextType) : ContextBasedAttribute(contextType);
