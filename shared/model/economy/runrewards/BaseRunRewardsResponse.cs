using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy;

/// <summary>A response with rewards: one list for each kind, and all of them in chronological order.</summary>
public abstract class BaseRunRewardsResponse : BaseJsonObject
{
    public List<GearExpRunReward>? GearExpRewards { get; set; }
    public List<CurrencyRunReward>? CurrencyRewards { get; set; }
    public List<ItemRunReward>? ItemRewards { get; set; }
    public List<PlayerExpRunReward>? PlayerExpRewards { get; set; }

    /// <summary>Returns a new list, earliest first. The setter sorts the given rewards into the lists by kind.</summary>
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

    /// <summary>Adds the other response's rewards, without copying the records.</summary>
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
