/*
 * Shows the title of an unlocked mission area under a fixed pin picture and heading, with a sound.
 * Layout sets the parts that stay the same, and SetRewardDetails the title.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>The reward page of a newly unlocked mission area.</summary>
[Template("ui/MissionAreaUnlockReward")]
public class MissionAreaUnlockRewardPV : GenericRewardPV<MissionAreaUnlockRewardPVC, MissionAreaUnlockRewardPV>, ILayout<MissionAreaUnlockRewardPV>
{
    internal Label MissionName = null!;
    internal SoundEvent RewardMissionUnlock = null!;

    public static Element Layout(MissionAreaUnlockRewardPV v)
    {
        v.RewardMissionUnlock = Parts.Sound("Mission_Unlocked");
        var page = v.Page(Ui.Image("art/map/pin"), Ui.Text("", Look.Title.On(Palette.Paper).At(Align.Center)).As(out v.MissionName));
        // Must follow the Page call, which creates the RewardName label. SetRewardDetails leaves
        // this text alone.
        v.RewardName.Text = "A new road";
        return page;
    }

    public void SetRewardDetails(MissionArea missionArea)
    {
        MissionName.Text = missionArea.Title;
        WWiseHelper.PostEventWithoutCallback(RewardMissionUnlock);
    }
}
