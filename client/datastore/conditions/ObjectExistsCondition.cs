namespace Trailvex.Client.Datastore;

/// <summary>True while the path holds nothing, against its name: layouts count on it.</summary>
public class ObjectExistsCondition : DataStoreCondition
{
    public override bool Evaluate() => DataStore.Get(path) == null;
}
