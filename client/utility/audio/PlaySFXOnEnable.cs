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

/// <summary>Is heard whenever its object appears, and a second time a little later.</summary>
public class PlaySFXOnEnable : Component
{
    internal SoundEvent? SFX;
    internal SoundEvent? delayedSfx;
    internal int delayMilliseconds = 1000;

    public void Play(SoundEvent? sfx) => WWiseHelper.PostEventWithoutCallback(sfx);

    public async FrameTask PlaySequence()
    {
        Play(SFX);
        await FrameTask.Delay(delayMilliseconds);
        if (HasDelayedSfx())
            Play(delayedSfx);
    }

    public bool HasDelayedSfx() => delayedSfx.Exists();

    protected override void OnEnable() => PlaySequence().Forget();
}
