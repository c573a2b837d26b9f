/*
 * Fills the hub's daily, active and completed sections on every appearance, and turns a selected
 * row into a push onto the main stack. ViewWillAppear waits for the daily event first, then fills
 * the two line lists and attaches the handlers, which ViewWillDisappear detaches. Rows raise their
 * events through their list handler, and both selection handlers start their push through the one
 * shared SinglePush.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>Fills the quest hub from the caches each time it appears, and opens the screen of a selected row.</summary>
public class QuestCollectionPVC : KelvadiPVCBehaviour<QuestCollectionPV>
{
    internal PanelTypeAssetReference questLinePanel = new(QuestPanels.QuestLine);
    internal PanelTypeAssetReference dailyItemPanel = new(DailyTaskPanels.DailyTasks);
    internal PanelTypeAssetReference findRunPanel = new(HomePanels.Home);

    private readonly SinglePush selectionPush = new();

    public override List<Task> LoadRequirements() => [questController.GetAllQuestLines().AsTask(), eventsController.GetGameEvents().AsTask()];

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        await ShowGameEvents();
        // The awaits above can outlast the view, so it is checked before lists and handlers are
        // touched.
        if (View is not { } view)
            return;

        view.Active.ShowSection(view.ActiveQuestsHeader, questController.ActiveQuests, complete: false);
        view.Completed.ShowSection(view.CompletedQuestsHeader, questController.CompletedQuests, complete: true);
        // Removing first keeps one subscription per handler when the screen appears twice without
        // disappearing in between. Removing a handler that isn't attached does nothing.
        Unsubscribe(view);
        view.DailyList.DailyItemSelected += OnDailyItemSelected;
        view.Active.QuestLineSelected += OnQuestLineSelected;
        view.Completed.QuestLineSelected += OnQuestLineSelected;
    }

    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
        Unsubscribe(View!);
    }

    public void OnQuestLineSelected(QuestLineListItem item) => selectionPush.Start(() => QuestLinePVC.Open(questLinePanel, item.Context));

    public void OnDailyItemSelected(GameEventDetail item) => selectionPush.Start(() => pvcHelper.PushMain(dailyItemPanel));

    public async FrameTask BackButton() => await pvcHelper.ClearThenPushMain(findRunPanel);

    protected override async FrameTask ShowGameEvents()
    {
        var daily = await eventsController.GetDailyTaskGameEventAsync();
        QuestBadges.Write(daily);
        View?.DailyList.ShowSection(View.DailyTasksHeader, daily);
        // Needs both: no daily event, and a list of quest lines that is null or empty. A player
        // who has only completed lines doesn't see the label.
        View?.EmptyLabel.SetActive(daily == null && questController.AllQuestLines.IsNullOrEmpty());
    }

    private void Unsubscribe(QuestCollectionPV view)
    {
        view.DailyList.DailyItemSelected -= OnDailyItemSelected;
        view.Active.QuestLineSelected -= OnQuestLineSelected;
        view.Completed.QuestLineSelected -= OnQuestLineSelected;
    }
}
