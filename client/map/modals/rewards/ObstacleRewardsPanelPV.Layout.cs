/*
 * Builds the panel that lists a destroyed obstacle's rewards and fills the view's fields with its
 * parts, which Setup and SetLoadingRewards then control.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

[Template("ui/ObstacleRewards")]
public partial class ObstacleRewardsPanelPV : ILayout<ObstacleRewardsPanelPV>
{
    public static Element Layout(ObstacleRewardsPanelPV v)
    {
        (v.panelType, v.provider) = (new(MapPanels.ObstacleRewards), new(StackName.Main.ProviderId));
        var ad = MapParts.AdButton(v.OnShowAdButton, "Experience", out v.adIcon, out v.adButtonLabel).Name("Bonus");
        // Starts hidden and trades places with the claim button while rewards are loading.
        var wheel = Ui.Make<BusyRing>().Inactive();
        (v.adButton, v.claimRewardsLoadingWheel) = (ad.Component, wheel.Component);
        // The back key is bound to Claim, so going back takes the rewards instead of cancelling
        // the panel.
        var root = MapParts.Popup(
            MapParts.Header("meadow", 270, Ui.Image().As(out v.headerImage).Size(250, 250).Place(Align.Bottom, 0, 22)),
            out v.popup,
            Ui.Row(
                Ui.Column(Ui.Text("DESTROYED", Look.Cap), Ui.Text("", Look.Title).As(out v.barricadeLabel)).Gap(4).Flex(),
                Parts.IconButton("share", v.OnShare).Name("Share").As(out v.shareButton)).AlignTo(Align.Left),
            Ui.Column().Back(Look.Card).Padding(16, 8).RewardList(Ui.Template<RunRewardListItem>(), out v.rewardListHandler),
            ad,
            Parts.MainButton("Claim", v.OnClaimRewards, "gift").As(out v.nextButton).OnBackKey(),
            wheel);
        // Keeps the body back until Setup has filled it and calls Ask.
        v.popup.Motion.WaitsForContent = true;
        return root;
    }
}
