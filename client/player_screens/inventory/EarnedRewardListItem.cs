namespace Trailvex.Client;

/// <summary>A row with the sum of what was earned of one kind.</summary>
public abstract class EarnedRewardListItem : ListItem
{
    internal Image quantityIcon = null!;
    internal Label amountEarned = null!;

    protected int totalAmountEarned;

    /// <summary>How often the row has been put back: a picture that was asked for earlier is not its own any more.</summary>
    private int timesDespawned;

    public override void OnPoolableSpawned()
    {
        base.OnPoolableSpawned();
        (amountEarned.Text, quantityIcon.Sprite) = ("", null);
    }

    public override void OnPoolableDespawn()
    {
        base.OnPoolableDespawn();
        totalAmountEarned = 0;
        timesDespawned++;
    }

    /// <summary>At once when everything is loaded; never on a row that shows something else by then.</summary>
    internal void WhenLoaded(SpriteAssetReference? picture, Action<Sprite> show)
    {
        var use = timesDespawned;
        picture?.LoadAndThen(sprite =>
        {
            if (IsStillIn(use)) show(sprite);
        });
    }

    /// <inheritdoc cref="WhenLoaded(SpriteAssetReference?, Action{Sprite})"/>
    internal void WhenLoaded(SpriteAssetReference first, SpriteAssetReference second, Action<Sprite, Sprite> show)
    {
        var use = timesDespawned;
        (first, second).LoadAndThen((a, b) =>
        {
            if (IsStillIn(use)) show(a, b);
        });
    }

    protected void Add(int amount) => amountEarned.Text = $"{totalAmountEarned += amount}";

    private bool IsStillIn(int use) => this.Exists() && timesDespawned == use;
}
