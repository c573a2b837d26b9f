using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

// The list of the current tab.
public partial class InventoryPV
{
    private const float OutSeconds = 0.1f;
    private const float InSeconds = 0.25f;

    /// <summary>The row of the gear that the player wears.</summary>
    private InventoryListItem? equippedGearListItem;

    /// <summary>The row that is shown large.</summary>
    private InventoryListItem? showcasedListItem;

    /// <summary>What the next list has to show large, though it may not be worn.</summary>
    private (BaseItem Item, string? InstanceId)? kept;

    public async FrameTask PopulateInventoryItemsList()
    {
        if (emptyInventoryGroup.Alpha > 0)
            emptyInventoryGroup.TweenAlpha(0, OutSeconds);
        if (itemListCanvasGroup.Alpha > 0)
            await itemListCanvasGroup.TweenAlpha(0, OutSeconds).Finished();
        if (!this.Exists())
            return;

        itemList.DespawnAll();
        if (IsGearTab)
            ListGear();
        else
            ListItems();
        if (itemList.AllEntries.Count == 0)
        {
            await emptyInventoryGroup.TweenAlpha(1, InSeconds).Finished();
            return;
        }

        SelectFirstInventoryItemInList();
        await itemListCanvasGroup.TweenAlpha(1, InSeconds).Finished();
    }

    public void SelectFirstInventoryItemInList()
    {
        var rows = itemList.AllEntries.Cast<InventoryListItem>().ToList();
        (rows.Find(IsKept) ?? rows.Find(row => row.IsEquipped) ?? rows[0]).OnSelected();
        kept = null;
        ScrollRectUtility.CenterOn(itemListScrollView, showcasedListItem!.Rect);
    }

    public void SelectItem(InventoryListItem selection)
    {
        if (showcasedListItem.Exists() && showcasedListItem != selection)
            showcasedListItem.Deselect();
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

    private void KeepShowcase() => kept = showcasedListItem is { Item: { } item } row ? (item, row.ItemInstance?.InstanceId) : null;

    /// <summary>What the player had none of may have been made meanwhile.</summary>
    private bool IsKept(InventoryListItem row) =>
        kept is var (item, instance) && row.Item == item && (instance ?? row.ItemInstance?.InstanceId) == row.ItemInstance?.InstanceId;

    private static bool IsWorn(InventoryItemInstance? instance) =>
        instance != null && PlayerController.Instance.EquippedGearItem?.InstanceId == instance.InstanceId;
}
