using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>Any answer that brings rewards: one list for each kind, and all of them in the order of time.</summary>
public abstract class BaseRunRewardsResponse : BaseJsonObject
{
    public List<GearExpRunReward>? GearExpRewards { get; set; }
    public List<CurrencyRunReward>? CurrencyRewards { get; set; }
    public List<ItemRunReward>? ItemRewards { get; set; }
    public List<PlayerExpRunReward>? PlayerExpRewards { get; set; }

    /// <summary>A new list, earliest first. Writing sorts the given rewards into their lists.</summary>
    [JsonIgnore]
    public List<RunReward>? Rewards
    {
        get
        {
            RunReward[] rewards = [.. GearExpRewards ?? [], .. CurrencyRewards ?? [], .. ItemRewards ?? [], .. PlayerExpRewards ?? []];
            return [.. rewards.OrderBy(reward => reward.Timestamp)];
        }
        set
        {
            GearExpRewards = value?.OfType<GearExpRunReward>().ToList();
            CurrencyRewards = value?.OfType<CurrencyRunReward>().ToList();
            ItemRewards = value?.OfType<ItemRunReward>().ToList();
            PlayerExpRewards = value?.OfType<PlayerExpRunReward>().ToList();
        }
    }

    [JsonIgnore]
    public int RewardsCount =>
        (GearExpRewards?.Count ?? 0) + (CurrencyRewards?.Count ?? 0) + (ItemRewards?.Count ?? 0) + (PlayerExpRewards?.Count ?? 0);

    /// <summary>Takes over the other's rewards; the records themselves are shared.</summary>
    public void AddRewards(BaseRunRewardsResponse? other)
    {
        if (other == null)
            return;

        GearExpRewards = Join(GearExpRewards, other.GearExpRewards);
        CurrencyRewards = Join(CurrencyRewards, other.CurrencyRewards);
        ItemRewards = Join(ItemRewards, other.ItemRewards);
        PlayerExpRewards = Join(PlayerExpRewards, other.PlayerExpRewards);
    }

    private static List<T>? Join<T>(List<T>? own, List<T>? added)
    {
        if (added == null)
            return own;
        if (own == null)
            return [.. added];

        own.AddRange(added);
        return own;
    }
}
