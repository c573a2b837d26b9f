using Trailvex.Client.Datastore;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using static Trailvex.Client.Events.DailyLoginPanelPVC;

namespace Trailvex.Client.Events;

/// <summary>The frame of the daily popup: switches its tabs and counts down to the end of the day's tasks.</summary>
public partial class DailyLoginPanelPV : PanelViewSelfController<DailyLoginPanelPVC>
{
    internal readonly TabsDict tabsDict = [];
    internal Label countdownLabel = null!;
    internal EDailyTab startingTab = EDailyTab.Tasks;
    internal PanelTypeAssetReference toQuestPanel = null!;

    /// <summary>The seconds between two updates of the countdown.</summary>
    internal float durationBetweenEventUpdates = 15;

    internal SoundEvent? openPanelSoundEvent;
    internal Button cancelButton = null!;

    private float elapsed = -1;

    /// <summary>The tab that is shown, or was shown last.</summary>
    private EDailyTab tab;

    public GameEventDetail? dailyEvent { get; private set; }
    public GameEventDetail? rewardsEvent { get; private set; }

    public async FrameTask RefreshEventsAsync(CancellationToken token)
    {
        dailyEvent = await EventsController.Instance.GetDailyTaskGameEventAsync(false).WithToken(token);
        rewardsEvent = await EventsController.Instance.GetDailyLoginRewardsEventAsync(false).WithToken(token);
        ShowCountdown();
    }

    /// <summary>Shows the events again after they have changed.</summary>
    public async FrameTask ShowGameEvents()
    {
        await RefreshEventsAsync(DestroyToken);
        if (tab != EDailyTab.NONE)
            await tabsDict[tab].subview.ShowGameEvents();
    }

    public async FrameTask OnEnableRoutineAsync(CancellationToken token)
    {
        DataStore.AddListener<EDailyTab>(DataPaths.DailyPopupTab, DailyPopupTabHandler);
        elapsed = 0;
        var firstTab = tab != EDailyTab.NONE ? tab : startingTab;
        ShowToggles(firstTab);
        await RefreshEventsAsync(token);
        if (!IsActiveAndEnabled)
            return;
        DailyPopupTabHandler(tab != EDailyTab.NONE ? tab : firstTab, true);
    }

    public void DailyPopupTabHandler(EDailyTab newTab) => DailyPopupTabHandler(newTab, false);

    /// <param name="overrideGuard">Also shows the current tab again, which reloads it.</param>
    public void DailyPopupTabHandler(EDailyTab newTab, bool overrideGuard)
    {
        if (!overrideGuard && (newTab == EDailyTab.NONE || newTab == tab))
            return;
        ReplaceTab(newTab);
        tabsDict[newTab].subview.Show(this).Forget();
    }

    public void OnViewTasks() => controller?.OnViewTasks().Forget();
    public void OnNext() => controller?.OnNext().Forget();
    public void OnClaimRewards() => controller?.OnClaimRewards();

    /// <summary>Makes the next appearance open on this tab, without showing the last one first.</summary>
    internal void SelectTabBeforeShow(EDailyTab newTab)
    {
        ReplaceTab(newTab);
        tabsDict[newTab].Toggler.OnToggle(true);
    }

    protected override void Awake()
    {
        base.Awake();
        RefreshEventsAsync(DestroyToken).Forget();
    }

    protected override void OnEnable() => OnEnableRoutineAsync(DestroyToken).Forget();

    protected override void OnDisable() => DataStore.RemoveListener<EDailyTab>(DataPaths.DailyPopupTab, DailyPopupTabHandler);

    /// <summary>The data store outlives the view. The toggle of a tab that is still stored would not react in the next view.</summary>
    protected override void OnDestroy()
    {
        DataStore.Set(DataPaths.DailyPopupTab, EDailyTab.NONE);
        base.OnDestroy();
    }

    protected override void Update()
    {
        if (RefreshTimer.Passes(ref elapsed, durationBetweenEventUpdates))
            ShowCountdown();
    }

    private void ReplaceTab(EDailyTab newTab)
    {
        if (tab != EDailyTab.NONE)
            tabsDict[tab].subview.Hide();
        tab = newTab;
    }

    private void ShowCountdown() => countdownLabel.Text = EventsController.GetTimeUntilEndOfEventAsStringLabel(dailyEvent);

    /// <summary>The toggles follow the data store, which an appearance does not write.</summary>
    private void ShowToggles(EDailyTab shownTab)
    {
        tabsDict[shownTab].tab.SetIsOnWithoutNotify(true);
        foreach (var (key, data) in tabsDict)
        {
            data.tab.SetIsOnWithoutNotify(key == shownTab);
            data.Toggler.OnDailyPopupTabHandler(shownTab);
        }
    }

    /// <summary>A tab's content and its toggle in the tab bar.</summary>
    internal sealed record TabData(DailyLoginTab subview, Toggle tab)
    {
        public DailyLoginTabToggler Toggler => tab.GetComponent<DailyLoginTabToggler>()!;
    }

    internal sealed class TabsDict : SerializedDictionary<EDailyTab, TabData>;
}
