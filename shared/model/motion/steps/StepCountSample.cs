namespace OskelShared.Package.Model.Motion;

/// <summary>The steps of a stretch of time.</summary>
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
