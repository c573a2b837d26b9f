/*
 * Offers both truth tests on Current, so outside play they judge the static value.
 */
namespace Trailvex.Client.Run;

public class BoolVariable : Variable<bool>
{
    public bool IsTrue() => Current;
    public bool IsFalse() => !Current;
}
