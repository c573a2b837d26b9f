/*
 * Drives the screen of one quest line. Open hands over the line and its current quest, and each
 * appearance redraws the screen from these two context fields. ViewWillAppear calls
 * InitializeDisplayState, which first swaps both for their cached records and then fills the
 * header, the quest part and the story. A claim ends in ViewWillAppear too, so a screen that is
 * already visible is refreshed on the same path.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>Shows one quest line and claims its rewards. The quest that was current on opening stays shown, also once it is claimed.</summary>
public partial class QuestLinePVC : KelvadiPVCBehaviour<QuestLinePV>
{
    private const string Teaser = "CONTINUE COMPLETING OPERATIONS TO LEARN MORE!";

    private static readonly ILog log = LogManager.GetLogger(nameof(QuestLinePVC));

    /// <summary>Set before the screen is pushed.</summary>
    public QuestLineDetail? QuestLineContext;

    /// <summary>Set before the screen is pushed; null for a line whose quests are all claimed.</summary>
    public QuestDetail? QuestContext;

    /// <summary>Pushes the screen with the line's current quest.</summary>
    public static Task Open(PanelTypeAssetReference questLinePanel, QuestLineDetail line) => PVCHelper.Instance
        .MainPVCActionThenPush<QuestLinePVC>(questLinePanel, screen => (screen.QuestLineContext, screen.QuestContext) = (line, line.CurrentQuest));

    public override List<Task> LoadRequirements() => [questController.GetAllQuestLines().AsTask()];

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        if (QuestLineContext != null)
            await InitializeDisplayState(isCompletedQuestLine: QuestContext == null);
        else
            log.Error(QuestContext != null ? "No quest line context set for displaying panel!" : "No quest context set for displaying panel!");
    }

    /// <param name="isCompletedQuestLine">Leaves the quest part empty.</param>
    public async FrameTask InitializeDisplayState(bool isCompletedQuestLine)
    {
        FindCachedRecords();
        var (view, line) = (View!, QuestLineContext!);
        view.Title.Text = line.GetTitleWithProgress(QuestContext);
        // Taken before the line is marked as read below, so that this showing still has its "New"
        // tag and its bold paragraph.
        var wasUnread = line.HasUnreadContent;
        view.NewStories.SetActive(wasUnread);
        view.Portrait.Sprite = await line.Content!.PortraitReference.LoadIfAny();
        // Loading the portrait can outlast the screen, and nothing below may touch a destroyed
        // view.
        if (!view.Exists())
            return;

        // Clears what an earlier showing left behind, since SetQuestContext, which would overwrite
        // it, is skipped for a completed line.
        ShowRewardArea(false);
        view.PortraitCheckbox.SetActive(false);
        view.ClaimButtonPadding.SetActive(false);
        view.TaskListHandler.DespawnAll();
        view.RewardsListHandler.DespawnAll();
        if (!isCompletedQuestLine)
            SetQuestContext();
        // The first match wins: a fully claimed line gets the closing sentence even while its last
        // claimed quest is shown. A quest that is still open gets an empty note.
        view.ClosingNote.Text = line.AllCompletedAndClaimed ? "That is the whole story."
            : QuestContext is { RewardClaimed: true } ? "Done. The next quest waits in your list."
            : "";

        // Not awaited, so the story doesn't wait for this call to end.
        if (line.HasUnreadContent)
            questController.MarkQuestLineAsRead(line).Forget();
        await ShowStory(view.StoryElementListHandler, line, wasUnread);
    }

    /// <summary>Fills the tasks, rewards and marks of <see cref="QuestContext"/>.</summary>
    public void SetQuestContext()
    {
        var (view, quest) = (View!, QuestContext!);
        var (number, count) = QuestLineContext!.CurrentQuestLineProgress;
        log.Info($"Displaying Quest ({number}/{count}) in {quest.Content!.Name}");
        ShowRewardArea(!quest.RewardClaimed);
        view.PortraitCheckbox.SetActive(quest.RewardClaimed);
        // Visible only between the claim of the last task and the claim of the quest itself.
        view.ClaimButtonPadding.SetActive(quest.AllTasksCompletedAndClaimed && !quest.RewardClaimed);

        view.TaskListHandler.DespawnAll();
        foreach (var task in quest.Tasks)
            view.TaskListHandler.CreateOrUpdateFromPool(quest, task);
        // A claimed quest still lists its tasks, but its reward area is hidden, so it needs no
        // reward rows.
        if (quest.RewardClaimed)
            return;

        view.RewardsListHandler.DespawnAll();
        foreach (var reward in quest.Content.QuestCompletionRewards)
            view.RewardsListHandler.CreateOrUpdateFromPool(reward);
    }

    private static async FrameTask ShowStory(StoryElementListHandler list, QuestLineDetail line, bool isLastUnread)
    {
        list.DespawnAll();
        var story = line.GetAllDisplayableStoryElements();
        // Only the last element can be unread. With three elements and isLastUnread set, indexes 0
        // and 1 are below 2 and count as read, while index 2 becomes bold.
        foreach (var (index, element) in story.Index())
            list.CreateOrUpdateFromPool(element, read: !isLastUnread || index < story.Count - 1);
        // Taken before the teaser is added, so that the list scrolls to the last real paragraph.
        // Without a story it is null, and ScrollTo then leaves nothing to scroll to.
        var newest = list.AllEntries.LastOrDefault();
        if (!line.AllCompletedAndClaimed)
            list.CreateOrUpdateFromPool(Teaser, read: false);

        await FrameTask.NextFrame();
        // The list can be destroyed during the frame waited for above.
        if (!list.Exists())
            return;
        LayoutGroup.RebuildNow(list.Transform);
        list.ScrollTo(newest);
    }

    /// <summary>A fetch replaces the cached records, and claims change only those.</summary>
    private void FindCachedRecords()
    {
        // Matches by ContextId, because a fetched record is a different object. The old record
        // stays when the cache is null or has no match. The line has to be replaced first, as the
        // quest is then searched in the new line's Quests.
        QuestLineContext = questController.AllQuestLines?.Find(line => line.ContextId == QuestLineContext!.ContextId) ?? QuestLineContext;
        QuestContext = QuestLineContext!.Quests.Find(quest => quest.ContextId == QuestContext?.ContextId) ?? QuestContext;
    }

    private void ShowRewardArea(bool show)
    {
        View!.RewardsListHandler.SceneObject.SetActive(show);
        View.Reward.SceneObject.SetActive(show);
    }
}
