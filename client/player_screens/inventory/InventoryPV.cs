/*
 * Holds the screen's state and connects it to the data store, the player's inventory and the
 * controller. InventoryPVC calls ViewWillAppear, ViewDidAppear and ViewWillDisappear, and between
 * the last two the screen listens for changes of tab, sort mode, equipment and inventory. Most of
 * these end in PopulateInventoryItemsList, which rebuilds the list for currentTabName and selects
 * a row for the showcase. The control fields are filled by Layout and must not be used before it.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>The inventory screen: a tab for gear, a tab for other items, and the showcase above them.</summary>
public partial class InventoryPV : PanelView
{
    private static readonly ILog log = LogManager.GetLogger(nameof(InventoryPV));

    internal GearFilterView gearFilterView = null!;
    internal ItemFilterView itemFilterView = null!;
    internal InventoryListHandler itemList = null!;
    internal CanvasGroup itemListCanvasGroup = null!;
    internal CanvasGroup emptyInventoryGroup = null!;
    internal Label emptyInventoryText = null!;
    internal ScrollView itemListScrollView = null!;
    internal PanelTypeAssetReference gearDetailsPanel = null!;
    internal PanelTypeAssetReference recipeDetailsPanel = null!;

    /// <summary>Any other tab lists items.</summary>
    internal string gearTabName = "gear";

    internal SegmentedTabs tabs = null!;

    /// <summary>The tabs' names, in their order.</summary>
    internal string[] tabNames = [];

    /// <summary>Also lists the gear that the player could get.</summary>
    internal bool showLockedGear = true;

    /// <summary>Counts the filters that are on in the current tab.</summary>
    internal Badge filterBadge = null!;

    internal Label coinsText = null!;
    internal SceneObject backButton = null!;
    internal SceneObject mainTabs = null!;

    /// <summary>
    /// Empty until the screen first appears, which then picks the gear tab. Later appearances keep
    /// the last tab.
    /// </summary>
    private string currentTabName = "";
    private string? currentEquippedItemId;

    /// <summary>
    /// Read from the store on first use and then reused from the field. A null result isn't kept,
    /// so the next read asks the store again.
    /// </summary>
    public string? CurrentEquippedItemId => currentEquippedItemId ??= DataStore.Get<string>(DataPaths.InventoryEquippedGear);

    public bool ShowLockedGear => showLockedGear;

    private LobbySensitiveNavBarVB navBar = null!;
    /// <summary>
    /// Set by ViewWillAppear and read by ShowAsync, so it must be set before the screen is shown.
    /// </summary>
    private bool isAlone;

    private bool IsGearTab => currentTabName == gearTabName;

    /// <param name="isAlone">True when this screen is at the bottom of the main stack.</param>
    public void ViewWillAppear(bool isAlone) => (itemList.View, this.isAlone) = (this, isAlone);

    /// <summary>Over another screen, shows the lobby bar, which has a back button, even outside the lobby flow.</summary>
    public override Task ShowAsync(CancellationToken cancellationToken)
    {
        // The task is returned without being awaited, so the bar is switched as the showing
        // starts, not after it ends.
        var showing = base.ShowAsync(cancellationToken);
        if (!isAlone)
            navBar.ShowLobbyBar();
        return showing;
    }

    public void ViewDidAppear()
    {
        // Each subscription here needs its counterpart in ViewWillDisappear, or reopening the
        // screen would run a handler twice per change.
        DataStore.AddListener<string>(DataPaths.InventoryActiveTab, OnInventoryTabUpdatedHandler);
        DataStore.AddListener<int>(DataPaths.InventoryGearSortMode, OnSortingModeIndexChanged);
        PlayerController.Instance.EquippedChangedReverted += OnEquippedChangedReverted;
        PlayerController.Instance.InventoryUpdated += OnCachedInventoryUpdated;
        if (currentTabName.Length == 0)
            currentTabName = gearTabName;
        (visitedPiece, openedPiece) = (openedPiece, null);
        // With the list already transparent, PopulateInventoryItemsList skips its fade-out and
        // doesn't show the old rows. The line above has made the opened piece the visited one,
        // which that method's selection needs.
        itemListCanvasGroup.Alpha = 0;
        itemIcon.Transform.LocalScale = default;
        ShowCoins();
        // A different stored tab is chosen on the tab strip, whose callback is OnSetTab, and that
        // fills the list. Otherwise the list is filled directly.
        if (DataStore.Get<string>(DataPaths.InventoryActiveTab) is { Length: > 0 } tab && tab != currentTabName)
            OnInventoryTabUpdatedHandler(tab);
        else
            PopulateInventoryItemsList().Forget();
    }

    /// <summary>
    /// Also called from OnDestroy, so it can run twice; removing an event handler that is no longer
    /// attached does nothing.
    /// </summary>
    public void ViewWillDisappear()
    {
        DataStore.RemoveListener<string>(DataPaths.InventoryActiveTab, OnInventoryTabUpdatedHandler);
        DataStore.RemoveListener<int>(DataPaths.InventoryGearSortMode, OnSortingModeIndexChanged);
        PlayerController.Instance.EquippedChangedReverted -= OnEquippedChangedReverted;
        PlayerController.Instance.InventoryUpdated -= OnCachedInventoryUpdated;
    }

    public void OnSetTab(string tabName)
    {
        if (tabName == currentTabName)
            return;
        // Must precede the store update. That update notifies OnInventoryTabUpdatedHandler, which
        // then sees the current name and stops instead of choosing the tab again.
        currentTabName = tabName;
        DataStore.Set(DataPaths.InventoryActiveTab, tabName);
        PopulateInventoryItemsList().Forget();
    }

    /// <summary>Selects the tab named in the data store, which other screens set.</summary>
    public void OnInventoryTabUpdatedHandler(string value)
    {
        // IndexOf gives -1 for an unknown name, which is ignored. "items" gives 1, the second
        // segment.
        if (value != currentTabName && Array.IndexOf(tabNames, value) is >= 0 and var tab)
            tabs.Chosen = tab;
    }

    public void OnSortingModeIndexChanged(int newSortingModeIdx) => PopulateInventoryItemsList().Forget();

    /// <summary>
    /// Coins and rows are read again from PlayerController, not from the argument, so a null
    /// dictionary needs no check.
    /// </summary>
    public void OnCachedInventoryUpdated(Dictionary<BaseItem, InventoryItemInstance?>? items)
    {
        ShowCoins();
        PopulateInventoryItemsList().Forget();
    }

    public void OnClickBack() => PVCHelper.Instance.PopMain(this).Forget();

    public void OnFilterButtonClicked()
    {
        if (IsGearTab)
            gearFilterView.Show();
        else
            itemFilterView.Show();
    }

    /// <summary>
    /// Covers a screen destroyed without having disappeared first, whose handlers would otherwise
    /// still be called.
    /// </summary>
    protected override void OnDestroy() => ViewWillDisappear();

    private void ShowCoins() => coinsText.Text = PlayerController.Instance.Coins.TryFormatAsVeryLargeNumber();
}
