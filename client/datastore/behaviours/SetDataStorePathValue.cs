namespace Trailvex.Client.Datastore;

/// <summary>Writes an authored value to a path when its object is enabled or disabled, or when a control calls it.</summary>
public abstract class SetDataStorePathValue<T> : Component
{
    /// <summary>When false, <see cref="dataStoreObject"/> is used instead of the global store.</summary>
    public bool isGlobal = true;

    public DataStoreObject? dataStoreObject;
    public string Path = "";
    public T Value = default!;

    /// <summary>Writes one frame later.</summary>
    public bool SetValueWhenObjectBecomesActive;

    public bool SetValueWhenObjectBecomesInactive;

    protected DataStoreObject Store => isGlobal ? DataStore.globalDataStoreObject : dataStoreObject!;

    /// <summary>For controls to bind to.</summary>
    public virtual void SetDatastoreValue() => Write(Value);

    protected void Write(T value) => Store.Set(Path, value);

    protected override void OnEnable() => WriteWhenActive();

    protected override void Start() => WriteWhenActive();

    protected override void OnDisable()
    {
        if (SetValueWhenObjectBecomesInactive)
            Write(Value);
    }

    private void WriteWhenActive()
    {
        if (SetValueWhenObjectBecomesActive)
            WriteInNextFrame().Forget();
    }

    private async FrameTask WriteInNextFrame()
    {
        await FrameTask.NextFrame();
        Write(Value);
    }
}
