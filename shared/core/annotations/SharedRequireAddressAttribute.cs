namespace OskelShared.Package.Core;

/// <summary>The referenced asset must be loadable by its id.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class SharedRequireAddressAttribute : Attribute;
