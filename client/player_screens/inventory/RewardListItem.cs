using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Base of the rows that show a reward. Their pictures may come late.</summary>
public abstract class RewardListItem : ListItem
{
    /// <summary>How often the row has been put back: a picture that was asked for earlier is not its own any more.</summary>
    internal int TimesDespawned { get; private set; }

    public override void OnPoolableDespawn()
    {
        base.OnPoolableDespawn();
        TimesDespawned++;
    }

    /// <summary>At once when everything is loaded; never on a row that shows something else by then.</summary>
    internal void WhenLoaded(SpriteAssetReference? picture, Action<Sprite> show)
    {
        var use = TimesDespawned;
        picture?.LoadAndThen(sprite =>
        {
            if (IsStillIn(use))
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
            if (IsStillIn(use))
                show(a, b);
        });
    }

    /// <param name="use">What <see cref="TimesDespawned"/> was when the load began.</param>
    internal bool IsStillIn(int use) => this.Exists() && TimesDespawned == use;
}
