using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Base of the rows that show a reward. Their pictures may come late.</summary>
public abstract class RewardListItem : ListItem
{
    /// <summary>How often the row has been put back: a picture that was asked for earlier is not its own any more.</summary>
    private int timesDespawned;

    public override void OnPoolableDespawn()
    {
        base.OnPoolableDespawn();
        timesDespawned++;
    }

    /// <summary>At once when everything is loaded; never on a row that shows something else by then.</summary>
    internal void WhenLoaded(SpriteAssetReference? picture, Action<Sprite> show)
    {
        var use = timesDespawned;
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
        var use = timesDespawned;
        (first, second).LoadAndThen((a, b) =>
        {
            if (IsStillIn(use))
                show(a, b);
        });
    }

    private bool IsStillIn(int use) => this.Exists() && timesDespawned == use;
}
