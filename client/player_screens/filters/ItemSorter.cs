using System.Collections;
using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Sorts the inventory's items other than gear.</summary>
public class ItemSorter : ISorter
{
    internal SortMode sortMode;

    public IEnumerable Sort(IEnumerable list, bool descending)
    {
        var items = list.Cast<InventoryItemInstance>();
        return sortMode == SortMode.Craftable
            ? items.OrderBy(CanCraft, descending)
            : items.OrderBy(instance => instance.Item?.DisplayName, descending);
    }

    private static bool CanCraft(InventoryItemInstance instance) =>
        instance.Item != null && PlayerController.FindCraftingRecipeDetailForItem(instance.Item) is ({ }, var required, var owned) && owned >= required;

    public enum SortMode
    {
        /// <summary>By name.</summary>
        None = 0,

        /// <summary>By whether the player has enough of the item for its recipe.</summary>
        Craftable = 1,
    }
}
