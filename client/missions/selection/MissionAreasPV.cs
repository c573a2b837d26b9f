/*
 * Connects the mission screen's widgets to its controller. Enabling the view requests the equipped
 * gear's picture and selects the default tab; the tab choice and filter changes then go to
 * MissionAreasPVC, which rebuilds the cards through the list handler held here. The controller
 * also reads the filter view and the label for an empty result from this view.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>The mission cards with their tabs and filter, and the gear that the player wears.</summary>
public partial class MissionAreasPV : PanelViewSelfController<MissionAreasPVC>, IFilteredMissions
{
    internal MissionAreasListHandler MissionAreasListHandler = null!;
    internal MissionFilterView filterView = null!;
    internal SceneObject noResultsLabel = null!;
    internal Image equippedGearIcon = null!;
    internal Label equippedGearLevelText = null!;
    internal int defaultTabIndex = (int)MissionAreaTab.Mission;
    internal PanelTypeAssetReference inventoryPanelRef = new(PlayerPanels.Inventory);

    /// <summary>One for each <see cref="MissionAreaTab"/>.</summary>
    internal Toggle[] tabs = [];

    private ScrollView scrollView = null!;

    public void EnableDefaultTab()
    {
        // With fewer than two tabs there is nothing to switch, so the controller keeps the tab it
        // has.
        if (tabs.Length < 2)
            return;
        // The toggles change without raising their events, so the cards are built by the one
        // SetTab call below and not by toggle callbacks as well.
        foreach (var (index, tab) in tabs.Index())
            tab.SetIsOnWithoutNotify(index == defaultTabIndex);
        SetTab(defaultTabIndex);
    }

    public void SetTab(int tab)
    {
        controller.SetTab((MissionAreaTab)tab);
        ScrollRectUtility.CenterInScrollView(null, scrollView);
    }

    public void OnFilterChanged() => controller.OnFilterChanged();

    public void OpenFilterView() => filterView.Show();

    public async FrameTask OpenInventory()
    {
        // The tab is stored before the push, so the value is already there when the inventory
        // panel opens.
        DataStore.Set(DataPaths.InventoryActiveTab, "gear");
        await PVCHelper.Instance.PushMain(inventoryPanelRef);
    }

    protected override void OnEnable()
    {
        ShowEquippedGear();
        EnableDefaultTab();
    }

    private void ShowEquippedGear()
    {
        var player = PlayerController.Instance;
        if (player.EquippedGear is not { } gear)
            return;
        gear.ImageReference?.LoadAndThen(sprite =>
        {
            // The picture arrives later, when the view may be gone or other gear may be worn. Icon
            // and level are set together, so a late picture of the old gear changes neither.
            if (equippedGearIcon.Exists() && player.EquippedGear == gear)
                (equippedGearIcon.Sprite, equippedGearLevelText.Text) = (sprite, $"Lv.{gear.GetGearLevel(player.EquippedGearItem).Level}");
        });
    }
}
