namespace OskelShared.Package.Rules;

/// <summary>Marks values that content editors list among the event parameters.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class EventParameterAttribute : Attribute;
