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
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>Is heard when a toggle is switched on: the one on the same object, unless a layout names another.</summary>
public class PlaySFXOnToggle : Component
{
    internal Toggle? toggle;
    internal SoundEvent? SFX;

    public void Play(bool on)
    {
        if (on)
            WWiseHelper.PostEventWithoutCallback(SFX);
    }

    protected override void Awake()
    {
        toggle ??= GetComponent<Toggle>();
        toggle?.OnValueChanged.AddListener(Play);
    }

    protected override void OnDestroy() => toggle?.OnValueChanged.RemoveListener(Play);
}
