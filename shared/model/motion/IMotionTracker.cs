namespace OskelShared.Package.Model.Motion;

/// <summary>Turns location fixes and step readings into distance, time, speed and pace.</summary>
public interface IMotionTracker
{
    /// <summary>Raised with the new pace, after it is stored.</summary>
    event Action<RunPace>? RunPaceChanged;

    MotionTrackerGeneralConfiguration GeneralConfig { get; }
    MotionTrackerGpsConfiguration GpsConfig { get; }
    MotionTrackerAccelerometerConfig AccelerometerConfig { get; }

    PaceValue SlowSpeed { get; }
    PaceValue NormalSpeed { get; }
    PaceValue FastSpeed { get; }

    DistanceValue TotalDistance { get; }
    TimeSpan TotalTime { get; }
    AngleValue LastLongitude { get; }
    AngleValue LastLatitude { get; }
    PaceValue InstantSpeed { get; }
    PaceValue DisplaySpeed => ShortAverageSpeed;
    bool LastSampleWasMocked { get; }
    PaceValue ShortAverageSpeed { get; }
    PaceValue LongAverageSpeed { get; }

    /// <summary>The last reading was too fast for a runner.</summary>
    bool IsOverspeed { get; }
    TimeSpan OverspeedDuration { get; }
    RunPace CurrentRunPace { get; }

    /// <summary>Starts a new run. Subscribers stay.</summary>
    void Initialize();

    /// <summary>May be called with the same fix many times over.</summary>
    void ReportGpsCoordinate(Coordinate coordinate);
    void ReportStepCount(StepCount stepCount);

    [Obsolete("Use ReportGpsCoordinate.")]
    void Tick() => throw new NotImplementedException();
}
