/*
 * Filters GPS fixes and step counts down to those worth sending, and exposes distance, time and
 * pace readings that come from lastServerUpdate instead of being computed here. Initialize has to
 * run before the first report, because it sets the flags that let the first sample of each kind
 * through. A report then passes an IsWorthSending check, becomes the reference for the next check,
 * joins its unsent list and starts the communication routine if none is running. Configurations
 * and reference paces come from the authored fields until serverInitResult replaces them.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Run;

/// <summary>Sends the phone's samples to the match server and exposes the readings that the server computes.</summary>
public partial class ClientNetworkedMotionTracker : Asset, IMotionTracker
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ClientNetworkedMotionTracker));
    /// <summary>
    /// Compared with the samples' own timestamps: a count accepted at 12.0 s is repeated at 13.0 s,
    /// but not at 12.9 s.
    /// </summary>
    private static readonly TimeSpan repeatedCountAge = TimeSpan.FromSeconds(1);
    /// <summary>
    /// Measured on the steady clock from the last accepted sample of either kind, so step counts
    /// also hold back the repeated fix.
    /// </summary>
    private static readonly TimeSpan longestSilence = TimeSpan.FromSeconds(2);

    [Authored] private MotionTrackerGeneralConfiguration generalConfig = null!;
    [Authored] private MotionTrackerGpsConfiguration gpsConfig = null!;
    [Authored] private MotionTrackerAccelerometerConfig accelerometerConfig = null!;

    // In minutes per kilometre: read until the server has answered, written after that.
    [Authored] private FloatReference normalPaceGraphVar = null!;
    [Authored] private FloatReference fastPaceGraphVar = null!;
    [Authored] private FloatReference slowPaceGraphVar = null!;

    private readonly List<Coordinate> unsentCoordinates = [];
    private readonly List<StepCount> unsentStepCounts = [];
    private Coordinate lastAcceptedCoordinate;
    private bool needsFirstCoordinate;
    /// <summary>
    /// Both bounds are in the fixes' own time. Before the minimum a fix is dropped, from the
    /// maximum on it is taken at whatever distance, and in between the distance decides.
    /// </summary>
    private DateTimeOffset nextCoordinateMinTimestamp;
    private DateTimeOffset nextCoordinateMaxTimestamp;
    private StepCount lastStepCount;
    private bool needsFirstStepCount;
    /// <summary>
    /// Time of arrival, not of measurement. Initialize needn't reset it, since it is read only
    /// after a first fix has been accepted and has set it.
    /// </summary>
    private DateTimeOffset lastAcceptedAt;

    private MotionTrackerUpdateResult lastServerUpdate = MotionTrackerUpdateResult.Default;
    /// <summary>
    /// Null until the server has answered. Initialize sets it back to null, which returns the
    /// getters below to the authored values.
    /// </summary>
    private MotionTrackerInitializeResult? serverInitResult;

    public event Action<RunPace>? RunPaceChanged;

    public MotionTrackerGeneralConfiguration GeneralConfig => serverInitResult?.GeneralConfig ?? generalConfig;
    public MotionTrackerGpsConfiguration GpsConfig => serverInitResult?.GpsConfig ?? gpsConfig;
    public MotionTrackerAccelerometerConfig AccelerometerConfig => serverInitResult?.AccelerometerConfig ?? accelerometerConfig;

    public PaceValue SlowSpeed => serverInitResult?.SlowSpeed ?? PaceValue.FromMinutesPerKilometer(slowPaceGraphVar.Value);
    public PaceValue NormalSpeed => serverInitResult?.NormalSpeed ?? PaceValue.FromMinutesPerKilometer(normalPaceGraphVar.Value);
    public PaceValue FastSpeed => serverInitResult?.FastSpeed ?? PaceValue.FromMinutesPerKilometer(fastPaceGraphVar.Value);

    public DistanceValue TotalDistance => lastServerUpdate.TotalDistance;
    public TimeSpan TotalTime => lastServerUpdate.TotalTime;
    public AngleValue LastLongitude => lastServerUpdate.LastLongitude;
    public AngleValue LastLatitude => lastServerUpdate.LastLatitude;
    public PaceValue InstantSpeed => lastServerUpdate.InstantSpeed;
    public PaceValue ShortAverageSpeed => lastServerUpdate.ShortAverageSpeed;
    public PaceValue LongAverageSpeed => lastServerUpdate.LongAverageSpeed;
    public RunPace CurrentRunPace => lastServerUpdate.CurrentRunPace;
    /// <summary>
    /// Null means no overspeed, so a duration of zero still counts as overspeed.
    /// </summary>
    public bool IsOverspeed => lastServerUpdate.OverspeedDuration.HasValue;
    public TimeSpan OverspeedDuration => lastServerUpdate.OverspeedDuration ?? TimeSpan.Zero;

    /// <summary>The only reading that doesn't come from the server.</summary>
    public bool LastSampleWasMocked => lastAcceptedCoordinate.IsMocked;

    /// <summary>Resets the tracker. The server learns of the new run with its first sample.</summary>
    public void Initialize()
    {
        // Must come before the next line: once the field holds a new source, the old one can't be
        // cancelled through it.
        CancelMotionTrackerExecution();
        cancellationSource = new();
        DownstreamController.Instance.ConnectionHealthChanged += OnConnectionHealthChanged;
        unsentCoordinates.Clear();
        lastAcceptedCoordinate = default;
        // Lets the first fix skip IsWorthSending, as there is no earlier fix to measure a distance
        // from.
        needsFirstCoordinate = true;
        nextCoordinateMinTimestamp = nextCoordinateMaxTimestamp = default;
        unsentStepCounts.Clear();
        lastStepCount = default;
        needsFirstStepCount = true;
        lastServerUpdate = MotionTrackerUpdateResult.Default;
        serverInitResult = null;
        runningRoutine = null;
        needsServerInit = true;
    }

    /// <summary>
    /// Queues a fix that shows movement beyond its accuracy, and one periodically in any case. While a moving phone has no new readings, it repeats the last
    /// fix, which the server doesn't count: its answer says when the player counts as stopped.
    /// </summary>
    public void ReportGpsCoordinate(Coordinate coordinate)
    {
        // In the second branch the new fix is only a trigger, and the last accepted one is queued
        // again with its old time. That moves lastAcceptedAt on: with rejected fixes 1, 2, 3 and 4
        // s after an acceptance, the repeats come at 2 s and 4 s.
        if (needsFirstCoordinate || IsWorthSending(coordinate))
            AcceptReportedGpsCoordinate(coordinate);
        else if (CurrentRunPace != RunPace.Stopped && Time.SteadyUtcNow >= lastAcceptedAt + longestSilence)
            AcceptReportedGpsCoordinate(lastAcceptedCoordinate);
    }

    /// <summary>Queues every new count, and an unchanged one once a second.</summary>
    public void ReportStepCount(StepCount stepCount)
    {
        if (needsFirstStepCount || IsWorthSending(stepCount))
            AcceptReportedStepCount(stepCount);
    }

    protected override void OnDestroy() => CancelMotionTrackerExecution();

    private bool IsWorthSending(Coordinate coordinate)
    {
        if (coordinate.TimeAtUpdate >= nextCoordinateMaxTimestamp)
            return true;
        if (coordinate.TimeAtUpdate < nextCoordinateMinTimestamp)
            return false;
        // The distance has to reach the accuracy of both fixes, or it could be mere noise: 12
        // passes with accuracies of 5 and 12, but not with 5 and 15.
        var distance = Coordinate.CalculateDistance(lastAcceptedCoordinate, coordinate);
        return lastAcceptedCoordinate.Accuracy <= distance && coordinate.Accuracy <= distance;
    }

    /// <summary>
    /// A count that isn't newer than the last accepted one is dropped even when its number differs.
    /// Among newer ones any difference will do, also a lower count.
    /// </summary>
    private bool IsWorthSending(StepCount stepCount) => stepCount.Timestamp > lastStepCount.Timestamp
        && (stepCount.Count != lastStepCount.Count || stepCount.Timestamp >= lastStepCount.Timestamp + repeatedCountAge);

    private void AcceptReportedGpsCoordinate(Coordinate coordinate)
    {
        needsFirstCoordinate = false;
        // Counts from the fix's own time, so a late delivery doesn't stretch the spacing. The
        // configuration is read anew here, so values from the server apply from the next accepted
        // fix on.
        nextCoordinateMinTimestamp = coordinate.TimeAtUpdate + GpsConfig.MinTimeBetweenSamples;
        nextCoordinateMaxTimestamp = coordinate.TimeAtUpdate + GpsConfig.MaxTimeBetweenSamples;
        (lastAcceptedCoordinate, lastAcceptedAt) = (coordinate, Time.SteadyUtcNow);
        unsentCoordinates.Add(coordinate);
        // Comes after the sample is queued, so that a routine started here already finds it in the
        // list.
        StartupServerCommunicationRoutineIfNotStarted();
    }

    private void AcceptReportedStepCount(StepCount stepCount)
    {
        // Leaves the time bounds of the fixes alone, so steps delay only the repeated fix and not
        // a new one.
        needsFirstStepCount = false;
        (lastStepCount, lastAcceptedAt) = (stepCount, Time.SteadyUtcNow);
        unsentStepCounts.Add(stepCount);
        StartupServerCommunicationRoutineIfNotStarted();
    }
}
