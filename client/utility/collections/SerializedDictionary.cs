namespace Trailvex.Client.Utility;

/// <summary>A dictionary that is authored as a list of keys and a list of values: a key can be anything.</summary>
public abstract class SerializedDictionary<T1, T2> : Dictionary<T1, T2>, IAuthoredCallbacks where T1 : notnull
{
    public List<T1> keyData = [];
    public List<T2> valueData = [];

    public void BeforeSave()
    {
        keyData = [.. Keys];
        valueData = [.. Values];
    }

    /// <summary>Of equal keys the last one counts; what has no partner in the other list is left out.</summary>
    public void AfterLoad()
    {
        Clear();
        foreach (var (key, value) in keyData.Zip(valueData))
            this[key] = value;
    }
}
