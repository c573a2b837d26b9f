/*
 * Folds a run's rewards into the cached player data. UpdateCachedInventory reduces the response to
 * one experience value, one sum per currency and the item rewards, edits the cached lists in place
 * through the two Add overloads, then hands the assets to SetupInventory. When no assets are
 * cached, it starts an inventory refresh instead.
 */
namespace Trailvex.Client.Player;

// Applies granted rewards to the cached profile without another lookup.
public partial class PlayerController
{
    public void UpdateCachedInventory(BaseRunRewardsResponse rewardsResponse)
    {
        var cached = CachedLocalPlayerProfileResponse;
        // The highest value is taken, not the sum, because it replaces the cached experience: 120
        // and 150 give 150. -1 means that none was granted.
        var exp = (rewardsResponse.PlayerExpRewards ?? []).Select(reward => reward.PlayerExp).DefaultIfEmpty(-1).Max();
        var money = (rewardsResponse.CurrencyRewards ?? [])
            .Where(reward => reward.Currency != null)
            .GroupBy(reward => reward.Currency!, reward => reward.Quantity)
            .Select(rewards => (Currency: rewards.Key, Quantity: rewards.Sum()))
            .Where(sum => sum.Quantity != 0)
            .ToList();
        var items = rewardsResponse.ItemRewards ?? [];
        if (exp < 0 && money.Count == 0 && items.Count == 0)
            return;

        if (cached != null && exp >= 0)
            cached.PlayerExp = exp;
        if (cached?.Assets is not { } assets)
        {
            RefreshLocalPlayerInventory().Forget();
            return;
        }

        foreach (var (currency, quantity) in money)
            Add(assets.Wallet ??= [], currency, quantity);
        foreach (var reward in items)
            Add(assets.InventoryItems ??= [], reward);
        SetupInventory(assets);
    }

    private static void Add(List<CurrencyQuantityDetail> wallet, VirtualCurrency currency, int quantity)
    {
        if (wallet.Find(entry => entry.Currency == currency) is { } known)
            known.Quantity += quantity;
        else
            wallet.Add(new() { CurrencyId = currency.Id, Quantity = quantity });
    }

    private static void Add(List<InventoryItemInstance> instances, ItemRunReward reward)
    {
        if (reward.ModifiedItemInstanceIds is not { Count: > 0 } ids)
            return;

        // A null item also takes this branch, which adds one instance per distinct id. Consumables
        // stack under the first id instead.
        if (reward.Item is not { Consumable: true })
        {
            instances.AddRange(ids.Distinct().Select(id => new InventoryItemInstance(reward.Item, id, null, null)));
            return;
        }

        var old = instances.Find(instance => instance.InstanceId == ids[0]);
        if (old != null)
            instances.Remove(old);
        // An existing stack without a quantity counts as 1, so a reward of 2 makes it 3; without a
        // stack it stays 2.
        instances.Add(new(reward.Item, ids[0], old?.Data, reward.Quantity + (old == null ? 0 : old.Quantity ?? 1)));
    }
}
