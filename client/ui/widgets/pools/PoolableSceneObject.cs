using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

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
