/*
 * Finds the player's level table in the game data, predicts level-ups and claims them from the
 * backend. Levels count from 1 but table entries from 0, so the entry at level - 1 describes the
 * step out of that level, and the number of entries is the highest level. IsPlayerLevelingUp only
 * compares cached values; UpgradePlayerLevel asks the backend, whose answer replaces the cached
 * level and experience.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;

namespace Trailvex.Client.Player;

// Level and experience.
public partial class PlayerController
{
    private PlayerLevelUpConfig? levelConfig;

    /// <summary>The level table in force; null when the content has none.</summary>
    public PlayerLevelUpConfig? LevelUpConfig
    {
        get
        {
            // Keeps the first enabled table. A null isn't kept, so the search runs again on the
            // next read, as it does after the setter was given null.
            levelConfig ??= GameDataController.Instance.GetAllOfType<PlayerLevelUpConfig>().Find(config => config.Enabled);
            if (levelConfig == null)
                log.Error("No active level up config found in game data! Have levels been configured in the project?");
            return levelConfig;
        }
        set => levelConfig = value;
    }

    /// <summary>What a level-up would bring.</summary>
    /// <param name="level">The level before it, counted from 1.</param>
    public static List<BaseReward> GetRewardsForNextLevel(int level) => Instance.LevelUpConfig!.LevelingEntries[level - 1].RewardsForLevelingUp;

    /// <summary>Whether this much more experience reaches the next level. False at the maximum level.</summary>
    public static bool IsPlayerLevelingUp(PlayerController player, int reward)
    {
        var level = player.LocalPlayerLevel;
        // Covers the -1 of a profile not yet looked up, and a missing table, whose maximum of 0
        // makes this false for each level.
        if (level < 1 || level >= player.GetMaxPlayerLevel())
            return false;
        var needed = player.GetExperienceToNextLevel(level);
        var current = DataStoreValues.CachedLocalPlayerExp;
        log.Info(
            $"<color=#FFFF00>[EXP]</color> {nameof(IsPlayerLevelingUp)}: CachedLocalPlayerExp: {current}, Reward: {reward}, newTotal: "
            + $"{current + reward}, tnl: {needed}");
        // Reaching the target exactly is enough: 80 + 20 meets a target of 100.
        return current + reward >= needed;
    }

    /// <summary>Claims the next player level. Null when the request fails.</summary>
    public async FrameTask<PlayerLevelUpResponse?> UpgradePlayerLevel()
    {
        try
        {
            var answer = await PlayerService.Instance.UpgradePlayerLevel();
            // Storing the answer also restarts the cache lifetime of level and experience. Without
            // a cached profile there is nothing to update.
            if (CachedLocalPlayerProfileResponse is { } cached)
                KeepLevelAndExp(cached, answer.NewPlayerLevel, answer.NewPlayerExp);
            return answer;
        }
        catch (RequestErrorException e)
        {
            // The expected refusals are only logged; the default case also shows a toast.
            switch (e.ErrorCode)
            {
                case PlayFabErrorCode.InvalidItemProperties:
                    log.Info("Level up not granted due to insufficient player experience points.");
                    break;
                case PlayFabErrorCode.LimitNotAnUpgradeOption:
                    log.Info("Level up not granted because max level has already been reached.");
                    break;
                case PlayFabErrorCode.EntityProfileVersionMismatch:
                    log.Warn("Level up failed unexpectedly due to profile data conflicts. Consider retrying later.");
                    break;
                default:
                    log.Warn("Unknown exception encountered during level upgrade.", e);
                    PushGenericErrorToast(e);
                    break;
            }

            return null;
        }
    }

    /// <summary>The experience that leads from a level to the next; 0 at the highest.</summary>
    /// <param name="currentLevel">Counted from 1.</param>
    public int GetExperienceToNextLevel(int currentLevel)
    {
        // With 10 entries, level 9 reads entries[8] and level 10 gives 0. A level below 1 would
        // index before the table, so callers must rule it out, as IsPlayerLevelingUp does.
        if (LevelUpConfig is { LevelingEntries: { Count: > 0 } entries })
            return currentLevel < entries.Count ? entries[currentLevel - 1].RequiredPlayerExp : 0;

        log.Error("Player leveling not configured in project; cannot provide experience point targets.");
        return 0;
    }

    public int GetMaxPlayerLevel()
    {
        if (LevelUpConfig is { LevelingEntries: { Count: > 0 } entries })
            return entries.Count;

        log.Error("Player leveling not configured in project; cannot provide level cap.");
        return 0;
    }
}
