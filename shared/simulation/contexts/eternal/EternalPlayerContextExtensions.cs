/*
 * Reads a player's statistics and best gear from the persistent state. The statistics methods
 * await the load before they read, since the getters themselves are synchronous.
 */
namespace OskelShared.Package.Simulation;

public static class EternalPlayerContextExtensions
{
    /// <summary>
    /// The load must finish first, as IEternalPlayerContext requires before a statistic is read.
    /// </summary>
    public static async FrameTask<PlayerProfileStatistics> LoadProfileStatistics(this IEternalPlayerContext context)
    {
        await context.LoadEternalStatistics();
        return context.GetProfileStatistics();
    }

    /// <summary>Null, without loading anything, when no statistics are requested.</summary>
    public static async FrameTask<Dictionary<string, PlayerStatisticDetail>?> LoadCustomStatistics(
        this IEternalPlayerContext context, List<StatisticDefinition>? statistics)
    {
        // An empty list is treated like null, so callers get null and not an empty dictionary.
        if (statistics is null or [])
            return null;
        await context.LoadEternalStatistics();
        return context.GetCustomStatistics(statistics);
    }

    /// <summary>The player's best gear: by level, then by progress to the next level, then by name.</summary>
    public static async FrameTask<List<PlayerGearDetail>> LoadTopGearList(this IEternalPlayerContext context, int n)
    {
        var inventory = await context.GetInventory();
        // Progress only decides between equal levels: level 5 with little progress comes before
        // level 4 with much. Each instance needs its Item, whose name and id are read. If n
        // exceeds the number of instances, all are returned; zero or less gives an empty list.
        return [.. inventory.GetItemInstances<Gear>()
            .OrderByDescending(instance => instance.GetGearLevelOrOne())
            .ThenByDescending(instance => instance.GetGearLevelUpProgress(inventory))
            .ThenBy(instance => instance.Item!.DisplayName)
            .Take(n)
            .Select(instance => new PlayerGearDetail
            {
                GearId = instance.Item!.Id,
                GearItemInstanceId = instance.InstanceId,
                NftDetails = instance.GetGearNftDetails(),
                GearLevel = instance.GetGearLevelOrOne(),
                GearExp = instance.GetGearExpOrZero(inventory),
            })];
    }
}
