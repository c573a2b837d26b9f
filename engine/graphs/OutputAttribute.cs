namespace Trailvex.Engine;

/// <summary>Makes a field of a <see cref="Node"/> an output port.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OutputAttribute : Attribute;
