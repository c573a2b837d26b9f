namespace Trailvex.Engine;

/// <summary>Keeps a public field out of the asset file.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotAuthoredAttribute : Attribute;
