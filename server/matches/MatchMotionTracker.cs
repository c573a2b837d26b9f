namespace Trailvex.Server;

/// <summary>Reads a player's motion against that player's own paces, as they are now.</summary>
internal sealed class MatchMotionTracker : DefaultMotionTracker
{
    /// <summary>The paces for players without a baseline: with a pace of zero they would count as fast at rest.</summary>
    public static readonly PlayerProfileSettingsDetail UsualPaces = new() { SlowPaceKmh = 6.3f, BaselinePaceKmh = 8, FastPaceKmh = 9.36f };

    private readonly RunningPlayer player;

    public MatchMotionTracker(RunningPlayer player, MotionTrackerInitializeCommand setup)
    {
        this.player = player;
        generalConfig = setup.GeneralConfig!;
        gpsConfig = setup.GpsConfig!;
        accelerometerConfig = setup.AccelerometerConfig!;
        Initialize();
    }

    public override PaceValue SlowSpeed => new(PacesOf(player).SlowPaceKmh);
    public override PaceValue NormalSpeed => new(PacesOf(player).BaselinePaceKmh);
    public override PaceValue FastSpeed => new(PacesOf(player).FastPaceKmh);

    public static PlayerProfileSettingsDetail PacesOf(RunningPlayer player) =>
        player.Settings is { SlowPaceKmh: > 0, BaselinePaceKmh: > 0, FastPaceKmh: > 0 } own ? own : UsualPaces;
}
