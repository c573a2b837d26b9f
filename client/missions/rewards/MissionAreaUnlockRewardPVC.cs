/*
 * Holds the unlocked mission area and passes it to the page when the base class calls Fill;
 * setting it anew makes the next show fill the page again.
 */
namespace Trailvex.Client.Missions;

public class MissionAreaUnlockRewardPVC : GenericRewardPVC<MissionAreaUnlockRewardPV>
{
    public MissionArea UnlockedMission { get; set => SetInput(ref field, value); } = null!;

    public void SetRewardDetails(MissionArea unlockedMission) => UnlockedMission = unlockedMission;

    protected override FrameTask Fill(MissionAreaUnlockRewardPV view)
    {
        view.SetRewardDetails(UnlockedMission);
        return FrameTask.CompletedTask;
    }
}
