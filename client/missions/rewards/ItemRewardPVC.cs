using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

public class ItemRewardPVC : GenericRewardPVC<ItemRewardPV>
{
    private BaseItem itemType = null!;
    private int receivedAmount;

    public void SetRewardDetails(BaseItem itemType, int receivedAmount) => (this.itemType, this.receivedAmount) = (itemType, receivedAmount);

    protected override FrameTask Fill(ItemRewardPV view)
    {
        view.SetRewardDetails(itemType, receivedAmount);
        return FrameTask.CompletedTask;
    }
}
