namespace Trailvex.Server;

/// <summary>A player's distance and pace in a match, computed from the phone's readings.</summary>
internal sealed class PlayerMotion(RunningPlayer player)
{
    private const int MostSamples = 2000;

    /// <summary>A phone's clock may be a little ahead.</summary>
    private static readonly TimeSpan clockTolerance = TimeSpan.FromSeconds(5);

    private MatchMotionTracker? tracker;
    private DistanceValue earlierDistance;
    private TimeSpan earlierTime;

    /// <summary>Readings up to this time were counted by earlier trackers.</summary>
    private DateTimeOffset countedUntil;
    private DateTimeOffset lastReading;

    public DistanceValue TotalDistance => earlierDistance + (tracker?.TotalDistance ?? default);
    public TimeSpan TotalTime => earlierTime + (tracker?.TotalTime ?? TimeSpan.Zero);
    public RunPace Pace => tracker?.CurrentRunPace ?? RunPace.Stopped;

    /// <summary>Starts a new tracker, and keeps the distance run so far.</summary>
    public MotionTrackerInitializeResult Begin(MotionTrackerInitializeCommand setup)
    {
        (earlierDistance, earlierTime, countedUntil) = (TotalDistance, TotalTime, lastReading);
        tracker = new(player, setup);
        return new(setup.GeneralConfig, setup.GpsConfig, setup.AccelerometerConfig, tracker.SlowSpeed, tracker.NormalSpeed, tracker.FastSpeed);
    }

    /// <summary>Takes the readings since the start of the run, in the order of their time.</summary>
    public MotionTrackerUpdateResult Add(MotionTrackerUpdateCommand readings, DateTimeOffset start)
    {
        if (tracker is null)
            throw new Refusal(PlayFabErrorCode.EventSinkNotFound, "The motion tracker has not been initialized.");

        var latest = Time.SteadyUtcNow + clockTolerance;
        var fixes = readings.GpsCoordinates.Where(IsOnEarth).Select(fix => (Time: fix.TimeAtUpdate, Report: (Action)(() => tracker.ReportGpsCoordinate(fix))));
        var steps = readings.StepCounts.Select(count => (Time: count.Timestamp, Report: (Action)(() => tracker.ReportStepCount(count))));
        var fresh = fixes.Concat(steps).Where(reading => reading.Time >= start && reading.Time > countedUntil && reading.Time <= latest);
        foreach (var (time, report) in fresh.OrderBy(reading => reading.Time).Take(MostSamples))
        {
            report();
            lastReading = time > lastReading ? time : lastReading;
        }
        return new(
            TotalDistance, TotalTime, tracker.LastLatitude, tracker.LastLongitude, tracker.InstantSpeed, tracker.ShortAverageSpeed, tracker.LongAverageSpeed,
            tracker.IsOverspeed ? tracker.OverspeedDuration : null, tracker.CurrentRunPace);
    }

    /// <summary>A phone without a fix reports out-of-range coordinates.</summary>
    private static bool IsOnEarth(Coordinate fix) => Math.Abs(fix.Latitude.Degrees) <= 90 && Math.Abs(fix.Longitude.Degrees) <= 180;
}
