/*
 * Answers which ads a player can be offered, with one entry for each placement in AdPlacement.All.
 * The day's rewarded views come from the ad_views rows that ReportAdActivity creates and
 * RewardAdActivity counts up, and both sides use the same ViewsPerDay.
 */
namespace Trailvex.Server;

internal sealed class GetAdPlacements() : PlayerFunction<GetAdPlacementsRequest, GetAdPlacementsResult>("GetAdPlacements")
{
    public override FrameTask<GetAdPlacementsResult> Run(Call call, GetAdPlacementsRequest request)
    {
        // A placement without a row for this day is missing from the dictionary, so the lookup
        // below yields 0 and shows the full number of views.
        var views = call.World.Database.Read(sql => sql.Query(
            "SELECT placement, rewarded FROM ad_views WHERE player = $1 AND day = $2",
            row => (row.GetString(0), row.GetInt32(1)),
            call.Player.TitlePlayerId, call.Now.DayNumber)).ToDictionary();
        // The reset time runs to midnight UTC: at 18:30 it is 330 minutes.
        return FrameTask<GetAdPlacementsResult>.FromResult(new()
        {
            AdPlacements = [.. AdPlacement.All.Select(placement => new AdPlacementDetails
            {
                PlacementId = placement.Name,
                PlacementName = placement.Name,
                PlacementViewsRemaining = AdPlacement.ViewsPerDay - views.GetValueOrDefault(placement.Name),
                PlacementViewsResetMinutes = (TimeSpan.FromDays(1) - call.Now.UtcDateTime.TimeOfDay).TotalMinutes,
                RewardId = placement.Name,
                RewardName = placement.Name,
                RewardDescription = placement.Description,
                RewardAssetUrl = placement.Coins > 0 ? AdPlacement.CoinsIn(call.World).Id : null,
            })],
        });
    }
}
