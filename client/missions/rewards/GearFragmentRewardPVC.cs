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

public class GearFragmentRewardPVC : GenericRewardPVC<GearFragmentRewardPV>
{
    private BaseItem itemFragment = null!;
    private int earnAmount;

    public void SetRewardDetails(BaseItem itemFragment, int earned) => (this.itemFragment, earnAmount) = (itemFragment, earned);

    protected override async FrameTask Fill(GearFragmentRewardPV view) =>
        view.SetRewardDetails(itemFragment, earnAmount, playerController.GetItemQuantityInInventory(itemFragment), await itemFragment.ImageReference!.LoadCached());
}
