namespace OskelShared.Package.Core;

/// <summary>The accepted kind of value follows from the field's owner.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class DynamicValueTypeAttribute : AnyValueTypeAttribute;
