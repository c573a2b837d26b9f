namespace OskelShared.Package.Core;

/// <summary>The target is evaluated against this context.</summary>
public class ContextAttribute(Type contextType) : ContextBasedAttribute(contextType);
