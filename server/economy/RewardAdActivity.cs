/*
 * Pays the reward for a watched ad. One UPDATE on the row written by ReportAdActivity checks the
 * start time and the daily limit and uses up the start; coins and item are granted only if it
 * changed a row.
 */
namespace Trailvex.Server;

internal sealed class RewardAdActivity() : PlayerFunction<RewardAdActivityRequest, RewardAdActivityResult>("RewardAdActivity")
{
    /// <summary>A second less than an ad lasts: the report of its start takes time to arrive.</summary>
    private static readonly TimeSpan shortest = TimeSpan.FromSeconds(4);

    /// <summary>
    /// A start older than this no longer earns a reward.
    /// </summary>
    private static readonly TimeSpan longest = TimeSpan.FromMinutes(10);

    public override async FrameTask<RewardAdActivityResult> Run(Call call, RewardAdActivityRequest request)
    {
        var placement = AdPlacement.Find(request.PlacementId);
        var player = call.Player;
        // Clearing the start time makes a repeated request match nothing, so one start pays once.
        // An ad started at 12:00:00 can be claimed from 12:00:04 to 12:10:00. The day is not part
        // of the condition, so an ad begun shortly before midnight can still be claimed after it.
        var isWatched = call.Sql.Execute(
            """
            UPDATE ad_views SET started = NULL, rewarded = rewarded + 1
            WHERE player = $1 AND placement = $2 AND started BETWEEN $3 AND $4 AND rewarded < $5
            """,
            player.TitlePlayerId, placement.Name, call.Now - longest, call.Now - shortest, AdPlacement.ViewsPerDay) > 0;
        if (!isWatched)
            throw new Refusal(PlayFabErrorCode.InvalidParams, "No ad was watched for this reward.");

        var results = new AdRewardResults { GrantedItems = [], GrantedVirtualCurrencies = [] };
        if (placement.Coins > 0)
        {
            var coins = AdPlacement.CoinsIn(call.World);
            await player.Inventory.GrantCurrency(coins, placement.Coins);
            results.GrantedVirtualCurrencies[coins.CurrencyCode!] = placement.Coins;
        }
        // A placement can give coins, an item or both. The item is found by name, and First throws
        // if the content has none with that name.
        if (placement.Item is { } name)
        {
            var item = call.World.Content.All<Item>().First(item => item.Name == name);
            await player.Inventory.GrantItem(item, null, 1);
            results.GrantedItems.Add(new() { ItemId = item.Id });
        }
        return new() { PlacementId = placement.Name, PlacementName = placement.Name, RewardResults = results };
    }
}
