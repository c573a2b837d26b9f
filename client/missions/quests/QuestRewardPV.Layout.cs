/*
 * Builds the page of a single quest reward and loads its experience icon and three sounds. The
 * elements go into the fields that the SetViewFor methods write to. The total, the unlock text and
 * the gear line start inactive, until ShowParts chooses among them.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

[Template("ui/QuestReward")]
public partial class QuestRewardPV : ILayout<QuestRewardPV>
{
    public static Element Layout(QuestRewardPV v)
    {
        v.playerExpIcon = Assets.Get<Sprite>("art/tokens/xp");
        (v.rewardSparks, v.rewardCoins, v.rewardXp) = (Parts.Sound("Sparks"), Parts.Sound("Coins"), Parts.Sound("Experience_Stop"));
        var total = RewardPageLayout.Total(Ui.Image().As(out v.CurrencyIcon), Ui.Text("", Look.Label).As(out v.TotalCurrency)).Inactive();
        v.CurrencyBox = total.Object;
        // The page's action is OnNextReward, which completes the wait in
        // DisplayThisRewardPanelRoutine and so moves the sequence on.
        return RewardPageLayout.Page(
            v.OnNextReward,
            Ui.Image().As(out v.Icon),
            out v.RewardName,
            RewardPageLayout.Amount(Ui.Image().As(out v.CurrencyIconSingle), Ui.Text("", Look.Hero).As(out v.AmountEarned)),
            Ui.Text("It's yours", Look.Heading.On(Palette.Sun).At(Align.Center)).As(out v.Unlocked).Inactive(),
            Ui.Make<GearProgressLine>().As(out v.GearProgress).Inactive(),
            total);
    }
}
