namespace OskelShared.Package.Core;

/// <summary>The editor checks the content again when the field changes.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class RefreshVantleValidatorsOnValueChangeAttribute : Attribute;
