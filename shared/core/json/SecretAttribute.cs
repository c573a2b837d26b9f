namespace OskelShared.Package.Utils;

/// <summary>Keeps a record's member (a password, a ticket) out of its text form, which goes to logs.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class SecretAttribute : Attribute;
