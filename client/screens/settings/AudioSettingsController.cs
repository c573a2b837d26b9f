/*
 * Keeps the audio and vibration settings in three places: device preferences, the data store and
 * the sound engine. Start loads the saved values, mirrors them and applies them to Wwise.
 * Afterwards the static setters save a change first and then apply it through Instance, so those
 * that touch sound need a started controller.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Services;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Applies and saves the sound and vibration settings. Each is a device preference, mirrored in the data store under the same key.</summary>
public partial class AudioSettingsController : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(AudioSettingsController));

    internal SoundEvent MusicEnabledEvent = null!;
    internal SoundEvent MusicDisabledEvent = null!;
    internal SoundEvent TeammateVoiceEnabledEvent = null!;
    internal SoundEvent TeammateVoiceDisabledEvent = null!;
    internal SoundEvent PlayerVoiceEnabledEvent = null!;
    internal SoundEvent PlayerVoiceDisabledEvent = null!;
    internal SoundEvent DefaultAudioEvent = null!;
    [RequireRTPC] internal SoundRtpc masterVolumeRtpc = null!;
    /// <summary>
    /// Converts the stored volume to the scale sent to the sound engine.
    /// </summary>
    internal float masterVolumeScalar = 100;
    /// <summary>
    /// Used only when no volume has been saved yet.
    /// </summary>
    public float defaultMasterVolume = 1;

    /// <summary>The most recently started instance. It stays usable after its scene is unloaded.</summary>
    public static AudioSettingsController Instance { get; private set; } = null!;

    public float MasterVolumeScalar => masterVolumeScalar;
    public SoundRtpc MasterVolumeRtpc => masterVolumeRtpc;

    public static void ToggleMusic(bool on)
    {
        Keep(DataPaths.audioSettingsMusicEnabled, on);
        Instance.ApplyMusic(on);
    }

    /// <summary>
    /// Works without an Instance, as no sound event is involved. The value is also written to
    /// OskelPlayerPrefs.
    /// </summary>
    public static void ToggleVibration(bool on)
    {
        Keep(DataPaths.audioSettingsVibrationEnabled, on);
        OskelPlayerPrefs.VibrationEnabled = on;
    }

    public static void TogglePlayerVoice(bool on)
    {
        Keep(DataPaths.audioSettingsPlayerVoiceEnabled, on);
        Instance.ApplyPlayerVoice(on);
    }

    public static void ToggleTeammateVoice(bool on)
    {
        Keep(DataPaths.audioSettingsTeammateVoiceEnabled, on);
        Instance.ApplyTeammateVoice(on);
    }

    public static void SetMasterVolume(float value)
    {
        // Volume is saved as a float, so it can't go through Keep, which stores switches as 0 or
        // 1.
        Device.Prefs.Set(DataPaths.audioSettingsMasterVolume, value);
        DataStore.Set(DataPaths.audioSettingsMasterVolume, value);
        Instance.ApplyMasterVolume(value);
    }

    /// <summary>Enables vibration and posts the default audio event. <see cref="AudioSettingsPV"/> resets the individual settings.</summary>
    public static void ResetToDefault()
    {
        OskelPlayerPrefs.VibrationEnabled = true;
        WWiseHelper.PostEventWithoutCallback(Instance.DefaultAudioEvent);
    }

    protected override void Start()
    {
        // Set first, so the static setters reach this instance from here on.
        Instance = this;
        var music = Load(DataPaths.audioSettingsMusicEnabled, byDefault: true);
        // Only the copy in the data store matters here; there is no vibration event to post, so
        // the result is dropped.
        Load(DataPaths.audioSettingsVibrationEnabled, byDefault: true);
        var playerVoice = Load(DataPaths.audioSettingsPlayerVoiceEnabled, byDefault: false);
        var teammateVoice = Load(DataPaths.audioSettingsTeammateVoiceEnabled, byDefault: false);
        var volume = Device.Prefs.GetFloat(DataPaths.audioSettingsMasterVolume, defaultMasterVolume);
        DataStore.Set(DataPaths.audioSettingsMasterVolume, volume);

        log.Info("Applying current audio settings to Wwise.");
        // Wwise is told each setting explicitly, including those that are off, so its state
        // matches the saved one from the start.
        ApplyMusic(music);
        ApplyPlayerVoice(playerVoice);
        ApplyTeammateVoice(teammateVoice);
        ApplyMasterVolume(volume);
        // The search includes inactive objects, so a disabled manager is found and switched on; if
        // there is none, nothing happens.
        SceneObject.FindAny<SpatialAudioManager>(includeInactive: true)?.SceneObject.SetActive(true);
    }

    private static bool Load(string key, bool byDefault)
    {
        // Switches are stored as integers. With nothing saved and a default of true, 1 is read and
        // gives true; a saved 0 gives false whatever the default.
        var on = Device.Prefs.GetInt(key, byDefault ? 1 : 0) == 1;
        DataStore.Set(key, on);
        return on;
    }

    /// <summary>
    /// Writes the same 0 or 1 that Load reads back, and a plain bool to the data store. Change the
    /// two methods together.
    /// </summary>
    private static void Keep(string key, bool on)
    {
        Device.Prefs.Set(key, on ? 1 : 0);
        DataStore.Set(key, on);
    }

    private void ApplyMusic(bool on) => WWiseHelper.PostEventWithoutCallback(on ? MusicEnabledEvent : MusicDisabledEvent);
    private void ApplyPlayerVoice(bool on) => WWiseHelper.PostEventWithoutCallback(on ? PlayerVoiceEnabledEvent : PlayerVoiceDisabledEvent);
    private void ApplyTeammateVoice(bool on) => WWiseHelper.PostEventWithoutCallback(on ? TeammateVoiceEnabledEvent : TeammateVoiceDisabledEvent);
    /// <summary>
    /// With the initial scale of 100, a volume of 0.5 is sent as 50 and the default of 1 as 100.
    /// </summary>
    private void ApplyMasterVolume(float value) => WWiseHelper.PostRTPC(masterVolumeRtpc, value * masterVolumeScalar);
}
