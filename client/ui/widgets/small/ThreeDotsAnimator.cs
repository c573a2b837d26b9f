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
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Lets dots grow behind a text: something is being waited for.</summary>
public static class ThreeDotsAnimator
{
    /// <summary>The body of a routine, which ends only when it is stopped.</summary>
    public static async FrameTask AnimateDotsText(Label textObject, string baseText, CancellationToken token)
    {
        for (var dots = 0; ; dots = (dots + 1) % 4)
        {
            await FrameTask.Delay(TimeSpan.FromSeconds(0.5), token: token);
            textObject.Text = baseText + new string('.', dots);
        }
    }
}
