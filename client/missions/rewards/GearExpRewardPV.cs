/*
 * Shows earned sparks and moves the gear's level bar up by them. SetRewardDetails sets the bar's
 * level and range first, and the base class's CountUp then drives the bar once the totals are
 * known.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>The reward page of sparks, with their gear's progress to its next level.</summary>
[Template("ui/GearExpReward")]
public class GearExpRewardPV : GenericRewardPV<GearExpRewardPVC, GearExpRewardPV>, ILayout<GearExpRewardPV>
{
    internal Image Icon = null!;
    internal GearProgressLine Progress = null!;
    internal Label AmountEarned = null!;
    internal SoundEvent RewardSparks = null!;

    public static Element Layout(GearExpRewardPV v)
    {
        v.RewardSparks = Parts.Sound("Sparks");
        return v.Page(
            Ui.Image().As(out v.Icon),
            RewardPageLayout.Amount(null, Ui.Text("", Look.Hero).As(out v.AmountEarned)),
            Ui.Make<GearProgressLine>().As(out v.Progress));
    }

    /// <param name="gearInstance">Null for gear that the player doesn't own.</param>
    public void SetRewardDetails(InventoryItemInstance? gearInstance, Gear gear, int expEarned, Func<int> getTotal, Sprite gearSparksImage)
    {
        Icon.Sprite = gearSparksImage;
        (RewardName.Text, AmountEarned.Text) = (gear.SparksItem?.DisplayName ?? "", $"{expEarned}");
        // The highest level is tested first, so no next level is looked up for it; 0 makes the
        // line show a full bar and the bare count.
        var needed = gear.IsMaxLevel(gearInstance) ? 0 : gear.GetNextGearLevel(gearInstance).ExperiencePoints;
        Progress.Show(gearInstance.GetGearLevelOrOne(), needed, gearSparksImage);
        WWiseHelper.PostEventWithoutCallback(RewardSparks);
        // The bar and its text move together: with 30 earned, a total of 80 and 100 needed, they
        // run from 50/100 to 80/100.
        CountUp(expEarned, getTotal, Progress.SetSparks);
    }
}
