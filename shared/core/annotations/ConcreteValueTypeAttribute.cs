namespace OskelShared.Package.Core;

/// <summary>Marks a kind of value that a variable may start with.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Interface, Inherited = false)]
public class ConcreteValueTypeAttribute : Attribute;
