namespace OskelShared.Package.Core;

/// <summary>The request of functions that need to know nothing but the caller.</summary>
public sealed class NoRequest : BaseJsonObject;
