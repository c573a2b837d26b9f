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

/// <summary>Makes a button heard: the one on the same object, unless a layout names another.</summary>
public class PlaySFXOnClick : Component
{
    internal Button? button;
    internal AsyncButton? asyncButton;
    internal SoundEvent? SFX;

    public void Play() => WWiseHelper.PostEventWithoutCallback(SFX);

    protected override void Awake()
    {
        if (button == null && asyncButton == null)
            (button, asyncButton) = (GetComponent<Button>(), GetComponent<AsyncButton>());
        // An asynchronous button is a button too, and should be heard once.
        if (ReferenceEquals(button, asyncButton))
            button = null;
        button?.OnClick.AddListener(Play);
        asyncButton?.OnClick.AddListener(Play);
    }

    protected override void OnDestroy()
    {
        button?.OnClick.RemoveListener(Play);
        asyncButton?.OnClick.RemoveListener(Play);
    }
}
