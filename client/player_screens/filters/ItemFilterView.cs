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

/// <summary>Says which items the inventory lists, and in which order.</summary>
public partial class ItemFilterView : FilterView
{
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
