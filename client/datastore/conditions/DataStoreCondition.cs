namespace Trailvex.Client.Datastore;

/// <summary>A test of one path: by itself, whether its flag is set.</summary>
public abstract class DataStoreCondition : Condition
{
    public string path = "";

    public override bool Evaluate() => DataStore.Get<bool>(path);
    public override void AddListeners(Action callback) => DataStore.AddListener(path, callback);
    public override void RemoveListeners(Action callback) => DataStore.RemoveListener(path, callback);
}
