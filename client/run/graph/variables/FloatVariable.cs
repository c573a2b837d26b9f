/*
 * Gives conditions the comparisons of a float variable with a number or with another variable. The
 * overloads for a variable pass its Current on to those for a number, so both sides use runtime
 * values during play and static values otherwise.
 */
namespace Trailvex.Client.Run;

/// <summary>Compares exactly, without any tolerance.</summary>
public class FloatVariable : Variable<float>
{
    public bool GreaterThan(float value) => Current > value;
    public bool GreaterThan(FloatVariable other) => GreaterThan(other.Current);
    public bool GreaterThanOrEqualToo(float value) => Current >= value;
    public bool GreaterThanOrEqualToo(FloatVariable other) => GreaterThanOrEqualToo(other.Current);
    public bool LessThan(float value) => Current < value;
    public bool LessThan(FloatVariable other) => LessThan(other.Current);
    public bool LessThanOrEqualToo(float value) => Current <= value;
    public bool LessThanOrEqualToo(FloatVariable other) => LessThanOrEqualToo(other.Current);
    public bool EqualToo(float value) => Current == value;
    public bool EqualToo(FloatVariable other) => EqualToo(other.Current);
    /// <summary>
    /// As a negation this is true when either side is NaN, where the other comparisons are false.
    /// </summary>
    public bool NotEqualToo(float value) => !EqualToo(value);
    public bool NotEqualToo(FloatVariable other) => !EqualToo(other);
}
