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

/// <summary>Keeps its message for the next push.</summary>
public class NotificationToastPVC : KelvadiPVCBehaviour<NotificationToastPV>
{
    private PushMessage message = null!;
    private DeepLinkDetail? linkDetail;

    public void ShowWithNotification(PushMessage message, DeepLinkDetail? linkDetail) => (this.message, this.linkDetail) = (message, linkDetail);

    public override FrameTask ViewWillAppear()
    {
        View!.ShowWithNotification(message, this, linkDetail);
        return FrameTask.CompletedTask;
    }
}
