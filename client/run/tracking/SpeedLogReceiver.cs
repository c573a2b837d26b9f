/*
 * Hands native messages to SpeedLogController, joining each sample with the accuracy that was
 * received in a separate call before it.
 */
using System.Globalization;

namespace Trailvex.Client.Run;

/// <summary>Receives the native plugin's log messages about speed samples. The plugin finds this object by its name.</summary>
public class SpeedLogReceiver : Component
{
    public const string SpeedLogReceiverName = "SpeedLogReceiver";

    private float lastAccuracy;

    /// <summary>
    /// The invariant culture reads "4.5" alike on phones whose locale has a decimal comma. Text
    /// that isn't a number counts as 0.
    /// </summary>
    public void ReceiveLastAccuracy(string accuracy) =>
        lastAccuracy = float.TryParse(accuracy, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : 0;

    public void LogDeviceSpeedSample(string logDetails)
    {
        SpeedLogController.Instance.OnSpeedSampleCollected(lastAccuracy, logDetails);
        // Keeps the next sample from inheriting this accuracy if none arrives for it.
        lastAccuracy = 0;
    }

    public void LogDeviceSettingsUpdate(string logDetails) =>
        SpeedLogController.Instance.Log(logDetails, SpeedLogController.ControlledLogTypes.Device);

    public void ReceiveDeviceMessage(string message) { }

    protected override void Awake() => SceneObject.Name = SpeedLogReceiverName;
}
