namespace Trailvex.Client.Store;

/// <summary>The rewards for a watched ad, converted for the reward display.</summary>
public class AdRewardResponse : BaseRunRewardsResponse
{
    public AdRewardResponse(AdRewardResults results)
    {
        ItemRewards = [.. (results.GrantedItems ?? []).Select(granted => new ItemRunReward { ItemId = granted.ItemId, Quantity = 1 })];
        CurrencyRewards =
        [
            .. (results.GrantedVirtualCurrencies ?? []).Select(granted => new CurrencyRunReward { CurrencyCode = granted.Key, Quantity = granted.Value }),
        ];
    }
}
