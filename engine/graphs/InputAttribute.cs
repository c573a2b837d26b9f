namespace Trailvex.Engine;

/// <summary>Makes a field of a <see cref="Node"/> an input port; its own value holds while nothing is connected.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class InputAttribute : Attribute;
