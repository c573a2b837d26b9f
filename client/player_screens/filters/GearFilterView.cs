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

/// <summary>Says which gear the inventory lists, and in which order.</summary>
public partial class GearFilterView : FilterView
{
    internal InventoryPV inventoryPanel = null!;

    /// <summary>Of use only to a player with collectible gear.</summary>
    internal SceneObject qualitySection = null!;

    public override void Hide()
    {
        base.Hide();
        inventoryPanel.PopulateInventoryItemsList().Forget();
    }

    public override void RemoveSort() => sorter = new GearSorter();

    protected override void OnEnable() =>
        qualitySection.SetActive(PlayerController.Instance.InventoryItemInstances?.Any(instance => instance.Item is Gear { IsNft: true }) == true);
}
