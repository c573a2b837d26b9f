using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>The screen of the suggested live event: a tab with its score and rewards, and one with its leaderboard.</summary>
public partial class EventsPV : PanelViewSelfController<EventsPVC>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(EventsPV));

    internal PanelTypeAssetReference eventMilestoneUnlockedPanel = null!;

    /// <summary>Indexed by <see cref="EventsTab"/>.</summary>
    internal EventPanelTab[] tabs = [];
    internal SegmentedTabs tabToggles = null!;
    internal SceneObject noEventMessage = null!;

    /// <summary>The highest tier index of this event for which the milestone popup has been shown.</summary>
    private int lastSeenMilestone;
    private EventsTab currentTab;
    private GameEventDetail? eventDetail;
    private GetGameEventLeaderboardResponse? leaderboardResponse;
    private GameEventLeaderboardEntryDetail? currentPlayer;

    /// <summary>The leaderboard was requested while the event was running, so its ranks may still change.</summary>
    private bool isLeaderboardProvisional;

    private static EventsController Events => EventsController.Instance;

    /// <summary>The current tab shows the event as running.</summary>
    private bool isShownAsRunning;

    private bool IsOnScreen => this.Exists() && SceneObject.ActiveSelf;

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        await base.ShowAsync(cancellationToken);
        Setup().Forget(); // not in OnEnable: the tabs hide themselves in their own OnEnable
    }

    /// <summary>Goes on to the next event, or shows a new score. A claim needs neither: its row shows it.</summary>
    public FrameTask ShowGameEvents()
    {
        var suggested = Events.GetSuggestedGameEvent();
        return suggested?.ContextId != eventDetail?.ContextId || suggested?.Score != eventDetail?.Score ? Setup() : FrameTask.CompletedTask;
    }

    public async FrameTask Setup()
    {
        await Events.GetGameEvents();
        if (!IsOnScreen)
            return;
        SetEvent(Events.GetSuggestedGameEvent());
        if (eventDetail == null)
        {
            isShownAsRunning = false;
            tabs[(int)currentTab].Hide();
            return;
        }

        if (eventDetail.Content!.EnableTournamentModeWithLeaderboard)
            GetLeaderboardForSuggestedEvent().Forget();
        await CheckForMilestoneUnlock();
        if (!IsOnScreen)
            return;
        tabToggles.Chosen = (int)currentTab;
        await SetTab(currentTab);
    }

    /// <summary>Shows the current tab again once the leaderboard has arrived.</summary>
    public async FrameTask GetLeaderboardForSuggestedEvent()
    {
        if (eventDetail is not { } requested)
        {
            log.Error("No game event found; cannot populate leaderboard.");
            return;
        }

        if (!requested.Content!.EnableTournamentModeWithLeaderboard)
        {
            log.Error("Leaderboard not enabled for current event!");
            return;
        }

        var isRunning = !EventsController.IsEventFinished(requested);
        if (await Events.GetGameEventLeaderboard(requested.Content) is not { } response || eventDetail?.ContextId != requested.ContextId)
            return;
        (leaderboardResponse, currentPlayer, isLeaderboardProvisional) = (response, EventsController.FindLocalPlayer(response), isRunning);
        await SetTab(currentTab);
    }

    /// <summary>The first tier never raises the popup.</summary>
    public async FrameTask CheckForMilestoneUnlock()
    {
        const string Method = $"{nameof(EventsPV)}.{nameof(CheckForMilestoneUnlock)}";
        var tier = EventsController.GetHighestClaimableEventScoreTier(eventDetail!);
        if (tier == 0)
        {
            log.Debug($"{Method}: skip panel. no rewards to claim... Tier: {tier}");
            return;
        }

        log.Debug($"{Method}: Last seen milestone: {lastSeenMilestone} Tier: {tier}, shouldShow: {ShouldShow(tier)}");
        if (ShouldShow(tier))
            await AwardTier(tier);
    }

    public bool ShouldShow(int tier) => lastSeenMilestone < tier;

    public FrameTask AwardTier(int tier)
    {
        lastSeenMilestone = tier;
        return PushEventMilestoneUnlockedPanel(tier);
    }

    /// <summary>Ends when the popup has left the stack.</summary>
    public async FrameTask PushEventMilestoneUnlockedPanel(int tier)
    {
        log.Debug($"{nameof(EventsPV)}.{nameof(PushEventMilestoneUnlockedPanel)}: tier: {tier}");
        await PVCHelper.Instance.PushMainModal<EventMilestoneUnlockedPVC, EventMilestoneUnlockedPV, EventMilestoneUnlockedPVC.EEventMilestoneUnlockedResult>(
            eventMilestoneUnlockedPanel, popup => popup.Setup(tier));
    }

    public FrameTask SetHomeTab(bool on) => on ? SetTab(EventsTab.Home) : FrameTask.CompletedTask;

    public FrameTask SetLeaderboardTab(bool on) => on ? SetTab(EventsTab.Leaderboard) : FrameTask.CompletedTask;

    /// <summary>The tab that is current already is rebuilt without being hidden.</summary>
    public async FrameTask SetTab(EventsTab tab)
    {
        if (eventDetail == null || !IsOnScreen)
            return;
        if (currentTab != tab)
            tabs[(int)currentTab].Hide();
        currentTab = tab;
        eventDetail = Events.GetLatestRecord(eventDetail);
        isShownAsRunning = !EventsController.IsEventFinished(eventDetail);
        var isOutdated = isLeaderboardProvisional && EventsController.IsEventFinished(eventDetail);
        if (isOutdated)
            (leaderboardResponse, currentPlayer, isLeaderboardProvisional) = (null, null, false); // only the final rank earns a reward
        await tabs[(int)tab].Show(eventDetail, leaderboardResponse, currentPlayer);
        if (isOutdated && IsOnScreen)
            await GetLeaderboardForSuggestedEvent();
    }

    protected override void Update()
    {
        if (isShownAsRunning && EventsController.IsEventFinished(eventDetail!))
            SetTab(currentTab).Forget();
    }

    protected override void OnDisable()
    {
        isShownAsRunning = false;
        currentTab = EventsTab.Home;
        tabToggles.Chosen = (int)currentTab;
    }

    private void SetEvent(GameEventDetail? suggested)
    {
        if (suggested?.ContextId != eventDetail?.ContextId)
            (leaderboardResponse, currentPlayer, isLeaderboardProvisional, lastSeenMilestone) = (null, null, false, 0);
        eventDetail = suggested;
        noEventMessage.SetActive(suggested == null);
    }
}
