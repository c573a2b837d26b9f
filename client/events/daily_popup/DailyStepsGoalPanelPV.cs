using Trailvex.Client.Datastore;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Events;

/// <summary>Two pages: the tiers of the steps goal with the chosen gear, and the player's gear to choose from.</summary>
public partial class DailyStepsGoalPanelPV : PanelViewSelfController<DailyStepsGoalPanelPVC>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(DailyStepsGoalPanelPV));

    internal CanvasGroup homeGroup = null!;
    internal CanvasGroup pickGearGroup = null!;
    internal InventoryListHandler ItemList = null!;
    internal Image currentGearIcon = null!;
    internal StepsGoalTierListItem[] stepsGoalTierListItems = [];
    internal GameEventExecuteCustomAction lockInAction = null!;

    private int currentIndex;
    private Gear? currentSelectedGear;

    // The choice with which the panel has opened; a failed lock-in restores it.
    private int previousIndex;
    private Gear? previousSelectedGear;

    private InventoryListItem? previousListItem;
    private bool isLockingIn;

    /// <summary>The tier number, from 1, that the lock-in sends.</summary>
    public IntValue CurrentIndexValue => new(currentIndex + 1);

    public GearValue CurrentSelectedGearValue => new(currentSelectedGear);

    public void OnSelectStepGoal(StepsGoalTierListItem listItem)
    {
        if (listItem.toggle.IsOn)
            currentIndex = listItem.index;
    }

    public void OnChangeGearButton()
    {
        ShowPage(pickGearGroup);
        PopulateInventoryItemsList();
    }

    /// <summary>The page takes no input meanwhile, so that the choice that was sent is the one that is applied.</summary>
    public FrameTask OnLockIn()
    {
        (isLockingIn, homeGroup.Interactable) = (true, false);
        return lockInAction.ExecuteAsync();
    }

    /// <summary>Goes back from the gear to the tiers, and from there closes the panel without a change.</summary>
    public void OnBack()
    {
        if (pickGearGroup.Interactable)
            ShowPage(homeGroup);
        else if (!isLockingIn)
            PVCHelper.Instance.PopMain(controller).Forget();
    }

    public FrameTask AfterSuccessfullyLockingItInAsync()
    {
        StepCounterController.Instance.IsGoalUnsure = false;
        return AfterLockingItInAsync();
    }

    public FrameTask AfterErrorLockingItInAsync(Exception ex)
    {
        log.Error($"Reverting user-selected tier and gear due to error: {ex.Message}", ex);
        StepCounterController.Instance.IsGoalUnsure = true;
        (currentIndex, currentSelectedGear) = (previousIndex, previousSelectedGear);
        return AfterLockingItInAsync();
    }

    protected override void OnEnable()
    {
        isLockingIn = false;
        foreach (var page in (CanvasGroup[])[homeGroup, pickGearGroup])
            (page.Alpha, page.BlocksRaycasts, page.Interactable) = (0, false, false);
        StartRoutine(OpenAsync);
    }

    private async FrameTask OpenAsync(CancellationToken token)
    {
        previousSelectedGear = DataStore.Get<Gear>(DataPaths.StepCountingSelectedGear) ?? StepCounterController.DefaultGear;
        previousIndex = DataStore.GetOrDefault(DataPaths.StepCountingCurrentGoalIndex, 0);
        OnGearSwitched(previousSelectedGear);
        await FrameTask.WhenAll(stepsGoalTierListItems.Select(item => item.UpdateDetailsAsync())).WithToken(token);
        await FrameTask.NextFrame(token); // the tiers' toggles are enabled after this view, and only then switch each other off
        var chosen = Array.Find(stepsGoalTierListItems, item => item.index == previousIndex) ?? stepsGoalTierListItems.MinBy(item => item.index)!;
        currentIndex = chosen.index;
        chosen.toggle.IsOn = true;
        ShowPage(homeGroup);
    }

    private void ShowPage(CanvasGroup shown)
    {
        foreach (var page in (CanvasGroup[])[homeGroup, pickGearGroup])
        {
            page.BlocksRaycasts = page.Interactable = page == shown;
            page.Fade(page == shown);
        }
    }

    private void PopulateInventoryItemsList()
    {
        ItemList.DespawnAll();
        previousListItem = null;
        foreach (var (instance, gear) in InventoryPVC.CreateGearAndLevel(false).OrderByDescending(owned => owned.Item.GetGearLevelOrOne()))
        {
            var isChosen = gear.Id == currentSelectedGear?.Id;
            var row = ItemList.CreateOrUpdateFromPool(instance, gear, isChosen, isChosen);
            row.equippedLabel.SetActive(false); // the gear is chosen, not necessarily worn
            row.selectButton.OnClick.RemoveAllListeners(); // the row is pooled
            row.selectButton.OnClick.AddListener(() => OnItemSelected(row));
            if (isChosen)
                previousListItem = row;
        }
    }

    private void OnItemSelected(InventoryListItem item)
    {
        previousListItem?.Deselect();
        previousListItem = item;
        OnGearSwitched((Gear)item.Item!);
        ShowPage(homeGroup);
    }

    private void OnGearSwitched(Gear? gear)
    {
        currentSelectedGear = gear;
        gear?.LoadPictures((gearImage, sparksImage) =>
        {
            if (!this.Exists() || gear != currentSelectedGear)
                return;
            currentGearIcon.Sprite = gearImage;
            foreach (var item in stepsGoalTierListItems)
                item.expIcon.Sprite = sparksImage;
        });
    }

    private async FrameTask AfterLockingItInAsync()
    {
        if (!this.Exists())
            return; // the game has restarted meanwhile
        await StepCounterController.Instance.OnStepGoalChanged(currentIndex, currentSelectedGear);
        await PVCHelper.Instance.PopMain(controller);
    }
}
