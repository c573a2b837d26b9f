namespace OskelShared.Package.Core;

/// <summary>Marks a field that must name an asset by its address; the content check reports one that is left empty.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class RequireAddressAttribute : RequiredInContentAttribute;
