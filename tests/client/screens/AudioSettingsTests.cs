/*
 * Checks the defaults of the audio settings, their storage on the device and the screen that
 * changes them. A test first writes what an earlier session would have left in Device.Prefs, then
 * calls Start, which shows the controller that reads it. Kept gives the values in use, while
 * Device.Prefs shows what has been stored.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Screens;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class AudioSettingsTests : IDisposable
{
    /// <summary>
    /// The order matters: Kept lists the values in it, and Prefs and the volume check go by index.
    /// </summary>
    private static readonly string[] keys =
    [
        DataPaths.audioSettingsMusicEnabled, DataPaths.audioSettingsVibrationEnabled, DataPaths.audioSettingsPlayerVoiceEnabled,
        DataPaths.audioSettingsTeammateVoiceEnabled, DataPaths.audioSettingsMasterVolume,
    ];

    private readonly WorldStage stage = new();

    private static string Kept => string.Join(' ', keys.Select(DataStore.Get));

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_new_player_hears_music_and_no_voices()
    {
        Start();
        Assert.Equal("True True False False 1", Kept);
        // Defaults are used but not stored, so a missing key still means that the player has not
        // chosen.
        Assert.DoesNotContain(keys, Device.Prefs.HasKey);
        Assert.False(OskelPlayerPrefs.VibrationEnabled);
        Assert.Equal(100, SoundEngine.GetRtpc(AudioSettingsController.Instance.MasterVolumeRtpc, WWiseHelper.WWiseObject!));
    }

    [Fact]
    public void What_the_player_chose_holds_the_next_time()
    {
        Device.Prefs.Set(DataPaths.audioSettingsMusicEnabled, 2); // only 1 is on
        Device.Prefs.Set(DataPaths.audioSettingsTeammateVoiceEnabled, 1);
        Device.Prefs.Set(DataPaths.audioSettingsMasterVolume, 0.4f);
        Start();
        Assert.Equal("False True False True 0.4", Kept);
        // The volume is kept from 0 to 1 and sent to the sound engine times 100, so 0.4 becomes
        // 40.
        Assert.Equal(40, SoundEngine.GetRtpc(AudioSettingsController.Instance.MasterVolumeRtpc, WWiseHelper.WWiseObject!), 0.001f);
    }

    [Fact]
    public void Each_choice_is_stored_at_once_and_can_be_taken_back()
    {
        Start();
        stage.Push("AudioSettings");
        stage.Host.ExpectPicture("screens/audio-settings");
        Assert.DoesNotContain(keys, Device.Prefs.HasKey);

        foreach (var choice in (string[])["Music", "My voice", "My team's voices", "Vibration"])
            stage.Host.Click($"{choice}/Layer");
        stage.Host.Drag("Volume/Way/Knob", new(-150, 0));
        // One click turns a default round: music and vibration go from on to 0, the two voices
        // from off to 1.
        Assert.Equal((0, 0, 1, 1), (Prefs(0), Prefs(1), Prefs(2), Prefs(3)));
        Assert.InRange(Device.Prefs.GetFloat(keys[4]), 0.4f, 0.7f);
        Assert.False(OskelPlayerPrefs.VibrationEnabled);

        stage.Press("Back to the usual");
        Assert.Equal("True True False False 1", Kept);
        Assert.True(OskelPlayerPrefs.VibrationEnabled);
        stage.Press("Done");
        Assert.Equal("", stage.Sight());
        Assert.Empty(stage.Errors);

        // The -1 tells a key that was never stored from a stored 0.
        static int Prefs(int key) => Device.Prefs.GetInt(keys[key], -1);
    }

    private void Start()
    {
        stage.Host.Show<AudioSettingsController>();
        stage.Host.Step();
    }
}
