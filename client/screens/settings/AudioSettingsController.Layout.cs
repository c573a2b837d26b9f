namespace Trailvex.Client.Screens;

public partial class AudioSettingsController : ILayout<AudioSettingsController>
{
    public static Element Layout(AudioSettingsController v)
    {
        (v.MusicEnabledEvent, v.MusicDisabledEvent) = (Sound("Music_On"), Sound("Music_Off"));
        (v.PlayerVoiceEnabledEvent, v.PlayerVoiceDisabledEvent) = (Sound("Player_Voice_On"), Sound("Player_Voice_Off"));
        (v.TeammateVoiceEnabledEvent, v.TeammateVoiceDisabledEvent) = (Sound("Team_Voice_On"), Sound("Team_Voice_Off"));
        (v.DefaultAudioEvent, v.masterVolumeRtpc) = (Sound("Audio_Default"), Assets.Get<SoundRtpc>("sound/numbers/MasterVolume"));
        return Ui.Layer();
    }

    private static SoundEvent Sound(string name) => Assets.Get<SoundEvent>($"sound/events/{name}");
}
