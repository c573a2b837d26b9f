namespace Trailvex.Engine;

/// <summary>Stores a private field, or a property's backing field (<c>[field: Authored]</c>), in the asset file.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AuthoredAttribute : Attribute;
