namespace OskelShared.Package.Core;

/// <summary>The field must hold a valid time span.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class ValidTimeSpanAttribute : Attribute;
