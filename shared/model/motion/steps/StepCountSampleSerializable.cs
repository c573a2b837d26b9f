namespace OskelShared.Package.Model.Motion;

/// <summary>A <see cref="StepCountSample"/> as the phone keeps it until it is sent.</summary>
[Serializable]
public class StepCountSampleSerializable
{
    public int stepCount;

    /// <summary>Seconds since 1970.</summary>
    public long timestamp;
}
