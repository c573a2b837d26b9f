/*
 * Builds the login calendar tab as three stacked layers: the calendar, a grid of placeholders and
 * a message for when there is no calendar. The canvas group of each layer goes into a field, and
 * SetActiveCanvasGroup later makes one of them visible. Layout also stores the containers, the
 * claim button and the custom action that the tab's methods use, so it has to run before them.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

public partial class DailyLoginRewardsTab : ILayout<DailyLoginRewardsTab>
{
    private const int Columns = 4;
    private const float DayGap = 12;

    public static Element Layout(DailyLoginRewardsTab v)
    {
        (v.endTimeVariableAddress, v.claimAllRewardsAtOnce) = (new("variables/LoginListEnds"), true);
        // With 28 days and 4 columns this gives 7 rows, each as high as a real day, so the layout
        // does not jump when the calendar replaces it.
        var placeholders = Enumerable.Range(0, v.numDaysForMaxReward).Select(_ => Parts.Placeholder(DailyRewardListItem.Height));
        return Ui.Layer(
            Calendar(v).Fill().With(out v.ready),
            Days([.. placeholders]).Fill().With(out v.loading),
            Ui.Column(Parts.Empty("runners/wren", "The calendar is off its hook just now. Look in again a little later.")).Fill().With(out v.empty)
        ).With(out v.canvasGroup).With<Element, GameEventExecuteCustomAction>(action =>
        {
            (action.TargetGameEvent, action.ActionId) = (new("events/KitRoomCalendar"), "StartNewDay");
            v.refreshDailyLoginRewardsCustomAction = action;
        });
    }

    private static Element Days(params Element[] days) => Ui.Grid(Columns, new(0, DailyRewardListItem.Height), days).Gap(DayGap).Padding(20, 8);

    private static Element Calendar(DailyLoginRewardsTab v)
    {
        // The grid starts without children because the handler fills it from the template. Top
        // spawning goes with the descending order in ShowRewardsList: the day created last, the
        // lowest, ends up first.
        var days = Days().With<Element, DailyRewardListHandler>(list =>
        {
            (list.ContentRoot, list.template, list.spawningMode) = (list.Transform, Ui.Template<DailyRewardListItem>(), ListHandler.SpawningMode.Top);
            v.dailyRewardsListHandler = list;
        });
        var unclaimed = Parts.MainButton("Claim", v.TryClaimDailyRewards, "gift").As(out v.claimButton);
        // Starts hidden; ResolveButtonState shows either this row or the claim button.
        var claimed = Ui.Row(Parts.Icon("check", Palette.Teal, 36), Ui.Text("Every hook is full. Well run!", Look.Label))
            .AlignTo(Align.Center).Back(Look.DoneCard).Gap(12).Size(0, 104).Inactive();
        (v.unclaimedDisplayContainer, v.claimedDisplayContainer) = (unclaimed.Object, claimed.Object);
        return Ui.Column(
            Ui.Scroll(out _, days).As(out v.dailyRewardsScrollView).Flex(),
            Countdown("New calendar in", out v.nextRewardsInLabel),
            Ui.Column(unclaimed, claimed).Padding(20, 10),
            Ui.Space(14));
    }
}
