/*
 * Builds the daily tasks screen and hands its parts to the view. A top bar with the countdown
 * stands above either the scrolling story and tasks or a note that there is no event, and the view
 * switches between the two. The action that deals new tasks is also set up here; the ad button
 * reaches it through OnShowAdButton once an ad has been watched.
 */
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

[Template("ui/DailyTasks")]
public partial class DailyTaskItemPanelPV : ILayout<DailyTaskItemPanelPV>
{
    public static Element Layout(DailyTaskItemPanelPV v)
    {
        v.refreshTasksAdUnit = Assets.Get<AdUnit>("ads/NewTasks");
        v.changeTasksSoundEvent = Parts.Sound("Tasks_Changed");
        var countdown = Ui.Row(Parts.Icon("clock", Palette.Mist), Parts.ChipText().As(out v.countdownLabel))
            .AlignTo(Align.Left).Back(Look.Chip).Padding(14, 0).Gap(8).Size(0, 48);
        var page = Ui.Scroll(out _, Ui.Column(Story(v), Tasks(v))).Flex();
        // Starts inactive; InitializeDisplayState shows either this note or the event parts,
        // depending on whether there is an event.
        var noEvent = Parts.Empty("tokens/medal", "There are no daily tasks right now.", Parts.Button("To the quests", v.OnBackButton, Look.Main, "quest"));
        (v.eventParts, v.noEventNote) = ([countdown.Object, page.Object], noEvent.Inactive().Object);
        // Placed below the scroll area instead of inside it, so the button doesn't scroll away
        // with the tasks.
        var claim = Parts.MainButton("Claim reward", v.OnClaimDailyReward, "gift").To<Button>().As(out v.claimButton);
        return Parts.Screen(Parts.TopBar("Daily tasks", v.OnBackButton, countdown), Ui.Column(page, noEvent, Ui.Column(claim).Padding(20, 20)))
            .With<Element, GameEventExecuteCustomAction>(invoker =>
            {
                // Kept for OnShowAdButton, which executes it after the ad.
                v.refreshDailyTasksInvoker = invoker;
                (invoker.TargetGameEvent, invoker.ActionId) = (new("events/LightsAlongTheRoad"), "DealTasks");
                invoker.OnCustomActionSuccessfullyExecutedAsync = [v.ChangeTasks, OnTasksRefreshed];
                invoker.OnErrorExecutingCustomAction.Bind(OnTasksNotRefreshed);
            });
    }

    /// <summary>A card on scenery. The scenery reaches below the round corners of the sheet that follows.</summary>
    private static Element Story(DailyTaskItemPanelPV v)
    {
        // The disc is a sibling of the clipped picture, because it sticks out past the corner and
        // would be cut off inside.
        var check = Parts.CheckDisc().Place(Align.BottomRight, 12, -12);
        v.portraitCheckbox = check.Object;
        var card = Ui.Row(
            Ui.Layer(Ui.Layer(Ui.Image().As(out v.portrait).Fill()).Back(Look.Well).Clip().Fill(), check).Size(84, 84),
            Ui.Column(
                Ui.Text("", Look.Heading.On(Palette.Paper)).As(out v.title),
                Ui.Make<DailyTaskStoryElementListHandler>().As(out v.dailyTaskStoryElementListHandler)
            ).Gap(6).Flex()
        ).AlignTo(Align.Left).Back(Look.NightCard).Padding(18, 18).Gap(20);
        var scenery = Ui.Layer(Ui.Image("art/scenes/dawn-ridge").Place(Align.Center)).Back(new(Palette.PineLight)).Clip().Fill(bottom: -32);
        // The scenery comes first so that the card is drawn over it.
        return Ui.Column(scenery, card).Padding(20, 24);
    }

    private static Element Tasks(DailyTaskItemPanelPV v)
    {
        var spinner = Ui.Make<BusyRing>().Place(Align.Right, -24).Inactive();
        v.loadingSpinner = spinner.Object;
        var ad = Parts.Button("Watch for new tasks", () => v.OnShowAdButton().Forget(), Look.Bonus, "ad").As(out v.adButton);
        // As a child of the ad button the spinner is hidden along with it, and dropping the world
        // placement keeps its offset relative to the button.
        spinner.Transform.SetParent(ad.Transform, keepWorldPlacement: false);
        // The taskRows group covers the task list alone, so locking it during an ad blocks the
        // claims there and leaves the rest of the page usable.
        return Ui.Column(
            Ui.Make<DailyTaskPanelListHandler>().Set(list => list.view = v).As(out v.dailyTaskListHandler).Name("Tasks").With(out v.taskRows),
            ad,
            Parts.Heading("Reward").As(out v.reward),
            Ui.Make<DailyTasksRewardListHandler>().As(out v.rewardsListHandler)
        ).Back(Look.Sheet).Padding(20, 24).Gap(20);
    }
}
