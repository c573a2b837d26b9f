namespace OskelShared.Package.Core;

/// <summary>Base of the attributes that say which type of value a field accepts.</summary>
public abstract class AnyValueTypeAttribute : Attribute;
