namespace Trailvex.Server;

public sealed partial class ServerPlayer
{
    /// <summary>Gives the rewards of the level that the player leaves.</summary>
    /// <exception cref="Refusal">The player has too little experience, or there is no higher level.</exception>
    public async FrameTask<List<RunReward>> LevelUpAsync()
    {
        var entries = World.Content.All<PlayerLevelUpConfig>().First(config => config.Enabled).LevelingEntries;
        if (Account.Level >= entries.Count)
            throw new Refusal(PlayFabErrorCode.LimitNotAnUpgradeOption, "The player is at the highest level.");
        var entry = entries[Account.Level - 1];
        if (Account.Exp < entry.RequiredPlayerExp)
            throw new Refusal(PlayFabErrorCode.InvalidItemProperties, "Not enough experience.");

        Account.Exp -= entry.RequiredPlayerExp;
        Account.Level++;
        Ledger.Add(Ledger.Kind.Exp, null, -entry.RequiredPlayerExp);
        await OnPlayerLevelUp(); // before the rewards: they may open a quest line, for which this level must not count
        return await Grant(entry.RewardsForLevelingUp);
    }
}
