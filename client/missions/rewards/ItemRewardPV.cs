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

/// <summary>Any other item.</summary>
[Template("ui/ItemReward")]
public class ItemRewardPV : GenericRewardPV<ItemRewardPVC, ItemRewardPV>, ILayout<ItemRewardPV>
{
    internal Image ItemImage = null!;
    internal Label RewardAmount = null!;

    public static Element Layout(ItemRewardPV v) =>
        v.Page(Ui.Image().As(out v.ItemImage), Amount(null, Ui.Text("", Look.Hero).As(out v.RewardAmount)));

    public void SetRewardDetails(BaseItem itemType, int earned)
    {
        itemType.ImageReference?.LoadAndAssignSprite(ItemImage);
        RewardName.Text = itemType.DisplayName ?? "";
        CountUp(0, earned, amount => RewardAmount.Text = $"{amount:0}");
    }
}
