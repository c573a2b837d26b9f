namespace Trailvex.Client.Datastore;

/// <summary>Despite its name, true while the path holds no value: layouts rely on that.</summary>
public class ObjectExistsCondition : DataStoreCondition
{
    public override bool Evaluate() => DataStore.Get(path) == null;
}
