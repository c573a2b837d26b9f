namespace Trailvex.Client;

public class BoolVariable : Variable<bool>
{
    public bool IsTrue() => Current;
    public bool IsFalse() => !Current;
}
