namespace Trailvex.Client.UI;

/// <summary>Keeps the copies of one template for the next use: the one put back last comes out first.</summary>
public class Pool(PoolableSceneObject template)
{
    private readonly List<PoolableSceneObject> instanceQueue = [];

    public PoolableSceneObject Template => template;

    /// <summary>Those in use, in the order in which they came out.</summary>
    public List<PoolableSceneObject> Spawned { get; set; } = [];

    /// <summary>None when the template is no <typeparamref name="T"/>.</summary>
    public T? Spawn<T>(RectTransform? parent) where T : PoolableSceneObject => Spawn(parent) as T;

    /// <summary>One that was used before stays below its old parent.</summary>
    public PoolableSceneObject Spawn(RectTransform? parent)
    {
        var instance = TakeKept() ?? MakeNew(parent);
        if (template.SceneObject.ActiveSelf)
            instance.SceneObject.SetActive(true);
        instance.OnPoolableSpawned();
        Spawned.Add(instance);
        return instance;
    }

    /// <summary>Once for each that was spawned.</summary>
    public void Despawn(PoolableSceneObject spawnedObject)
    {
        spawnedObject.OnPoolableDespawn();
        spawnedObject.SceneObject.SetActive(false);
        Spawned.Remove(spawnedObject);
        instanceQueue.Add(spawnedObject);
    }

    public void DespawnAll()
    {
        Spawned.RemoveAll(instance => !instance.Exists());
        for (var i = Spawned.Count - 1; i >= 0; i--)
            Despawn(Spawned[i]);
    }

    /// <summary>Forgets one that is being destroyed.</summary>
    public void RemoveInstance(PoolableSceneObject instance)
    {
        instanceQueue.Remove(instance);
        Spawned.Remove(instance);
    }

    private PoolableSceneObject? TakeKept()
    {
        while (instanceQueue.Count > 0)
        {
            var last = instanceQueue[^1];
            instanceQueue.RemoveAt(instanceQueue.Count - 1);
            if (last.Exists())
                return last; // one that never was active can't tell that it is gone
        }

        return null;
    }

    private PoolableSceneObject MakeNew(RectTransform? parent)
    {
        var instance = SceneObject.Instantiate(template, parent);
        instance.SourcePool = this;
        return instance;
    }
}
