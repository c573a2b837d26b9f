/*
 * Fills the event's home tab and claims its rewards. Show loads the sprites first, then writes the
 * header, tasks, score bar and rules, then adds the score and rank rows, and fades in last. Each
 * of these waits can be overtaken by another show, a hide or a disable, so all of them raise the
 * shared buildNumber and a rebuild stops once its own number is no longer current. Claims go
 * through the reward rows, after which the main button is set again from the event's record.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The event's banner, score bar, rules, tasks and rewards. Every <see cref="Show"/> rebuilds all of it.</summary>
public partial class EventPanelHomeTab : EventPanelTab
{
    private const string NoMatchingEntry = "No matching reward entry found!";

    private static readonly ILog log = LogManager.GetLogger(nameof(EventPanelHomeTab));

    internal Image bannerImage = null!;
    internal Label rulesText = null!;
    internal Button additionalInfoButton = null!;
    internal Label titleText = null!;
    internal EventProgressBar progressBar = null!;
    internal EventScoreBasedRewardListHandler scoreRewardsList = null!;
    internal EventRankBasedRewardListHandler rankRewardsList = null!;
    internal EventsTaskListHandler taskListHandler = null!;
    internal SceneObject rankRewardsRoot = null!;
    internal Button claimRewardsButton = null!;
    internal Tooltip? additionalInfoTooltip;
    internal ScrollView scrollRect = null!;

    // The alternate banner has an icon before the title, and these in place of the time. Its status is shown only after the event's end.
    internal Label timeRemainingTextAlt = null!;
    internal SceneObject timeRemainingBadgeAlt = null!;
    internal Image eventIconAlt = null!;

    /// <summary>Incremented on every show and hide, so that a rebuild that has awaited a sprite can tell that it is stale.</summary>
    private int buildNumber;

    private GameEvent Content => eventDetail.Content!;

    public override async FrameTask Show(
        GameEventDetail eventDetail, GetGameEventLeaderboardResponse? leaderboardResponse, GameEventLeaderboardEntryDetail? currentPlayer)
    {
        // If a first Show takes 1 and a second starts during its wait, the number becomes 2; the
        // first then finds 1 != 2 and returns.
        var build = ++buildNumber;
        var content = eventDetail.Content!;
        var altIcon = await Load(content.UseAlternateBannerDisplay ? content.AltIconReference : null);
        var banner = await Load(content.BannerImageReference);
        // No part of the tab has been changed so far, so an outdated build leaves nothing behind.
        if (IsOutdated(build))
            return;

        await base.Show(eventDetail, leaderboardResponse, currentPlayer);
        ShowHeader(banner, altIcon);
        ShowTasks();
        progressBar.Setup(eventDetail);
        rulesText.Text = content.Description;
        await ShowScoreRewardsAsync();
        // This check must come before the call: ShowRankRewardsAsync reads buildNumber afresh, so
        // an outdated build would pass as the newer one and clear its rows.
        if (!IsOutdated(build))
            await ShowRankRewardsAsync();
        if (IsOutdated(build))
            return;

        claimRewardsButton.Interactable = eventDetail.ScoreBasedRewards.Exists(IsClaimable);
        additionalInfoButton.Interactable = !string.IsNullOrEmpty(content.AdditionalInfo);
        // Rank rewards don't enable the main button, and their own one is at the end of the page.
        if (!claimRewardsButton.Interactable && rankRewardsList.HasClaimableReward)
            ScrollRectUtility.CenterInScrollView(rankRewardsRoot.Transform, scrollRect);
        FadeIn();
    }

    public override void Hide()
    {
        // Stops a Show that is still waiting from filling the hidden tab and fading it in.
        buildNumber++;
        base.Hide();
    }

    /// <summary>
    /// While the event runs, the standard banner shows the status and timeBadge, the alternate one
    /// only its own badge. After the end both badges are off and the status is on for either
    /// banner.
    /// </summary>
    public override void SetTimeRemaining(bool eventFinished, string timeRemaining)
    {
        base.SetTimeRemaining(eventFinished, timeRemaining);
        timeRemainingTextAlt.Text = timeRemaining;
        statusText.SceneObject.SetActive(eventFinished || !Content.UseAlternateBannerDisplay);
        timeBadge.SetActive(!eventFinished && !Content.UseAlternateBannerDisplay);
        timeRemainingBadgeAlt.SetActive(!eventFinished && Content.UseAlternateBannerDisplay);
    }

    /// <summary>A tier keeps its index in the event's record also when an earlier reward is skipped.</summary>
    public async FrameTask ShowScoreRewardsAsync()
    {
        // Reads the number without raising it, so these rows go stale together with the Show that
        // asked for them.
        var build = buildNumber;
        scoreRewardsList.DespawnAll();
        foreach (var (tier, reward) in eventDetail.ScoreBasedRewards.Index())
        {
            // Only rewards that the event's content also lists get a row. If the second of three
            // is missing there, the others still get tiers 0 and 2.
            if (Content.ScoreBasedRewards.Exists(entry => entry.RewardEntryId == reward.RewardEntryId))
                await scoreRewardsList.CreateOrUpdateFromPool(eventDetail, reward, reward.RewardEntryId, IsClaimable(reward), tier, eventDetail.ContextId);
            else
                log.Debug(NoMatchingEntry);
            // Checked after each row, since a newer build has cleared the list by then and further
            // rows would mix with its own.
            if (IsOutdated(build))
                return;
        }
    }

    public async FrameTask ShowRankRewardsAsync()
    {
        var build = buildNumber;
        // Clearing and Setup also run for an event without a leaderboard, so that rows of an
        // earlier event don't remain in the hidden block.
        rankRewardsList.DespawnAll();
        rankRewardsList.Setup(eventDetail, currentPlayer);
        rankRewardsRoot.SetActive(Content.EnableTournamentModeWithLeaderboard);
        if (!Content.EnableTournamentModeWithLeaderboard)
            return;
        foreach (var reward in eventDetail.RankBasedRewards)
        {
            if (Content.RankBasedRewards.Exists(entry => entry.RewardEntryId == reward.RewardEntryId))
                await rankRewardsList.CreateOrUpdateFromPool(reward, reward.RewardEntryId, eventDetail.ContextId);
            else
                log.Warn(NoMatchingEntry);
            if (IsOutdated(build))
                return;
        }

        // Comes last because the rows have to be in place; an outdated build or an event without a
        // leaderboard doesn't get here.
        rankRewardsList.UpdateButtonState();
    }

    public void OnClaimAllRewardsButton() => ClaimAllRewards().Forget();

    /// <summary>One reward after the other, each with its reward pages. A refused one is skipped.</summary>
    public async FrameTask ClaimAllRewards()
    {
        // Disabled for the whole run, so a second tap can't start claiming the same rows in
        // parallel.
        claimRewardsButton.Interactable = false;
        // ToList takes a copy, because a rebuild during an awaited claim can change the list's
        // entries while the loop is still going.
        foreach (var row in scoreRewardsList.AllEntries.Cast<EventScoreBasedRewardListItem>().ToList())
            await row.ClaimRewards();
        await rankRewardsList.ClaimRewards();
        claimRewardsButton.Interactable = eventDetail.ScoreBasedRewards.Exists(IsClaimable); // a claim may have failed
    }

    public bool IsClaimable(GameEventScoreBasedRewardDetail reward) => EventsController.IsClaimable(reward, eventDetail.Score);

    public void OnOpenAdditionalInfo() => additionalInfoTooltip?.InitializeDynamic(Content.AdditionalInfo);

    protected override void OnEnable()
    {
        base.OnEnable();
        ScrollRectUtility.CenterInScrollView(null, scrollRect);
    }

    protected override void Update()
    {
        // The info button is exempt, as hiding on its press would work against the handler that
        // opens the tooltip.
        if (Input.PrimaryDown && EventSystem.Current?.Selected != additionalInfoButton.SceneObject)
            additionalInfoTooltip?.Hide();
    }

    protected override void OnDisable()
    {
        // Disabling the tab outdates a pending rebuild too, even when Hide wasn't called.
        buildNumber++;
        additionalInfoTooltip?.canvasGroup.Alpha = 0;
    }

    /// <summary>
    /// Gives null without loading when there is no reference or it has no id; a cached sprite is
    /// returned without a load.
    /// </summary>
    private static async FrameTask<Sprite?> Load(SpriteAssetReference? sprite) => sprite is { HasId: true } ? sprite.Cached ?? await sprite.LoadCached() : null;

    private bool IsOutdated(int build) => build != buildNumber;

    /// <summary>
    /// The &amp;= can only turn the button off. During ClaimAllRewards it is already off, and false
    /// &amp; true stays false, so a finished row can't enable it while others are still being
    /// claimed.
    /// </summary>
    private void OnScoreRewardClaimed() => claimRewardsButton.Interactable &= eventDetail.ScoreBasedRewards.Exists(IsClaimable);

    private void ShowHeader(Sprite? banner, Sprite? altIcon)
    {
        (bannerImage.Sprite, eventIconAlt.Sprite) = (banner, altIcon);
        titleText.Text = eventDetail.Name ?? "";
        eventIconAlt.SceneObject.SetActive(altIcon != null);
    }

    private void ShowTasks()
    {
        taskListHandler.DespawnAll();
        // An event without tasks hides the whole list; the loop below then never runs, so
        // Tasks[^1] isn't read on an empty list.
        taskListHandler.SceneObject.SetActive(eventDetail.Tasks.Count > 0);
        foreach (var task in eventDetail.Tasks)
            taskListHandler.CreateOrUpdateFromPool(task, isLast: task == eventDetail.Tasks[^1]);
    }
}
