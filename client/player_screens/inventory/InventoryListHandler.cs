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

/// <summary>Lists gear and other items.</summary>
public class InventoryListHandler : ListHandler
{
    /// <summary>Hears what the rows are asked for. A list without one only shows.</summary>
    public InventoryPV? View { get; set; }

    public void Setup(InventoryPV view) => View = view;

    /// <param name="itemInstance">None for gear that the player doesn't own.</param>
    public InventoryListItem CreateOrUpdateFromPool(InventoryItemInstance? itemInstance, BaseItem item, bool selected, bool equipped)
    {
        var row = (InventoryListItem)CreateOrUpdateFromPool();
        row.IsRecommended = false;
        row.UpdateDisplay(item, itemInstance, selected, equipped);
        return row;
    }
}
