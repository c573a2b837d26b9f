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

public class GearExpRewardPVC : GenericRewardPVC<GearExpRewardPV>
{
    private Gear gear = null!;
    private int expEarned;

    public void SetRewardDetails(Gear gear, int expEarned) => (this.gear, this.expEarned) = (gear, expEarned);

    protected override async FrameTask Fill(GearExpRewardPV view) =>
        view.SetRewardDetails(playerController.GetItemInstanceFromItemCatalogue(gear), gear, expEarned, await gear.SparksItem!.ImageReference!.LoadCached());
}
