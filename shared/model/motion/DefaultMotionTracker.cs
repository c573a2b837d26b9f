/*
 * Turns location fixes and step counts into distance, speed and run pace. Initialize clears the
 * run and sizes the buffers from the configuration, so call it before a run starts. Each report is
 * tested against the last accepted reading of its kind; an accepted one becomes a sample in a
 * short and a long ring buffer, adds to the total and renews the averages, from which the run pace
 * follows. The two kinds keep separate totals and buffers but share the start time, the overspeed
 * mark and the activity limit.
 */
namespace OskelShared.Package.Model.Motion;

/// <summary>
/// Accepts both kinds of reading all the time; <see cref="MotionTrackerGeneralConfiguration.IndoorMode"/> only
/// decides which kind the public readings return. The caller reports the latest fix and count every frame, and the
/// time filters drop the repeats.
/// </summary>
public abstract class DefaultMotionTracker : Asset, IMotionTracker
{
    private static readonly TimeSpan OneMillisecond = TimeSpan.FromMilliseconds(1);
    private static readonly TimeSpan repeatedCountAge = TimeSpan.FromSeconds(5);
    /// <summary>
    /// Too many steps within less than this are taken for a late burst, otherwise for a jump of the
    /// counter.
    /// </summary>
    private static readonly TimeSpan longestStepBurst = TimeSpan.FromSeconds(3);
    /// <summary>
    /// In kilometres per hour.
    /// </summary>
    private const float SlowestMovement = 0.001f;

    [Authored] protected internal MotionTrackerGeneralConfiguration generalConfig = null!;
    [Authored] protected internal MotionTrackerGpsConfiguration gpsConfig = null!;
    [Authored] protected internal MotionTrackerAccelerometerConfig accelerometerConfig = null!;

    public event Action<RunPace>? RunPaceChanged;

    /// <summary>
    /// Measured on the steady clock, not by the timestamps of the readings.
    /// </summary>
    private DateTimeOffset userActivityExpirationTimestamp;
    /// <summary>
    /// Null unless a reading was too fast; accepting a reading of either kind clears it.
    /// </summary>
    private DateTimeOffset? overspeedStartTimestamp;
    /// <summary>
    /// Set by whichever kind of reading arrives first.
    /// </summary>
    private DateTimeOffset firstInputTimestamp;

    /// <summary>
    /// Goes up by one with each sample. The remainder by the buffer length gives the slot, so one
    /// index serves both buffers.
    /// </summary>
    private uint lastGpsSampleIdx;
    /// <summary>
    /// One empty sample, so that a read before Initialize finds a slot.
    /// </summary>
    private GpsSample[] shortGpsSamples = [default];
    private GpsSample[] longGpsSamples = [default];
    private bool noCoordinatesAccepted = true;
    private Coordinate lastAcceptedCoordinate;
    private DateTimeOffset nextCoordinateMinTimestamp;
    private DateTimeOffset nextCoordinateMaxTimestamp;
    private DistanceValue totalGpsDistance;

    private uint lastStepCountIdx;
    private StepCountSpeed[] shortStepCounts = [default];
    private StepCountSpeed[] longStepCounts = [default];
    private bool noStepCountsAccepted = true;
    private StepCount lastAcceptedStepCount;
    private DistanceValue totalStepsDistance;
    private PaceValue lastStepSpeed;

    private PaceValue shortGpsAverageSpeed;
    private PaceValue longGpsAverageSpeed;
    private PaceValue shortStepCountAverageSpeed;
    private PaceValue longStepCountAverageSpeed;
    private RunPace currentRunPace;

    public MotionTrackerGeneralConfiguration GeneralConfig => generalConfig;
    public MotionTrackerGpsConfiguration GpsConfig => gpsConfig;
    public MotionTrackerAccelerometerConfig AccelerometerConfig => accelerometerConfig;

    public abstract PaceValue SlowSpeed { get; }
    public abstract PaceValue NormalSpeed { get; }
    public abstract PaceValue FastSpeed { get; }

    /// <summary>
    /// Both totals grow whatever the mode, so a change of mode switches to the other total.
    /// </summary>
    public DistanceValue TotalDistance => IsIndoors ? totalStepsDistance : totalGpsDistance;

    /// <summary>Zero until the first reading of the kind that the mode uses.</summary>
    public TimeSpan TotalTime => (IsIndoors ? noStepCountsAccepted : noCoordinatesAccepted)
        ? TimeSpan.Zero
        : (IsIndoors ? lastAcceptedStepCount.Timestamp : lastAcceptedCoordinate.TimeAtUpdate) - firstInputTimestamp;

    public AngleValue LastLongitude => lastAcceptedCoordinate.Longitude;
    public AngleValue LastLatitude => lastAcceptedCoordinate.Latitude;

    /// <summary>
    /// Before the first sample the index is uint.MaxValue, whose remainder still falls within the
    /// buffer.
    /// </summary>
    public PaceValue InstantSpeed => !IsUserActive ? default
        : IsIndoors ? lastStepSpeed
        : shortGpsSamples[lastGpsSampleIdx % (uint)shortGpsSamples.Length].Speed;

    public PaceValue DisplaySpeed => ShortAverageSpeed;
    public bool LastSampleWasMocked => !IsIndoors && lastAcceptedCoordinate.IsMocked;

    public PaceValue ShortAverageSpeed => !IsUserActive ? default
        : IsIndoors ? shortStepCountAverageSpeed
        : shortGpsAverageSpeed;

    /// <summary>
    /// Unlike the short average, it keeps its last value when the user is inactive.
    /// </summary>
    public PaceValue LongAverageSpeed => IsIndoors ? longStepCountAverageSpeed : longGpsAverageSpeed;
    public bool IsOverspeed => overspeedStartTimestamp.HasValue;
    public TimeSpan OverspeedDuration => overspeedStartTimestamp is { } start ? Time.SteadyUtcNow - start : TimeSpan.Zero;
    public RunPace CurrentRunPace => IsUserActive ? currentRunPace : RunPace.Stopped;

    private bool IsIndoors => generalConfig.IndoorMode;

    /// <summary>False when the kind of reading that the mode uses has stayed away for too long. The other kind says nothing about the speed.</summary>
    private bool IsUserActive => Time.SteadyUtcNow <= userActivityExpirationTimestamp;

    public virtual void Initialize()
    {
        noCoordinatesAccepted = true;
        noStepCountsAccepted = true;

        userActivityExpirationTimestamp = default;
        overspeedStartTimestamp = null;
        firstInputTimestamp = default;
        lastAcceptedCoordinate = default;
        nextCoordinateMinTimestamp = default;
        nextCoordinateMaxTimestamp = default;
        totalGpsDistance = default;
        lastAcceptedStepCount = default;
        totalStepsDistance = default;
        lastStepSpeed = default;

        // New arrays drop the samples of the last run. The configured lengths must be at least 1,
        // because the slot is a remainder by the length.
        shortGpsSamples = new GpsSample[gpsConfig.NumSamplesForShortAverage];
        longGpsSamples = new GpsSample[gpsConfig.NumSamplesForLongAverage];
        shortStepCounts = new StepCountSpeed[accelerometerConfig.NumCountsForShortAverage];
        longStepCounts = new StepCountSpeed[accelerometerConfig.NumCountsForLongAverage];

        shortGpsAverageSpeed = default;
        longGpsAverageSpeed = default;
        shortStepCountAverageSpeed = default;
        longStepCountAverageSpeed = default;

        // The first sample wraps to slot 0.
        lastGpsSampleIdx = uint.MaxValue;
        lastStepCountIdx = uint.MaxValue;
        // Set directly, so a reset does not raise RunPaceChanged.
        currentRunPace = RunPace.Stopped;
    }

    public void ReportGpsCoordinate(Coordinate coordinate)
    {
        // Runs before the filters: a repeated fix is dropped further down and could not end the
        // pace there.
        StopWithoutReadings();
        // A source without a fix yet reports the zero time, which must not become the start of the run.
        if (coordinate.TimeAtUpdate == default)
            return;

        // A distance that is not a number would pass every speed test and stay in the total.
        if (!double.IsFinite(coordinate.Latitude.Degrees) || !double.IsFinite(coordinate.Longitude.Degrees))
            return;

        // The first fix is just the starting point, as a sample needs two.
        if (noCoordinatesAccepted)
        {
            AcceptCoordinate(coordinate);
            noCoordinatesAccepted = false;
            if (noStepCountsAccepted)
                firstInputTimestamp = coordinate.TimeAtUpdate;
            return;
        }

        // Tested before accuracy and confidence, which a late fix skips. With limits of 1 s and 10
        // s, a fix after 0.5 s is dropped, one after 4 s goes through the filters and one after 12
        // s is late.
        if (coordinate.TimeAtUpdate >= nextCoordinateMaxTimestamp)
        {
            AddLateCoordinate(coordinate);
            return;
        }

        if (coordinate.TimeAtUpdate < nextCoordinateMinTimestamp)
            return;
        if (coordinate.Accuracy > gpsConfig.MaxToleratedMarginOfError)
            return;

        var sample = new GpsSample(lastAcceptedCoordinate, coordinate);
        // The confidence is the share of the new circle that lies outside the old one: an overlap
        // of 94 out of 314 square metres gives about 0.7.
        if (ConfidenceThatUserMoved(coordinate, sample.Distance) < gpsConfig.MinimumConfidence)
            return;

        // The last accepted fix stays, so the next one is measured from the same point. If fixes
        // go on being too fast, the late path takes one in the end.
        if (sample.Speed > generalConfig.MaxReasonableHumanSpeed)
        {
            overspeedStartTimestamp = Time.SteadyUtcNow;
            return;
        }

        AddCoordinate(coordinate, sample);
    }

    public void ReportStepCount(StepCount stepCount)
    {
        StopWithoutReadings();
        if (noStepCountsAccepted)
        {
            // Must run while noStepCountsAccepted is still true, as that is what lets the first
            // count mark the user active.
            AcceptStepCount(stepCount);
            noStepCountsAccepted = false;
            if (noCoordinatesAccepted)
                firstInputTimestamp = stepCount.Timestamp;
            return;
        }

        // Drops repeated reports and readings that arrive out of order.
        if (stepCount.Timestamp <= lastAcceptedStepCount.Timestamp)
            return;

        // An unchanged count is accepted periodically, so that the speed falls to zero when the user stops.
        if (stepCount.Count == lastAcceptedStepCount.Count
            && stepCount.Timestamp - lastAcceptedStepCount.Timestamp < repeatedCountAge)
            return;

        var sample = new StepCountSpeed(lastAcceptedStepCount, stepCount, accelerometerConfig.AverageStrideLength);
        if (sample.Speed >= generalConfig.MaxReasonableHumanSpeed)
        {
            overspeedStartTimestamp = Time.SteadyUtcNow;
            // A burst of late steps counts with the next reading. A jump of the counter never does, and the next steps count from there.
            if (sample.Duration >= longestStepBurst)
                lastAcceptedStepCount = stepCount;
            return;
        }

        // Kept for InstantSpeed and set for accepted samples alone.
        lastStepSpeed = sample.Speed;
        AddStepCount(sample);
    }

    /// <summary>
    /// Works on the short average of the mode in use, testing the highest limit first. With
    /// SlowSpeed at 6 km/h and FastSpeed at 12 km/h, 12 is Fast, 6 is Normal, 5.9 is Slow, and less
    /// than 0.001 is Stopped.
    /// </summary>
    protected virtual RunPace DetermineRunPace()
    {
        var speed = ShortAverageSpeed;
        if (speed >= FastSpeed)
            return RunPace.Fast;
        if (speed >= SlowSpeed)
            return RunPace.Normal;
        return speed.KilometersPerHour >= SlowestMovement ? RunPace.Slow : RunPace.Stopped;
    }

    /// <summary>A late fix is always accepted. A long gap adds no distance, and the averages start again after it.</summary>
    private void AddLateCoordinate(Coordinate coordinate)
    {
        var sample = new GpsSample(lastAcceptedCoordinate, coordinate);
        // With a maximum of 10 s, a fix after 12 s still adds its distance, while one after 16 s
        // clears the averages and enters as 10 s without distance.
        if (sample.Duration > 1.5 * gpsConfig.MaxTimeBetweenSamples)
        {
            Array.Clear(shortGpsSamples);
            Array.Clear(longGpsSamples);
            sample = new(default, gpsConfig.MaxTimeBetweenSamples);
        }
        // A late fix that is too fast keeps its duration but loses its distance. It still becomes
        // the point from which the next one is measured.
        AddCoordinate(coordinate, sample.Speed > generalConfig.MaxReasonableHumanSpeed ? new(default, sample.Duration) : sample);
    }

    /// <summary>NaN when the fix claims perfect accuracy, so it never falls below the threshold.</summary>
    private float ConfidenceThatUserMoved(Coordinate coordinate, DistanceValue distance) =>
        1 - Coordinate.CalculateOverlapArea(lastAcceptedCoordinate, coordinate, distance).SquareMeters
            / coordinate.AreaOfUncertainty.SquareMeters;

    /// <summary>
    /// The order matters. The sample must be stored before the averages are taken, and
    /// AcceptCoordinate must mark the user active before the pace is determined, because
    /// ShortAverageSpeed is zero for an inactive user.
    /// </summary>
    private void AddCoordinate(Coordinate coordinate, GpsSample sample)
    {
        unchecked
        { lastGpsSampleIdx++; }
        // With lengths 5 and 20, sample 27 goes to slots 2 and 7 and replaces the oldest sample in
        // each.
        shortGpsSamples[lastGpsSampleIdx % (uint)shortGpsSamples.Length] = sample;
        longGpsSamples[lastGpsSampleIdx % (uint)longGpsSamples.Length] = sample;
        AcceptCoordinate(coordinate);
        totalGpsDistance += sample.Distance;
        shortGpsAverageSpeed = AverageSpeed(shortGpsSamples);
        longGpsAverageSpeed = AverageSpeed(longGpsSamples);
        SetRunPace(DetermineRunPace());
    }

    /// <summary>
    /// Keeps the same order as AddCoordinate, for the same reasons.
    /// </summary>
    private void AddStepCount(StepCountSpeed sample)
    {
        unchecked
        { lastStepCountIdx++; }
        shortStepCounts[lastStepCountIdx % (uint)shortStepCounts.Length] = sample;
        longStepCounts[lastStepCountIdx % (uint)longStepCounts.Length] = sample;
        // Moves the base to the second count of the sample, so the next sample starts where this
        // one ends.
        AcceptStepCount(sample.SecondCount);
        totalStepsDistance += sample.Distance;
        shortStepCountAverageSpeed = AverageSpeed(shortStepCounts);
        longStepCountAverageSpeed = AverageSpeed(longStepCounts);
        SetRunPace(DetermineRunPace());
    }

    private void AcceptCoordinate(Coordinate coordinate)
    {
        // The window for the next fix is set by the time of this fix, not by the time at which it
        // was reported.
        nextCoordinateMinTimestamp = coordinate.TimeAtUpdate + gpsConfig.MinTimeBetweenSamples;
        nextCoordinateMaxTimestamp = coordinate.TimeAtUpdate + gpsConfig.MaxTimeBetweenSamples;
        // Indoors a fix must not prolong the activity, or the last step speed would go on showing
        // after the steps have ended.
        if (!IsIndoors)
            MarkUserActive();
        lastAcceptedCoordinate = coordinate;
        overspeedStartTimestamp = null;
    }

    private void AcceptStepCount(StepCount stepCount)
    {
        // A switched-off sensor looks like an unchanged count.
        if (IsIndoors && (noStepCountsAccepted || stepCount.Count != lastAcceptedStepCount.Count))
            MarkUserActive();
        // Replaced after the comparison above, which needs the old count.
        lastAcceptedStepCount = stepCount;
        overspeedStartTimestamp = null;
    }

    /// <summary>
    /// Counts from now: with 10 s between samples and 5 s of inactivity, the user stays active for
    /// 15 s. The same limit serves fixes and step counts.
    /// </summary>
    private void MarkUserActive() =>
        userActivityExpirationTimestamp = Time.SteadyUtcNow + gpsConfig.MaxTimeBetweenSamples + generalConfig.InactivityTime;

    /// <summary>Called with every report, as the caller goes on reporting the last reading.</summary>
    private void StopWithoutReadings()
    {
        if (!IsUserActive)
            SetRunPace(RunPace.Stopped);
    }

    /// <summary>
    /// The field is set before the event is raised, so a handler that reads CurrentRunPace does not
    /// get the old pace. An unchanged pace raises nothing.
    /// </summary>
    private void SetRunPace(RunPace pace)
    {
        if (pace == currentRunPace)
            return;
        currentRunPace = pace;
        RunPaceChanged?.Invoke(pace);
    }

    /// <summary>
    /// The static lambda captures nothing, so averaging after each sample creates no closure.
    /// </summary>
    private static PaceValue AverageSpeed(GpsSample[] samples) => AverageSpeed(samples, static sample => (sample.Distance, sample.Duration));

    private static PaceValue AverageSpeed(StepCountSpeed[] samples) => AverageSpeed(samples, static sample => (sample.Distance, sample.Duration));

    /// <summary>
    /// Divides the whole distance by the whole time, so long samples weigh more. 10 m in 2 s and 30
    /// m in 10 s give 40 m in 12 s, or 12 km/h, where the mean of the two speeds would be 14.4
    /// km/h.
    /// </summary>
    private static PaceValue AverageSpeed<T>(T[] samples, Func<T, (DistanceValue Distance, TimeSpan Duration)> measure)
    {
        var kilometers = 0f;
        // Starts above zero, so a buffer without samples gives zero speed and not a division by
        // zero.
        var duration = OneMillisecond;
        foreach (var sample in samples)
        {
            var way = measure(sample);
            kilometers += way.Distance.Kilometers;
            duration += way.Duration;
        }
        // Kilometres over hours, so the pace is in kilometres per hour.
        return new PaceValue(kilometers / duration.TotalHours);
    }
}
