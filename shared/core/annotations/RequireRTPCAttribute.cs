namespace OskelShared.Package.Core;

/// <summary>Marks a field that must name a sound parameter; the content check reports one that is left empty.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class RequireRTPCAttribute : RequiredInContentAttribute;
