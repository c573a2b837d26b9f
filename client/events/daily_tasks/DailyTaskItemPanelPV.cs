/*
 * Shows the day's tasks event and claims its final reward. InitializeDisplayState loads the event,
 * hides what depends on progress, refills the lists and leaves the reward area to ShowTier. A
 * claim or a refresh leads back to a redraw through the panel's controller, which is cached in
 * dailyPvc. Update renews the countdown at intervals, with the sign of elapsed telling whether it
 * runs.
 */
using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Host;
using Trailvex.Client.Missions;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>Today's tasks with their story and their claims, and the reward for finishing them all.</summary>
public partial class DailyTaskItemPanelPV : TweenedPanelView
{
    private const string ReturnTomorrow = "RETURN TOMORROW TO COMPLETE MORE DAILY TASKS!";

    private static readonly ILog log = LogManager.GetLogger(nameof(DailyTaskItemPanelPV));

    internal Label title = null!;

    /// <summary>The heading of <see cref="rewardsListHandler"/>.</summary>
    internal Label reward = null!;
    internal Label countdownLabel = null!;
    internal DailyTaskPanelListHandler dailyTaskListHandler = null!;
    internal DailyTasksRewardListHandler rewardsListHandler = null!;
    internal DailyTaskStoryElementListHandler dailyTaskStoryElementListHandler = null!;
    internal Image portrait = null!;
    internal SceneObject portraitCheckbox = null!;
    internal Button claimButton = null!;
    internal PanelTypeAssetReference questCollectionPanel = new(QuestPanels.Quests);
    internal PanelTypeAssetReference dailyTasksItemPanel = new(DailyTaskPanels.DailyTasks);
    internal GameEventVariableDefinitionAssetReference DailyTaskNameVariableReference = new("variables/TaskTitle");
    internal GameEventVariableDefinitionAssetReference DailyTaskStoryVariableReference = new("variables/TaskStory");

    /// <summary>Seconds between two updates of the countdown.</summary>
    internal float duration = 15;

    /// <summary>What is shown while there is a daily-tasks event.</summary>
    private SceneObject[] eventParts = [];
    private SceneObject noEventNote = null!;

    /// <summary>Null when there is no daily-tasks event.</summary>
    private GameEventDetail? context;
    /// <summary>
    /// Filled by Start and fetched again by RefreshView when it is missing or destroyed.
    /// </summary>
    private DailyTaskItemPanelPVC? dailyPvc;

    /// <summary>Seconds since the countdown was updated; negative while it is off.</summary>
    private float elapsed = -1;

    /// <summary>
    /// Exists is called as an extension, so null is allowed here. The attribute tells the compiler
    /// that the controller is not null after a false result.
    /// </summary>
    public static bool IsPvcNull([NotNullWhen(false)] DailyTaskItemPanelPVC? pvc) => !pvc.Exists();

    public async FrameTask<DailyTaskItemPanelPVC?> GetPvc() => dailyPvc = await PVCHelper.Instance.GetMainPVC<DailyTaskItemPanelPVC>(dailyTasksItemPanel);

    /// <param name="index">The event's reward tier.</param>
    public async FrameTask InitializeDisplayState(int index)
    {
        // The local keeps this run on one record, even if another run replaces the field during
        // the next await.
        var daily = context = await EventsController.Instance.GetDailyTaskGameEventAsync();
        var (nameVariable, storyVariable, icon) = await FrameTask.WhenAll(
            DailyTaskNameVariableReference.LoadCached(),
            DailyTaskStoryVariableReference.LoadCached(),
            (daily?.Content?.IconReference).LoadIfAny()).InThisSession();

        // Stops the countdown. Without an event it stays off, since only UpdateCountdown at the
        // end sets it back to 0.
        elapsed = -1;
        // These three depend on progress and are hidden first; ShowTier brings back those that
        // apply. This happens after the loads, so the former screen stays up until the new data is
        // there.
        reward.SceneObject.SetActive(false);
        portraitCheckbox.SetActive(false);
        claimButton.SceneObject.SetActive(false);
        noEventNote.SetActive(daily == null);
        foreach (var part in eventParts)
            part.SetActive(daily != null);
        if (daily == null)
            return;

        (title.Text, portrait.Sprite) = (TextOf(nameVariable), icon);
        // Has to come before ShowTier, which may add a second entry to this list.
        dailyTaskStoryElementListHandler.DespawnAll();
        dailyTaskStoryElementListHandler.CreateOrUpdateFromPool("", TextOf(storyVariable), read: false);
        dailyTaskListHandler.DespawnAll();
        foreach (var task in daily.Tasks)
            dailyTaskListHandler.CreateOrUpdateFromPool(daily, task);
        // New tasks would take the place of a finished one, and its reward with it.
        adButton.SceneObject.SetActive(refreshTasksAdUnit.isInitialized
            && !EventsController.IsAnyDailyTaskClaimed(daily) && !EventsController.IsAnyDailyTaskCompleteButUnclaimed(daily));
        rewardsListHandler.DespawnAll();
        // Without tiers the upper bound would be -1 and Math.Clamp would throw. With two tiers an
        // index of 5 becomes 1.
        if (daily.ScoreBasedRewards.Count > 0)
            ShowTier(daily, Math.Clamp(index, 0, daily.ScoreBasedRewards.Count - 1));
        UpdateCountdown();

        string TextOf(GameEventVariableDefinition variable)
        {
            daily.VariablesData.TryGetValue(variable, StringValue.Empty, out var text);
            return text.AsString() ?? "";
        }
    }

    /// <summary>Claims the reward of the event's first tier. The screen is drawn again also after a failure.</summary>
    public async FrameTask OnClaimDailyReward()
    {
        // Blocks a second press while the request runs.
        claimButton.Interactable = false;
        try
        {
            // The button is shown only by ShowTier, which needs an event with at least one tier;
            // the context and the first entry rely on that. A null response shows no rewards.
            if (await EventsController.Instance.ClaimGameEventRewards(context!.ContextId, context.ScoreBasedRewards[0].RewardEntryId, null) is { } response)
            {
                await RewardsController.Instance.DisplayRewards(response);
            }
        }
        finally
        {
            claimButton.Interactable = true;
            // The player may have left the screen during the awaits, and then nothing is redrawn.
            // An exception from the claim still goes on to the caller after the redraw.
            if (this.Exists() && SceneObject.ActiveInHierarchy)
                await RefreshView();
        }
    }

    /// <summary>Draws the screen again if it is visible.</summary>
    public async FrameTask RefreshView()
    {
        if (IsPvcNull(dailyPvc))
            await GetPvc();
        // Checked again because GetPvc can also come back with null.
        if (!IsPvcNull(dailyPvc) && dailyPvc.IsVisible)
            await dailyPvc.ViewWillAppear();
    }

    public void OnBackButton() => PVCHelper.Instance.ClearThenPushMain(questCollectionPanel).Forget();

    /// <summary>
    /// Not awaited, so dailyPvc may still be null for a while; RefreshView allows for that.
    /// </summary>
    protected override void Start() => GetPvc().Forget();

    protected override void Update()
    {
        if (elapsed < 0)
            return;
        elapsed += Time.Delta;
        // With a duration of 15 the label changes on the first frame after more than 15 seconds,
        // and the count starts again from 0.
        if (elapsed > duration)
            UpdateCountdown();
    }

    /// <summary>
    /// Setting elapsed to 0 also switches the countdown on when it was at -1.
    /// </summary>
    private void UpdateCountdown() => (countdownLabel.Text, elapsed) = (EventsController.GetTimeUntilEndOfEventAsStringLabel(context), 0);

    private void ShowTier(GameEventDetail daily, int index)
    {
        // With the reward claimed, the check mark and the closing note are all that is added: the
        // early return leaves the claim button and the reward heading hidden.
        if (EventsController.IsEventAndAllTasksCompletedAndRewardClaimed(daily, index))
        {
            portraitCheckbox.SetActive(true);
            dailyTaskStoryElementListHandler.CreateOrUpdateFromPool("", ReturnTomorrow, read: false);
            return;
        }

        // The reward list is shown in either case, but the button and the check mark only once the
        // tasks are done and claimed.
        var areTasksDone = EventsController.IsAllTasksForEventCompleteAndRewardClaimed(daily, index);
        claimButton.SceneObject.SetActive(areTasksDone);
        portraitCheckbox.SetActive(areTasksDone);
        reward.SceneObject.SetActive(true);
        // The index was clamped against the event's own tiers, while the definitions come from its
        // content, so both lists must have the same order and length.
        foreach (var definition in daily.Content!.ScoreBasedRewards[index].Rewards)
            rewardsListHandler.CreateOrUpdateFromPool(daily, definition).Forget();
    }
}
