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

    private DateTimeOffset nextDailyTasksAreDue = DateTimeOffset.MaxValue;

    /// <summary>An action that advances a quest may advance a daily task too, so both are fetched.</summary>
    public override List<Task>? LoadRequirements() => questController.DidPlayerActionDirtiedQuests
        ? [questController.GetAllQuestLines(ignoreCache: true).AsTask(), eventsController.GetGameEvents(ignoreCache: true).AsTask()]
        : null;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        var daily = await eventsController.GetDailyTaskGameEventAsync();
        nextDailyTasksAreDue = EventsController.GetTimeOfNextEvent(daily);
        if (View is not { } view)
            return;

        view.DailyList.ShowSection(view.DailyTasksHeader, daily);
        view.Active.ShowSection(view.ActiveQuestsHeader, questController.ActiveQuests, complete: false);
        view.Completed.ShowSection(view.CompletedQuestsHeader, questController.CompletedQuests, complete: true);
        view.EmptyLabel.SetActive(daily == null && questController.AllQuestLines.IsNullOrEmpty());
        QuestBadges.Write(daily);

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

    /// <summary>Lists the next day's tasks when the listed ones end while the screen is open.</summary>
    protected override void Update()
    {
        if (!IsVisible || Time.UtcNow < nextDailyTasksAreDue)
            return;
        nextDailyTasksAreDue = DateTimeOffset.MaxValue;
        ViewWillAppear().Forget();
    }

    private void Unsubscribe(QuestCollectionPV view)
    {
        view.DailyList.DailyItemSelected -= OnDailyItemSelected;
        view.Active.QuestLineSelected -= OnQuestLineSelected;
        view.Completed.QuestLineSelected -= OnQuestLineSelected;
    }
}
