namespace Trailvex.Client.Datastore;

/// <summary>A result that is too large wraps around; dividing by 0 gives 0.</summary>
public class SetPathInteger : SetDataStorePathNumber<int>
{
    protected override int Add(int existing, int value) => existing + value;
    protected override int Subtract(int existing, int value) => existing - value;
    protected override int Multiply(int existing, int value) => existing * value;

    protected override int Divide(int existing, int value) => value switch
    {
        0 => 0,
        // int.MinValue / -1 would throw an overflow exception.
        -1 => -existing,
        _ => existing / value,
    };
}
