/*
 * Reports which configurations the tracker runs with and the paces that count as slow, normal and
 * fast. Like the initialize command, it sends configurations as ids and looks them up again when
 * it is deserialized. All constructors end in the one that takes the three paces, and an object
 * without configurations leaves the ids null.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The configuration of the match server's tracker and its pace thresholds.</summary>
public class MotionTrackerInitializeResult : BaseJsonObject
{
    /// <summary>
    /// The three paces share a type, so swapped arguments still compile; keep the order slow,
    /// normal, fast.
    /// </summary>
    public MotionTrackerInitializeResult(PaceValue slowSpeed, PaceValue normalSpeed, PaceValue fastSpeed)
    {
        SlowSpeed = slowSpeed;
        NormalSpeed = normalSpeed;
        FastSpeed = fastSpeed;
    }

    public MotionTrackerInitializeResult(
        MotionTrackerGeneralConfiguration? generalConfig,
        MotionTrackerGpsConfiguration? gpsConfig,
        MotionTrackerAccelerometerConfig? accelerometerConfig,
        PaceValue slowSpeed,
        PaceValue normalSpeed,
        PaceValue fastSpeed)
        : this(slowSpeed, normalSpeed, fastSpeed)
    {
        GeneralConfig = generalConfig;
        GpsConfig = gpsConfig;
        AccelerometerConfig = accelerometerConfig;
        // The ids are copied from the objects because the objects themselves are left out of the
        // JSON.
        GeneralConfigId = generalConfig?.Id;
        GpsConfigId = gpsConfig?.Id;
        AccelerometerConfigId = accelerometerConfig?.Id;
    }

    [JsonConstructor]
    public MotionTrackerInitializeResult(
        string? generalConfigId, string? gpsConfigId, string? accelerometerConfigId, PaceValue slowSpeed, PaceValue normalSpeed, PaceValue fastSpeed)
        : this(slowSpeed, normalSpeed, fastSpeed)
    {
        GeneralConfigId = generalConfigId;
        GpsConfigId = gpsConfigId;
        AccelerometerConfigId = accelerometerConfigId;
        // There is no fallback to a default here, unlike in MotionTrackerInitializeCommand. If the
        // lookup finds nothing, the object is null while the id still shows what was sent.
        GeneralConfig = ContentLink<MotionTrackerGeneralConfiguration>.Find(generalConfigId);
        GpsConfig = ContentLink<MotionTrackerGpsConfiguration>.Find(gpsConfigId);
        AccelerometerConfig = ContentLink<MotionTrackerAccelerometerConfig>.Find(accelerometerConfigId);
    }

    public string? GeneralConfigId { get; }
    public string? GpsConfigId { get; }
    public string? AccelerometerConfigId { get; }
    public PaceValue SlowSpeed { get; }
    public PaceValue NormalSpeed { get; }
    public PaceValue FastSpeed { get; }

    [JsonIgnore] public MotionTrackerGeneralConfiguration? GeneralConfig { get; }
    [JsonIgnore] public MotionTrackerGpsConfiguration? GpsConfig { get; }
    [JsonIgnore] public MotionTrackerAccelerometerConfig? AccelerometerConfig { get; }
}
