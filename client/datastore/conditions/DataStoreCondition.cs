namespace Trailvex.Client.Datastore;

/// <summary>Base of the conditions on one path. By default, true when the path's flag is set.</summary>
public abstract class DataStoreCondition : Condition
{
    public string path = "";

    public override bool Evaluate() => DataStore.Get<bool>(path);
    public override void AddListeners(Action callback) => DataStore.AddListener(path, callback);
    public override void RemoveListeners(Action callback) => DataStore.RemoveListener(path, callback);
}
