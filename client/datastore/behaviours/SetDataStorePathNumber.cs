namespace Trailvex.Client.Datastore;

/// <summary>Writes a number to a path, or does arithmetic on the stored number when a control asks for it.</summary>
public abstract class SetDataStorePathNumber<T> : SetDataStorePathValue<T> where T : struct
{
    public DataStoreNumericOp Operation;

    /// <summary>The number at the path; 0 when there is none.</summary>
    public T Existing
    {
        get => Store.Get<T>(Path);
        set => Write(value);
    }

    public override void SetDatastoreValue() => Existing = Operation switch
    {
        DataStoreNumericOp.Add => Add(Existing, Value),
        DataStoreNumericOp.Subtract => Subtract(Existing, Value),
        DataStoreNumericOp.Multiply => Multiply(Existing, Value),
        DataStoreNumericOp.Divide => Divide(Existing, Value),
        _ => Value,
    };

    protected abstract T Add(T existing, T value);
    protected abstract T Subtract(T existing, T value);
    protected abstract T Multiply(T existing, T value);
    protected abstract T Divide(T existing, T value);
}
