namespace OskelShared.Package.Core;

/// <summary>The target is evaluated against the context of its owner.</summary>
public class DynamicContextAttribute() : ContextBasedAttribute(null);
