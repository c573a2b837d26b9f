namespace OskelShared.Package.Core;

/// <summary>The target's context is not checked.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field | AttributeTargets.Property)]
public class SkipContextAttributeProcessingAttribute : Attribute;
