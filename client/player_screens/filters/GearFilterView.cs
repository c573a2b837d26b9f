using Trailvex.Client.Player;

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
