using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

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
