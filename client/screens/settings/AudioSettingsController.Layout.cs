/*
 * Fills the controller's sound fields from named assets and returns an empty layer, as there is
 * nothing to display. Start posts some of these events, so the fields must be filled before it
 * runs.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

public partial class AudioSettingsController : ILayout<AudioSettingsController>
{
    public static Element Layout(AudioSettingsController v)
    {
        (v.MusicEnabledEvent, v.MusicDisabledEvent) = (Parts.Sound("Music_On"), Parts.Sound("Music_Off"));
        (v.PlayerVoiceEnabledEvent, v.PlayerVoiceDisabledEvent) = (Parts.Sound("Player_Voice_On"), Parts.Sound("Player_Voice_Off"));
        (v.TeammateVoiceEnabledEvent, v.TeammateVoiceDisabledEvent) = (Parts.Sound("Team_Voice_On"), Parts.Sound("Team_Voice_Off"));
        (v.DefaultAudioEvent, v.masterVolumeRtpc) = (Parts.Sound("Audio_Default"), Assets.Get<SoundRtpc>("sound/numbers/MasterVolume"));
        return Ui.Layer();
    }
}
