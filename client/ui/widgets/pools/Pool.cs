namespace Trailvex.Client.UI;

/// <summary>A pool of instances of one template, reused last in, first out.</summary>
public class Pool(PoolableSceneObject template)
{
    private readonly List<PoolableSceneObject> instanceQueue = [];

    public PoolableSceneObject Template => template;

    /// <summary>The instances in use, in spawn order.</summary>
    public List<PoolableSceneObject> Spawned { get; set; } = [];

    /// <summary>Null when the template is not a <typeparamref name="T"/>.</summary>
    public T? Spawn<T>(RectTransform? parent) where T : PoolableSceneObject => Spawn(parent) as T;

    /// <summary>Reuses or creates an instance. Only a new one gets <paramref name="parent"/>; a reused one keeps its old parent.</summary>
    public PoolableSceneObject Spawn(RectTransform? parent)
    {
        var instance = TakePooled() ?? MakeNew(parent);
        if (template.SceneObject.ActiveSelf)
            instance.SceneObject.SetActive(true);
        instance.OnPoolableSpawned();
        Spawned.Add(instance);
        return instance;
    }

    /// <summary>Deactivates an instance and returns it to the pool. Call it once per spawn.</summary>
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

    /// <summary>Removes an instance that is being destroyed from the pool.</summary>
    public void RemoveInstance(PoolableSceneObject instance)
    {
        instanceQueue.Remove(instance);
        Spawned.Remove(instance);
    }

    private PoolableSceneObject? TakePooled()
    {
        while (instanceQueue.Count > 0)
        {
            var last = instanceQueue[^1];
            instanceQueue.RemoveAt(instanceQueue.Count - 1);
            if (last.Exists())
                return last; // an instance that was never active is destroyed without OnDestroy, so it may still be listed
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
