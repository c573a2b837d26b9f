using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Base of the pooled reward rows, whose pictures load asynchronously.</summary>
public abstract class RewardListItem : ListItem
{
    /// <summary>Incremented when the row returns to the pool, so that a load started before then is dropped.</summary>
    internal int TimesDespawned { get; private set; }

    public override void OnPoolableDespawn()
    {
        base.OnPoolableDespawn();
        TimesDespawned++;
    }

    /// <summary>Calls <paramref name="show"/> once the picture has loaded (at once if it is cached), unless the row was despawned meanwhile.</summary>
    internal void WhenLoaded(SpriteAssetReference? picture, Action<Sprite> show)
    {
        var use = TimesDespawned;
        picture?.LoadAndThen(sprite =>
        {
            if (IsCurrentUse(use))
                show(sprite);
        });
    }

    /// <inheritdoc cref="WhenLoaded(SpriteAssetReference?, Action{Sprite})"/>
    internal void WhenLoaded(SpriteAssetReference? first, SpriteAssetReference? second, Action<Sprite, Sprite> show)
    {
        if (first == null || second == null)
            return;
        var use = TimesDespawned;
        (first, second).LoadAndThen((a, b) =>
        {
            if (IsCurrentUse(use))
                show(a, b);
        });
    }

    /// <summary>True when the row has not been despawned or destroyed since a load began.</summary>
    /// <param name="use">The value of <see cref="TimesDespawned"/> at that time.</param>
    internal bool IsCurrentUse(int use) => this.Exists() && TimesDespawned == use;
}
