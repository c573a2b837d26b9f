/*
 * Builds the home tab's element tree and stores the parts that the rest of the class fills.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

public partial class EventPanelHomeTab : ILayout<EventPanelHomeTab>
{
    public static Element Layout(EventPanelHomeTab v)
    {
        var title = Ui.Row(
            Ui.Image().As(out v.eventIconAlt).Size(56, 56),
            Parts.Title("").As(out v.titleText).Flex()
        ).AlignTo(Align.Left).Gap(12);
        // The tooltip shares a layer with the button, so its raycasts are turned off to keep it
        // from taking the button's taps.
        var info = Ui.Layer(
            Parts.IconButton("info", v.OnOpenAdditionalInfo, Look.QuietOnNight).Name("Info").As(out v.additionalInfoButton),
            Ui.Make<Tooltip>().As(out var tooltip)).Size(72, 72);
        (v.additionalInfoTooltip, tooltip.canvasGroup.BlocksRaycasts) = (tooltip, false);

        var timeAlt = TimeChip(out v.timeRemainingTextAlt).Place(Align.TopLeft, 20, -30);
        v.timeRemainingBadgeAlt = timeAlt.Object;
        var banner = Ui.Layer(Ui.Image().As(out v.bannerImage).Fill(), timeAlt);

        // The list's scene object is kept so that the tab can hide the whole rank block or scroll
        // to it.
        var ranks = Ui.Make<EventRankBasedRewardListHandler>().As(out v.rankRewardsList);
        v.rankRewardsRoot = ranks.Object;
        var details = Ui.Column(
            Ui.Make<EventProgressBar>().As(out v.progressBar),
            Ui.Text("", Look.Note).As(out v.rulesText).Padding(4, 0),
            Ui.Make<EventsTaskListHandler>().As(out v.taskListHandler),
            Parts.Heading("Rewards").Padding(4, 4),
            Ui.Make<EventScoreBasedRewardListHandler>().As(out v.scoreRewardsList),
            ranks
        ).Padding(20, 4).Gap(14);
        // Has to follow the tree above, because the list exists only once Ui.Make has run.
        v.scoreRewardsList.RewardClaimed = v.OnScoreRewardClaimed;

        // The claim button sits below the scroll view, not in it, so it stays visible while the
        // details scroll.
        return v.Frame(title, info, banner, Ui.Column(
            Ui.Scroll(out _, details).As(out v.scrollRect).Flex(),
            Ui.Column(Parts.MainButton("Claim all", v.OnClaimAllRewardsButton, "gift").As(out v.claimRewardsButton)).Padding(20, 18)));
    }
}
