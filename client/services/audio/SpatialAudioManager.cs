using System.Numerics;
using Trailvex.Client.Datastore;
using Trailvex.Client.Screens;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Services;

/// <summary>Keeps the master volume of some audio objects in line with the player's setting. Enable it after the audio settings have started.</summary>
public class SpatialAudioManager : Component
{
    /// <summary>Turns of the head up to this many degrees to either side are ignored.</summary>
    private const float IgnoredYaw = 45;

    internal List<SceneObject> volumeRtpcReceivers = [];
    internal AudioListenerHead headObj = null!;

    public bool Initialized { get; set; }

    public void Initialize() => Initialized = true;

    /// <summary>Does nothing: no headphones report their motion here.</summary>
    public void StartTrackingMotion() { }

    /// <param name="value">From 0 to 1.</param>
    public void MasterVolumeChangedHandler(float value)
    {
        var settings = AudioSettingsController.Instance;
        foreach (var receiver in volumeRtpcReceivers)
            WWiseHelper.PostRTPC(settings.MasterVolumeRtpc, value * settings.MasterVolumeScalar, receiver);
    }

    public void HandleHeadRotationQuaternion(Quaternion rotation)
    {
        if (Math.Abs(YawOf(rotation)) > IgnoredYaw)
            headObj.Rotation = rotation;
    }

    protected override void OnEnable()
    {
        DataStore.AddListener<float>(DataPaths.audioSettingsMasterVolume, MasterVolumeChangedHandler);
        MasterVolumeChangedHandler(Device.Prefs.GetFloat(DataPaths.audioSettingsMasterVolume, AudioSettingsController.Instance.defaultMasterVolume));
    }

    protected override void OnDisable() => DataStore.RemoveListener<float>(DataPaths.audioSettingsMasterVolume, MasterVolumeChangedHandler);

    /// <summary>The angle about the vertical axis, from -180 to 180 degrees; rounded, so that float noise doesn't decide at the limit.</summary>
    private static float YawOf(Quaternion rotation)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, rotation);
        return MathF.Round(float.RadiansToDegrees(MathF.Atan2(forward.X, forward.Z)), 3);
    }
}
