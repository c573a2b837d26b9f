namespace Trailvex.Client.UI;

/// <summary>Base of all that a <see cref="Pool"/> keeps.</summary>
public class PoolableSceneObject : Component
{
    /// <summary>The pool that has made it.</summary>
    public Pool? SourcePool { get; set; }

    public virtual void OnPoolableSpawned() { }
    public virtual void OnPoolableDespawn() { }

    /// <summary>Puts it back into its pool.</summary>
    public virtual void Despawn() =>
        (SourcePool ?? throw new InvalidOperationException($"{SceneObject.Path} was not made by a pool.")).Despawn(this);

    protected override void OnDestroy() => SourcePool?.RemoveInstance(this);
}
