using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

// The list of the current tab.
public partial class InventoryPV
{
    private const float OutSeconds = 0.1f;
    private const float InSeconds = 0.25f;

    private InventoryListItem? equippedGearListItem;

    /// <summary>The row of the showcased piece; null when the list has been rebuilt and no row selected since.</summary>
    private InventoryListItem? showcasedListItem;

    /// <summary>The piece whose details or recipe were opened, as it was then. Null once the player is back.</summary>
    private ShowcasedPiece? openedPiece;

    /// <summary>The opened piece that the player has just come back from. Null once another row is selected.</summary>
    private ShowcasedPiece? visitedPiece;

    public async FrameTask PopulateInventoryItemsList()
    {
        if (emptyInventoryGroup.Alpha > 0)
            emptyInventoryGroup.TweenAlpha(0, OutSeconds);
        if (itemListCanvasGroup.Alpha > 0)
            await itemListCanvasGroup.TweenAlpha(0, OutSeconds).Finished();
        if (!this.Exists())
            return;

        itemList.DespawnAll();
        showcasedListItem = null;
        filterBadge.Show(IsGearTab ? gearFilterView.ActiveFilterCount : itemFilterView.ActiveFilterCount);
        if (IsGearTab)
            ListGear();
        else
            ListItems();
        SelectFirstInventoryItemInList();
        await (itemList.AllEntries.Count == 0 ? emptyInventoryGroup : itemListCanvasGroup).TweenAlpha(1, InSeconds).Finished();
    }

    /// <summary>
    /// Selects the piece just upgraded or crafted, else the equipped gear or the first item. Without such a row the showcase keeps its piece.
    /// </summary>
    public void SelectFirstInventoryItemInList()
    {
        var rows = itemList.AllEntries.Cast<InventoryListItem>().ToList();
        var first = rows.Find(WasJustUpgradedOrCrafted) ?? rows.Find(row => !IsGearTab || row.IsEquipped);
        if (first != null)
        {
            first.OnSelected();
            ScrollRectUtility.CenterOn(itemListScrollView, first.Rect);
        }
        else
        {
            RefreshShowcase();
        }
    }

    public void SelectItem(InventoryListItem selection)
    {
        if (showcasedListItem.Exists() && showcasedListItem != selection)
            showcasedListItem.Deselect();
        if (!WasJustUpgradedOrCrafted(selection))
            visitedPiece = null;
        SetShowcasedItem(selection).Forget();
    }

    private void ListGear()
    {
        var all = InventoryPVC.CreateGearAndLevel(showLockedGear);
        equippedGearListItem = null;
        foreach (var entry in gearFilterView.ApplyFilters(all).Cast<ItemGear>())
        {
            var row = itemList.CreateOrUpdateFromPool(entry.Item, entry.Gear, false, IsWorn(entry.Item));
            if (row.IsEquipped)
                equippedGearListItem = row;
        }

        if (!ActiveRunController.Instance.IsInRun)
            SetRecommendedGearItem();
        emptyInventoryText.Text = "No gear fits these filters. Switch one off.";
    }

    private void ListItems()
    {
        var all = (PlayerController.Instance.InventoryItemInstances ?? []).Where(instance => instance.Item is not (null or Gear or Bundle)).ToList();
        foreach (var instance in itemFilterView.ApplyFilters(all).Cast<InventoryItemInstance>())
        {
            var isEquipped = CurrentEquippedItemId != null && CurrentEquippedItemId == instance.InstanceId;
            itemList.CreateOrUpdateFromPool(instance, instance.Item!, false, isEquipped);
        }

        emptyInventoryText.Text = all.Count == 0
            ? "Nothing in here yet. What you find on a run lands in this bag."
            : "Nothing fits these filters. Switch one off.";
    }

    private bool WasJustUpgradedOrCrafted(InventoryListItem row) =>
        visitedPiece is { Instance: var before } && row.Item == visitedPiece.Item && row.ItemInstance is { } now
        && (before == null || before.InstanceId == now.InstanceId && now.GetGearLevelOrOne() > visitedPiece.Level);

    private static bool IsWorn(InventoryItemInstance? instance) =>
        instance != null && PlayerController.Instance.EquippedGearItem?.InstanceId == instance.InstanceId;
}
