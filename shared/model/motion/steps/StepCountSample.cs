namespace OskelShared.Package.Model.Motion;

/// <summary>A step count and the time of its sample.</summary>
public class StepCountSample : BaseJsonObject
{
    public StepCountSample()
    {
    }

    public StepCountSample(StepCountSampleSerializable stored)
    {
        StepCount = stored.stepCount;
        Timestamp = DateTimeOffset.FromUnixTimeSeconds(stored.timestamp);
    }

    public int StepCount { get; set; }
    public DateTimeOffset Timestamp { get; set; }
}
