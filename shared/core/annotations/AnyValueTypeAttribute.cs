namespace OskelShared.Package.Core;

/// <summary>Base of the marks that say which kind of value a field accepts.</summary>
public abstract class AnyValueTypeAttribute : Attribute;
