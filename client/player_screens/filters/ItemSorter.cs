using System.Collections;
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Orders items.</summary>
public class ItemSorter : ISorter
{
    internal SortMode sortMode;

    public IEnumerable Sort(IEnumerable list, bool descending)
    {
        var items = list.Cast<InventoryItemInstance>();
        return sortMode == SortMode.Craftable
            ? items.InDirection(CanCraft, descending)
            : items.InDirection(instance => instance.Item?.DisplayName, descending);
    }

    private static bool CanCraft(InventoryItemInstance instance) =>
        instance.Item != null && PlayerController.FindCraftingRecipeDetailForItem(instance.Item) is ({ }, var required, var owned) && owned >= required;

    public enum SortMode
    {
        /// <summary>By name.</summary>
        None = 0,

        /// <summary>By whether there is enough of it to make something.</summary>
        Craftable = 1,
    }
}
