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

public class PlayerExpRewardPVC : GenericRewardPVC<PlayerExpRewardPV>
{
    public int ExpAmount;

    public void SetRewardDetails(int expAmount) => ExpAmount = expAmount;

    protected override FrameTask Fill(PlayerExpRewardPV view)
    {
        var level = playerController.LocalPlayerLevel;
        view.SetRewardDetails(level, playerController.GetExperienceToNextLevel(level), ExpAmount, DataStoreValues.CachedLocalPlayerExp);
        return FrameTask.CompletedTask;
    }
}
