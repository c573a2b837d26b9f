/*
 * Adds up amounts in a pooled row: spawning blanks the label and icon, adding updates the total
 * and its text, and despawning clears the total.
 */
namespace Trailvex.Client.PlayerScreens;

/// <summary>Base of the rows that add up the rewards of one kind.</summary>
public abstract class EarnedRewardListItem : RewardListItem
{
    internal Image quantityIcon = null!;
    internal Label amountEarned = null!;

    protected int totalAmountEarned;

    public override void OnPoolableSpawned()
    {
        base.OnPoolableSpawned();
        (amountEarned.Text, quantityIcon.Sprite) = ("", null);
    }

    public override void OnPoolableDespawn()
    {
        base.OnPoolableDespawn();
        // Otherwise the row's next reward would start from this sum.
        totalAmountEarned = 0;
    }

    protected void Add(int amount) => amountEarned.Text = $"{totalAmountEarned += amount}";
}
