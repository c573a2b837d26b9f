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

public class GearUnlockRewardPVC : GenericRewardPVC<GearUnlockRewardPV>
{
    public Gear UnlockedGear = null!;

    public void SetRewardDetails(Gear gear) => UnlockedGear = gear;

    protected override async FrameTask Fill(GearUnlockRewardPV view)
    {
        var (gearImage, sparkIcon) = await FrameTask.WhenAll(UnlockedGear.ImageReference!.LoadCached(), UnlockedGear.SparksItem!.ImageReference!.LoadCached());
        view.SetRewardDetails(UnlockedGear, gearImage, sparkIcon);
    }
}
