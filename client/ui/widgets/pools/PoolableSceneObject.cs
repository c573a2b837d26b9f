namespace Trailvex.Client.UI;

/// <summary>Base of the components that a <see cref="Pool"/> can spawn.</summary>
public class PoolableSceneObject : Component
{
    /// <summary>The pool that created this instance; null if none did.</summary>
    public Pool? SourcePool { get; set; }

    public virtual void OnPoolableSpawned() { }
    public virtual void OnPoolableDespawn() { }

    /// <summary>Returns this instance to its pool. Throws if no pool created it.</summary>
    public virtual void Despawn() =>
        (SourcePool ?? throw new InvalidOperationException($"{SceneObject.Path} was not made by a pool.")).Despawn(this);

    protected override void OnDestroy() => SourcePool?.RemoveInstance(this);
}
