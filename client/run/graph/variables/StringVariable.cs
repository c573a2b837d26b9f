/*
 * Gives conditions string tests on Current; equality is ordinal and case-sensitive, and null
 * equals null but not an empty string.
 */
namespace Trailvex.Client.Run;

public class StringVariable : Variable<string?>
{
    public bool IsNullOrEmpty() => string.IsNullOrEmpty(Current);
    public bool EqualToo(string? value) => Current == value;
    public bool EqualToo(StringVariable other) => EqualToo(other.Current);
    public bool NotEqualToo(string? value) => !EqualToo(value);
}
