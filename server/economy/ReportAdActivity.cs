/*
 * Records when a player starts an ad, in one row per player, placement and day. RewardAdActivity
 * later pays only if it finds a fitting start time there.
 */
namespace Trailvex.Server;

internal sealed class ReportAdActivity() : PlayerFunction<ReportAdActivityRequest, ReportAdActivityResult>("ReportAdActivity")
{
    /// <summary>Only an ad's start is recorded: without it there is no reward.</summary>
    public override FrameTask<ReportAdActivityResult> Run(Call call, ReportAdActivityRequest request)
    {
        var placement = AdPlacement.Find(request.PlacementId);
        // A repeated start replaces only the start time, so the row's count of rewarded views
        // survives and the waiting time begins anew.
        if (request.Activity == AdActivity.Start)
            call.Sql.Execute(
                """
                INSERT INTO ad_views (player, placement, day, started) VALUES ($1, $2, $3, $4)
                ON CONFLICT (player, placement, day) DO UPDATE SET started = excluded.started
                """,
                call.Player.TitlePlayerId, placement.Name, call.Now.DayNumber, call.Now);
        return FrameTask<ReportAdActivityResult>.FromResult(new());
    }
}
