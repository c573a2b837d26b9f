using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Lists gear and other items.</summary>
public class InventoryListHandler : ListHandler
{
    /// <summary>Receives the rows' select, equip and details actions. Null for a read-only list.</summary>
    public InventoryPV? View { get; set; }

    public void Setup(InventoryPV view) => View = view;

    /// <param name="itemInstance">Null for gear that the player doesn't own.</param>
    public InventoryListItem CreateOrUpdateFromPool(InventoryItemInstance? itemInstance, BaseItem item, bool selected, bool equipped)
    {
        var row = (InventoryListItem)CreateOrUpdateFromPool();
        row.IsRecommended = false;
        row.UpdateDisplay(item, itemInstance, selected, equipped);
        return row;
    }
}
