/*
 * Shows an item's picture and name and counts up the amount received, not the player's total, so
 * it needs no answer from the backend.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>The reward page of an item that is neither gear, fragment nor spark.</summary>
[Template("ui/ItemReward")]
public class ItemRewardPV : GenericRewardPV<ItemRewardPVC, ItemRewardPV>, ILayout<ItemRewardPV>
{
    internal Image ItemImage = null!;
    internal Label RewardAmount = null!;

    public static Element Layout(ItemRewardPV v) =>
        v.Page(Ui.Image().As(out v.ItemImage), RewardPageLayout.Amount(null, Ui.Text("", Look.Hero).As(out v.RewardAmount)));

    public void SetRewardDetails(BaseItem itemType, int earned)
    {
        itemType.ImageReference?.LoadAndAssignSprite(ItemImage);
        RewardName.Text = itemType.DisplayName ?? "";
        var amount = 0f;
        // The tween reads and writes the captured amount, so the label runs from 0 to the earned
        // number.
        RegisterDynamicShowTween(Tween.To(() => amount, now => RewardAmount.Text = $"{amount = now:0}", earned, TweenTimeSeconds).SetEase(Ease));
    }
}
