/*
 * Carries a player's profile statistics, each with a recent value, an all-time value and a trend;
 * a statistic without data can be null.
 */
namespace OskelShared.Package.Model.Player;

public class PlayerProfileStatistics : BaseJsonObject
{
    public PlayerStatisticDetail? MissionsCompleted { get; set; }
    public PlayerStatisticDetail? EnemiesDefeated { get; set; }
    public PlayerStatisticDetail? DistanceTraveled { get; set; }
    public PlayerStatisticDetail? BaselinePace { get; set; }
}
