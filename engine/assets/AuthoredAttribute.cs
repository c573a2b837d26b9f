namespace Trailvex.Engine;

/// <summary>Stores a private field, or a property's own field (<c>[field: Authored]</c>), in the asset file.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AuthoredAttribute : Attribute;
