/*
 * Shows unlocked gear with its picture, name and an empty level bar, and plays the gear's own
 * unlock sound. It never calls CountUp, so the bar isn't hidden to wait for the backend's totals.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>The reward page of newly unlocked gear.</summary>
[Template("ui/GearUnlockReward")]
public class GearUnlockRewardPV : GenericRewardPV<GearUnlockRewardPVC, GearUnlockRewardPV>, ILayout<GearUnlockRewardPV>
{
    internal Image Icon = null!;
    internal GearProgressLine Progress = null!;

    public static Element Layout(GearUnlockRewardPV v) => v.Page(
        Ui.Image().As(out v.Icon),
        Ui.Text("It's yours", Look.Heading.On(Palette.Sun).At(Align.Center)),
        Ui.Make<GearProgressLine>().As(out v.Progress));

    public void SetRewardDetails(Gear gear, Sprite gearImage, Sprite sparkIcon)
    {
        (Icon.Sprite, RewardName.Text) = (gearImage, gear.DisplayName ?? "");
        // The bar is fixed at level 1, measures against level 2's experience points, and stays at
        // the 0 that Show sets.
        Progress.Show(1, gear.GetGearFromLevel(2).ExperiencePoints, sparkIcon);
        WWiseHelper.PostEventWithoutCallback(gear.UnlockSFX);
    }
}
