namespace OskelShared.Package.Core;

/// <summary>The field must hold a valid time span.</summary>
public class ValidTimeSpanAttribute : Attribute;
