namespace OskelShared.Package.Core;

/// <summary>The request of functions without parameters.</summary>
public sealed class NoRequest : BaseJsonObject;
