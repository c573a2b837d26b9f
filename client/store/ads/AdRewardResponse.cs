namespace Trailvex.Client.Store;

/// <summary>What a watched ad has earned, in the form that the reward display takes.</summary>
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
