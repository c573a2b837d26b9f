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

public class MissionAreaUnlockRewardPVC : GenericRewardPVC<MissionAreaUnlockRewardPV>
{
    public MissionArea UnlockedMission = null!;

    public void SetRewardDetails(MissionArea unlockedMission) => UnlockedMission = unlockedMission;

    protected override FrameTask Fill(MissionAreaUnlockRewardPV view)
    {
        view.SetRewardDetails(UnlockedMission);
        return FrameTask.CompletedTask;
    }
}
