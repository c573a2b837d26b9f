/*
 * Exposes a variable's constant flag and both stored values, with only the runtime value writable.
 */
namespace Trailvex.Client.Run;

public interface IVariableType<T>
{
    bool IsStatic { get; }
    T StaticValue { get; }
    T RuntimeValue { get; set; }
}
