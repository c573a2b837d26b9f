/*
 * Fills three lists with the day's tasks, the active quest lines and the completed ones. Show
 * reads the daily event and renews the quest lines, and may call List twice: once with the lines
 * already held, and again after the renewal. List also connects the row events, which Hide
 * disconnects before it clears the rows. ShowGameEvents repeats Show with the same popup. The
 * unread marker is worked out separately, on enabling and at the end of Show.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>Lists the day's tasks and the quest lines, and opens the screen of a selected row.</summary>
public partial class DailyLoginTasksTab : DailyLoginTab
{
    /// <summary>
    /// The daily reset is at 08:00 UTC.
    /// </summary>
    private static readonly TimeSpan dailyResetUtc = TimeSpan.FromHours(8);

    internal PanelTypeAssetReference questLinePanel = new(QuestPanels.QuestLine);
    internal PanelTypeAssetReference dailyItemPanel = new(DailyTaskPanels.DailyTasks);
    internal QuestLineListHandler activeList = null!;
    internal QuestLineListHandler completedList = null!;
    internal DailyListHandler dailyList = null!;
    internal Label activeQuestsHeader = null!;
    internal Label completedQuestsHeader = null!;
    internal Label dailyTasksHeader = null!;
    internal SceneObject buttonUnreadIcon = null!;
    internal Label resetTimeText = null!;

    /// <summary>Shown when all three sections are empty.</summary>
    internal SceneObject emptyLabel = null!;

    private readonly SinglePush selectionPush = new();

    public static bool HasAnyCompleteQuests() => QuestController.Instance.ActiveQuests.Any(line => line.HasAnyRewards());

    /// <summary>
    /// The checks stop at the first that is true, so the last request is made only when the others
    /// find nothing.
    /// </summary>
    public static async FrameTask<bool> ShouldShowTasksUnreadPip() =>
        await EventsController.IsAnyDailyTaskCompleteButUnclaimed() || HasAnyCompleteQuests() || await EventsController.IsDailyCompleteButRewardUnclaimed();

    public override async FrameTask Show(DailyLoginPanelPV view)
    {
        await base.Show(view);
        var daily = await EventsController.Instance.GetDailyTaskGameEventAsync(false).WithToken(DestroyToken);
        // Started but not awaited yet, so that the lines already held can be listed in the
        // meantime.
        var renewal = QuestController.Instance.GetAllQuestLines().WithToken(DestroyToken);
        // A renewal that is already complete skips this, since the listing below follows at once.
        if (isShowing && !renewal.IsCompleted && QuestController.Instance.AllQuestLines != null)
            List(daily);
        await renewal;
        // The tab may have been hidden during the wait; listing now would refill the rows that
        // Hide has cleared.
        if (!isShowing)
            return;

        QuestBadges.Write(daily);
        List(daily);
        await ToggleUnreadIcon();
    }

    public override void Hide()
    {
        base.Hide();
        Unsubscribe();
        dailyList.DespawnAll();
        activeList.DespawnAll();
        completedList.DespawnAll();
    }

    public override FrameTask ShowGameEvents() => Show(view);

    public async FrameTask ToggleUnreadIcon() => buttonUnreadIcon.SetActive(await ShouldShowTasksUnreadPip().WithToken(DestroyToken));

    public void OnDailyItemSelected(GameEventDetail item) => selectionPush.Start(() => PVCHelper.Instance.PushMain(dailyItemPanel));

    public void OnQuestLineSelected(QuestLineListItem item) => selectionPush.Start(() => QuestLinePVC.Open(questLinePanel, item.Context));

    /// <summary>The marker is also seen while another tab is in front.</summary>
    protected override void OnEnable() => ToggleUnreadIcon().Forget();

    protected override void Update()
    {
        // At 06:30 UTC this gives 1 h 30 min. At 09:00 it gives minus one hour, and the added day
        // makes it 23 hours.
        var left = dailyResetUtc - Time.UtcNow.UtcDateTime.TimeOfDay;
        if (left < TimeSpan.Zero)
            left += TimeSpan.FromDays(1);
        resetTimeText.Text = left.ToHoursMinutes();
    }

    private void List(GameEventDetail? daily)
    {
        var quests = QuestController.Instance;
        dailyList.ShowSection(dailyTasksHeader, daily);
        activeList.ShowSection(activeQuestsHeader, quests.ActiveQuests, complete: false);
        completedList.ShowSection(completedQuestsHeader, quests.CompletedQuests, complete: true);
        emptyLabel.SetActive(daily == null && quests.AllQuestLines.IsNullOrEmpty());

        // List can run again without a Hide, and a handler added twice would answer one tap twice.
        Unsubscribe();
        dailyList.DailyItemSelected += OnDailyItemSelected;
        activeList.QuestLineSelected += OnQuestLineSelected;
        completedList.QuestLineSelected += OnQuestLineSelected;
    }

    private void Unsubscribe()
    {
        dailyList.DailyItemSelected -= OnDailyItemSelected;
        activeList.QuestLineSelected -= OnQuestLineSelected;
        completedList.QuestLineSelected -= OnQuestLineSelected;
    }
}
