/*
 * Gives conditions the comparisons of an integer variable with a number or another variable, both
 * sides read through Current. GreaterThan and LessThan are strict: 5 against 5 fails both.
 */
namespace Trailvex.Client.Run;

public class IntVariable : Variable<int>
{
    public bool GreaterThan(int value) => Current > value;
    public bool GreaterThan(IntVariable other) => GreaterThan(other.Current);
    public bool LessThan(int value) => Current < value;
    public bool LessThan(IntVariable other) => LessThan(other.Current);
    public bool EqualToo(int value) => Current == value;
    public bool EqualToo(IntVariable other) => EqualToo(other.Current);
    public bool NotEqualToo(int value) => !EqualToo(value);
}
