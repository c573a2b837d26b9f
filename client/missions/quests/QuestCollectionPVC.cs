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

    /// <summary>The push that the last selection has started.</summary>
    private Task selectionPush = Task.CompletedTask;

    /// <summary>What moves a quest may move a daily task too, so both are fetched.</summary>
    public override List<Task>? LoadRequirements() => questController.DidPlayerActionDirtiedQuests
        ? [questController.GetAllQuestLines(ignoreCache: true).AsTask(), eventsController.GetGameEvents(ignoreCache: true).AsTask()]
        : null;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        var daily = await eventsController.GetDailyTaskGameEventAsync();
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

    public void OnQuestLineSelected(QuestLineListItem item) => PushOnce(() => QuestLinePVC.Open(questLinePanel, item.Context));

    public void OnDailyItemSelected(GameEventDetail item) => PushOnce(() => pvcHelper.PushMain(dailyItemPanel));

    public async FrameTask BackButton() => await pvcHelper.ClearThenPushMain(findRunPanel);

    /// <summary>The hub takes input while the next screen waits for the backend; a second selection is ignored meanwhile.</summary>
    private void PushOnce(Func<Task> push)
    {
        if (!selectionPush.IsCompleted)
            return;
        selectionPush = push();
        selectionPush.Forget();
    }

    private void Unsubscribe(QuestCollectionPV view)
    {
        view.DailyList.DailyItemSelected -= OnDailyItemSelected;
        view.Active.QuestLineSelected -= OnQuestLineSelected;
        view.Completed.QuestLineSelected -= OnQuestLineSelected;
    }
}
