/*
 * Shows earned gear fragments with one picture in three places, and counts the player's total up
 * through the base class. GearFragmentRewardPVC loads the picture before it calls
 * SetRewardDetails, so this page has no late load to guard against.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>The reward page of gear fragments, with the player's new total.</summary>
[Template("ui/GearFragmentReward")]
public class GearFragmentRewardPV : GenericRewardPV<GearFragmentRewardPVC, GearFragmentRewardPV>, ILayout<GearFragmentRewardPV>
{
    internal Image Icon = null!;
    internal Image FragmentsIcon = null!;
    internal Image FragmentsIconSingle = null!;
    internal Label AmountEarned = null!;
    internal Label TotalFragments = null!;
    internal SoundEvent RewardFragments = null!;

    public static Element Layout(GearFragmentRewardPV v)
    {
        v.RewardFragments = Parts.Sound("Fragments");
        return v.Page(
            Ui.Image().As(out v.Icon),
            RewardPageLayout.Amount(Ui.Image().As(out v.FragmentsIconSingle), Ui.Text("", Look.Hero).As(out v.AmountEarned)),
            RewardPageLayout.Total(Ui.Image().As(out v.FragmentsIcon), Ui.Text("", Look.Label).As(out v.TotalFragments)));
    }

    public void SetRewardDetails(BaseItem itemFragment, int earned, Func<int> getTotal, Sprite itemImage)
    {
        Icon.Sprite = FragmentsIcon.Sprite = FragmentsIconSingle.Sprite = itemImage;
        (RewardName.Text, AmountEarned.Text) = (itemFragment.DisplayName ?? "", $"{earned}");
        WWiseHelper.PostEventWithoutCallback(RewardFragments);
        // The count starts at the total less the reward, but not below 0: with 5 earned and 3
        // left, it runs from 0 to 3.
        CountUp(earned, getTotal, total => TotalFragments.Text = $"{total:0}");
    }
}
