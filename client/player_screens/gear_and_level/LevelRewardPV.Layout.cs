/*
 * Builds the element tree of the level reward popup and stores in the view's fields the parts that
 * its SetViewFor methods fill later. One tree serves each kind of page: the amount, total and gear
 * rows are all created here, and the view then activates just those a page needs. It has to run
 * before those methods, because the fields start out null.
 */
using Trailvex.Client.Screens;
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

[Template("ui/LevelReward")]
public partial class LevelRewardPV : ILayout<LevelRewardPV>
{
    public static Element Layout(LevelRewardPV v)
    {
        (v.questRewardPanel, v.toMainPanel) = (new(PlayerPanels.LevelReward), new(HomePanels.Home));
        v.missionUnlockSprite = Assets.Get<Sprite>("art/map/pin");
        v.rewardSparks = Parts.Sound("Sparks");
        v.rewardCoins = Parts.Sound("Coins");
        v.rewardMissionUnlock = Parts.Sound("Mission_Unlocked");

        var amount = Ui.Row(
            Ui.Image().As(out v.CurrencyIconSingle).Size(40, 40), Ui.Text("", Look.Hero).As(out v.AmountEarned)).AlignTo(Align.Center).Gap(12);
        var total = Ui.Row(
            Ui.Text("You have", Look.Body),
            Ui.Image().As(out v.CurrencyIcon).Size(28, 28),
            Ui.Text("", Look.Label with { TabularFigures = true }).As(out v.TotalCurrency)
        ).AlignTo(Align.Center).Gap(8);
        var gear = Ui.Row(
            Ui.Text("", Look.Label).As(out v.GearLevel),
            Parts.Meter(Palette.Coral, 16).As(out v.GearExpSlider).Flex(),
            Ui.Image().As(out v.GearExpSliderIcon).Size(28, 28),
            Ui.Text("", Look.Label with { TabularFigures = true }).As(out v.GearExpProgress)).AlignTo(Align.Left).Gap(12);
        (v.amountSection, v.CurrencyContainer, v.gearSection) = (amount.Object, total.Object, gear.Object);
        // Most texts start empty because a page writes its own; "Unlocked" is fixed, so the view
        // only switches it on or off. The button also answers the back key.
        return Parts.Popup(
            Ui.Layer(Ui.Image().As(out v.Icon).Size(170, 170).Place(Align.Center)).Back(Look.Well).Size(0, 200),
            Parts.Name("", Look.Title.At(Align.Center)).As(out v.RewardName),
            Ui.Text("Unlocked", Look.Heading.On(Palette.TealDeep).At(Align.Center)).As(out v.Unlocked),
            Ui.Text("", Look.Heading.At(Align.Center)).As(out v.MissionName),
            amount, total, gear,
            Parts.Button("Next", v.OnNextReward, Look.Main).OnBackKey());
    }
}
