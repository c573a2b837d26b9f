using Trailvex.Client.Player;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Filters and sorts the inventory's gear tab.</summary>
public partial class GearFilterView : FilterView
{
    internal InventoryPV inventoryPanel = null!;

    /// <summary>Shown only to a player who owns collectible gear.</summary>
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
