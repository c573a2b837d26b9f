namespace OskelShared.Package.Model.Motion;

/// <summary>A <see cref="StepCountSample"/> as the phone keeps it until it is sent.</summary>
[Serializable]
public class StepCountSampleSerializable
{
    public int stepCount;

    /// <summary>Unix time in seconds.</summary>
    public long timestamp;
}
