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
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>What a watched ad has earned, in the form that the reward display takes.</summary>
public class AdRewardResponse : BaseRunRewardsResponse
{
    public AdRewardResponse(AdRewardResults results)
    {
        ItemRewards = [.. (results.GrantedItems ?? []).Select(granted => new ItemRunReward { ItemId = granted.ItemId, Quantity = 1 })];
        CurrencyRewards = [.. (results.GrantedVirtualCurrencies ?? []).Select(granted => new CurrencyRunReward { CurrencyCode = granted.Key, Quantity = granted.Value })];
    }
}
