/*
 * Stands in for a player's stored account and adds up the rewards granted to it, by name. The
 * context is a stub that is handed this object, whose reward methods all pass through one counter,
 * so a test reads the totals from the dictionary.
 */
namespace OskelShared.Tests;

/// <summary>A persistent player that only counts its rewards.</summary>
public sealed class RewardedPlayer
{
    public RewardedPlayer() => Context = Stub.Of<IContext>(this);

    /// <summary>
    /// Joins both interfaces so that one stub can serve as player context and as receiver of
    /// rewards.
    /// </summary>
    public interface IContext : IEternalPlayerContext, IGrantsRewards;

    public IContext Context { get; }
    public Dictionary<string, int> Rewards { get; } = [];

    public FrameTask<ItemRunReward> RewardItem(BaseItem item, int quantity, string matchId) => Count<ItemRunReward>(item.Name, quantity);
    public FrameTask<CurrencyRunReward> RewardCurrency(VirtualCurrency currency, int quantity, string matchId) =>
        Count<CurrencyRunReward>(currency.Name, quantity);
    public FrameTask<PlayerExpRunReward> RewardPlayerExp(int quantity, string matchId) => Count<PlayerExpRunReward>("experience", quantity);

    private FrameTask<T> Count<T>(string what, int quantity) where T : new()
    {
        // A name not seen before counts as 0, so rewards of 2 and then 3 give 5. The returned task
        // is already complete, and callers never wait.
        Rewards[what] = Rewards.GetValueOrDefault(what) + quantity;
        return FrameTask<T>.FromResult(new());
    }
}
