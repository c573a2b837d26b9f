/*
 * Grants items, currency and experience to the player and reports each grant as a RunReward. The
 * three Reward methods share one order: set the ledger's match id, make the change, stamp the
 * report from the ledger, clear the match id, and only then notify events and quests where that
 * applies. Grant applies authored rewards with this player as the receiver. GetRunRewardsForMatch
 * adds up a match's rewards from the database.
 */
namespace Trailvex.Server;

public sealed partial class ServerPlayer
{
    public async FrameTask<ItemRunReward> RewardItem(BaseItem item, int quantity, string matchId)
    {
        // The inventory works with this same ledger, so the match id has to be set before the
        // grant and kept until Stamp has read it.
        Ledger.MatchId = matchId.TrimToNull();
        var granted = await Inventory.GrantItem(item, null, quantity);
        var reward =
            Stamp(new ItemRunReward { Item = item, Quantity = quantity, ModifiedItemInstanceIds = [.. granted.Select(instance => instance.InstanceId!)] });
        Ledger.MatchId = null;
        // An item can be the sparks of a player's gear. Its quantity then also counts as
        // experience gained for that gear. The match id is already cleared here, so it doesn't
        // leak into what the listeners do.
        if (World.Content.All<Gear>().FirstOrDefault(gear => !gear.IsForNPC && gear.SparksItem == item) is { } gear)
            await NotifyGearExp(gear, quantity);
        return reward;
    }

    public async FrameTask<CurrencyRunReward> RewardCurrency(VirtualCurrency currency, int quantity, string matchId)
    {
        Ledger.MatchId = matchId.TrimToNull();
        await Inventory.GrantCurrency(currency, quantity);
        var reward = Stamp(new CurrencyRunReward { CurrencyCode = currency.CurrencyCode, Quantity = quantity });
        Ledger.MatchId = null;
        return reward;
    }

    public async FrameTask<PlayerExpRunReward> RewardPlayerExp(int quantity, string matchId)
    {
        Ledger.MatchId = matchId.TrimToNull();
        // The sum is made as a long so that it can't wrap: 2,147,483,600 plus 100 stops at
        // 2,147,483,647. The ledger and the reward still show the full 100.
        Account.Exp = (int)Math.Min(Account.Exp + (long)quantity, int.MaxValue);
        Ledger.Add(Ledger.Kind.Exp, null, quantity);
        var reward = Stamp(new PlayerExpRunReward { PlayerExp = Account.Exp, Quantity = quantity });
        Ledger.MatchId = null;
        // Set before the notification, which takes no amount itself.
        EventParameters.PlayerExpGained = new IntValue(quantity);
        await OnPlayerExpEarned();
        return reward;
    }

    /// <summary>Grants authored rewards and returns what was granted.</summary>
    public FrameTask<List<RunReward>> Grant(IEnumerable<BaseReward> rewards) => rewards.Collect(reward => reward.ApplyReward(this));

    /// <summary>All rewards of a run, summed into one entry for each asset.</summary>
    public FrameTask<List<RunReward>> GetRunRewardsForMatch(string matchId) => FrameTask<List<RunReward>>.FromResult(World.Database.Read(sql => sql.Query(
        """
        SELECT kind, asset, sum(quantity), min(id), max(time) FROM rewards
        WHERE player = $1 AND match = $2 AND quantity > 0 GROUP BY kind, asset ORDER BY max(time)
        """,
        row =>
        {
            // Any kind besides Item and Currency becomes an experience reward. Its PlayerExp is
            // the player's present total, not the total at the time of the match.
            var reward = Enum.Parse<Ledger.Kind>(row.GetString(0)) switch
            {
                Ledger.Kind.Item => new ItemRunReward { ItemId = row.GetString(1) },
                Ledger.Kind.Currency => new CurrencyRunReward { CurrencyCode = World.Content.Get<VirtualCurrency>(row.GetString(1))?.CurrencyCode },
                _ => (RunReward)new PlayerExpRunReward { PlayerExp = Account.Exp },
            };
            (reward.Id, reward.TitlePlayerId, reward.MatchId) = (row.GetString(3), TitlePlayerId, matchId);
            (reward.Quantity, reward.Timestamp) = (row.GetInt32(2), row.Time(4));
            return reward;
        },
        TitlePlayerId, matchId)));

    /// <summary>Notifies events and quests of gear experience, which is earned as the gear's sparks.</summary>
    private FrameTask NotifyGearExp(Gear gear, int gained)
    {
        // All three parameters must be in place before OnGearExpEarned, which is called without
        // arguments.
        EventParameters.CurrentGear = new GearValue(gear);
        EventParameters.CurrentGearExp = new IntValue(gear.GetGearExpOrZero(null, Inventory));
        EventParameters.GearExpGained = new IntValue(gained);
        return OnGearExpEarned();
    }

    /// <summary>
    /// Completes a reward with the ledger's last id and current match id. Call it after the grant
    /// and before the match id is cleared.
    /// </summary>
    private T Stamp<T>(T reward) where T : RunReward
    {
        (reward.Id, reward.TitlePlayerId, reward.MatchId, reward.Timestamp) = (Ledger.LastId, TitlePlayerId, Ledger.MatchId, World.Now);
        return reward;
    }
}
