using System.Globalization;
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>Hears what the phone's own code has to say about its speed samples. It finds this object by its name.</summary>
public class SpeedLogReceiver : Component
{
    public const string SpeedLogReceiverName = "SpeedLogReceiver";

    private float lastAccuracy;

    public void ReceiveLastAccuracy(string accuracy) =>
        lastAccuracy = float.TryParse(accuracy, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : 0;

    public void LogDeviceSpeedSample(string logDetails)
    {
        SpeedLogController.Instance.OnSpeedSampleCollected(lastAccuracy, logDetails);
        lastAccuracy = 0;
    }

    public void LogDeviceSettingsUpdate(string logDetails) =>
        SpeedLogController.Instance.Log(logDetails, SpeedLogController.ControlledLogTypes.Device);

    public void ReceiveDeviceMessage(string message) { }

    protected override void Awake() => SceneObject.Name = SpeedLogReceiverName;
}
