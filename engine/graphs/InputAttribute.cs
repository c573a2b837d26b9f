namespace Trailvex.Engine;

/// <summary>
/// Makes a field of a <see cref="Node"/> an input port; its own value holds while nothing is connected. A list gives
/// one port for each connection: <c>Values 0</c>, <c>Values 1</c>.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class InputAttribute : Attribute
{
    /// <summary>Whether the port accepts values of any type, not only the field's.</summary>
    public bool AnyType { get; init; }
}
