/*
 * Loads the stored audio settings into the controls and passes the player's changes on to
 * AudioSettingsController. Loading happens whenever the view is enabled and does not count as a
 * change. The control fields are filled by Layout, which must have run first.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>The settings screen for music, voices, vibration and volume.</summary>
public partial class AudioSettingsPV : PanelViewSelfController<AudioSettingsPVC>
{
    private const float ResetSeconds = 0.25f;

    internal ToggleSwitch musicToggle = null!;
    internal ToggleSwitch playerVoiceToggle = null!;
    internal ToggleSwitch teammateVoiceToggle = null!;
    internal ToggleSwitch vibrationToggle = null!;
    internal Slider masterVolumeSlider = null!;

    public void ToggleMusic(bool on) => AudioSettingsController.ToggleMusic(on);
    public void TogglePlayerVoice(bool on) => AudioSettingsController.TogglePlayerVoice(on);
    public void ToggleTeammateVoice(bool on) => AudioSettingsController.ToggleTeammateVoice(on);
    public void ToggleVibration(bool on) => AudioSettingsController.ToggleVibration(on);
    public void SetMasterVolume(float value) => AudioSettingsController.SetMasterVolume(value);

    /// <summary>Resets the controls, whose change handlers then save the values.</summary>
    public void ResetToDefault()
    {
        musicToggle.toggle.IsOn = vibrationToggle.toggle.IsOn = true;
        playerVoiceToggle.toggle.IsOn = teammateVoiceToggle.toggle.IsOn = false;
        // Stops a tween left from an earlier press, so that two of them never drive the slider at
        // once.
        Tween.Kill(masterVolumeSlider);
        // The slider takes 0.25 seconds to arrive, so the controller's own reset below runs while
        // it is still moving.
        masterVolumeSlider.TweenValue(AudioSettingsController.Instance.defaultMasterVolume, ResetSeconds);
        AudioSettingsController.ResetToDefault();
    }

    protected override void OnEnable()
    {
        // Loading must not run the change handlers, which would send the loaded values back to the
        // controller. The fallbacks equal the reset state: music and vibration on, both voices
        // off.
        musicToggle.SetIsOnWithoutNotify(DataStore.GetOrDefault(DataPaths.audioSettingsMusicEnabled, true));
        vibrationToggle.SetIsOnWithoutNotify(DataStore.GetOrDefault(DataPaths.audioSettingsVibrationEnabled, true));
        playerVoiceToggle.SetIsOnWithoutNotify(DataStore.GetOrDefault(DataPaths.audioSettingsPlayerVoiceEnabled, false));
        teammateVoiceToggle.SetIsOnWithoutNotify(DataStore.GetOrDefault(DataPaths.audioSettingsTeammateVoiceEnabled, false));
        masterVolumeSlider.SetValueWithoutNotify(
            DataStore.GetOrDefault(DataPaths.audioSettingsMasterVolume, AudioSettingsController.Instance.defaultMasterVolume));
    }
}
