/*
 * Holds the tags by which TypeFilter tells item kinds apart, and refills the inventory list when
 * the sheet closes. Start loads the tags in the background from the references that Layout sets.
 */
namespace Trailvex.Client.PlayerScreens;

/// <summary>Filters and sorts the inventory's items tab.</summary>
public partial class ItemFilterView : FilterView
{
    /// <summary>
    /// The tags are static, so TypeFilter can read them without a view. Until a tag is first loaded
    /// it is null and matches no item.
    /// </summary>
    internal static GameDataTag? fragmentsTag;
    internal static GameDataTag? sparksTag;
    internal static GameDataTag? pulseTag;

    internal InventoryPV inventoryPanel = null!;
    internal GameDataTagAssetReference fragmentsTagRef = null!;
    internal GameDataTagAssetReference sparksTagRef = null!;
    internal GameDataTagAssetReference pulseTagRef = null!;

    public override void Hide()
    {
        base.Hide();
        inventoryPanel.PopulateInventoryItemsList().Forget();
    }

    public override void RemoveSort() => sorter = new ItemSorter();

    protected override void Start() => LoadTags().Forget();

    private async FrameTask LoadTags()
    {
        fragmentsTag = await fragmentsTagRef.LoadCached();
        sparksTag = await sparksTagRef.LoadCached();
        pulseTag = await pulseTagRef.LoadCached();
    }
}
