using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>A row with the sum of what was earned of one kind.</summary>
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
        totalAmountEarned = 0;
    }

    protected void Add(int amount) => amountEarned.Text = $"{totalAmountEarned += amount}";
}
