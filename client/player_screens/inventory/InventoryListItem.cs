using Trailvex.Client.Datastore;
using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>An inventory card: a piece of gear, or a stack of another item.</summary>
public partial class InventoryListItem : ListItem
{
    private const float FadeSeconds = 0.25f;
    private const float SelectedScale = 1.1f;

    private static readonly ILog log = LogManager.GetLogger(nameof(InventoryListItem));

    /// <summary>Incremented for each picture requested, so that a stale load is dropped.</summary>
    private int pictureVersion;

    /// <summary>A <see cref="Gear"/> on a gear card.</summary>
    public BaseItem? Item { get; private set; }

    /// <summary>Null for gear that the player doesn't own.</summary>
    public InventoryItemInstance? ItemInstance { get; private set; }

    public bool IsEquipped { get; private set; }
    public bool IsSelected { get; private set; }

    /// <summary>True when the party lacks this gear's role. Takes effect at the next <see cref="UpdateDisplay()"/>.</summary>
    public bool IsRecommended { get; set; }

    /// <summary>The recipe that consumes this item or crafts this gear; null when there is none, and for owned gear.</summary>
    public CraftingRecipeDetail? CurrentRecipe { get; private set; }

    /// <summary>The number of ingredients that the player owns; -1 without a recipe.</summary>
    public int CraftingCurrentProgress { get; private set; }

    /// <summary>The number of ingredients that the recipe requires; -1 without a recipe.</summary>
    public int CraftingMaxProgress { get; private set; }

    public override string Id => Item!.Id;
    public bool IsLocked => Item is Gear gear && PlayerController.Instance.IsGearLockedForPlayer(gear);
    public RectTransform Rect => Transform;

    private bool IsMissing => ItemInstance == null || IsLocked;

    public void OnSelected()
    {
        if (Item == null)
            return;
        if (!TryGetListHandler(out InventoryListHandler? list))
            return;

        list.View?.SelectItem(this);
        UpdateDisplay(Item, ItemInstance, true, IsEquipped);
    }

    public void Deselect()
    {
        if (Item != null)
            UpdateDisplay(Item, ItemInstance, false, IsEquipped);
    }

    public void OnEquip()
    {
        if (ListHandler is InventoryListHandler list)
            list.View?.TryGearEquip(this).Forget();
        else
            log.Warn($"Trying to equip item but {ListHandler.GetType().Name} list handler is not supported");
    }

    public void OnUnequip() => UpdateDisplay(Item!, ItemInstance, IsSelected, false);

    public void OnShowGearDetailsPanel() => (ListHandler as InventoryListHandler)?.View?.ShowGearDetailsPanel().Forget();

    public void OnShowCraftingDetailsPanel() => (ListHandler as InventoryListHandler)?.View?.OnShowCraftingDetails();

    public void SetRecommended(bool recommended) => IsRecommended = recommended;

    /// <summary>Takes effect at the next <see cref="UpdateDisplay()"/>.</summary>
    public void SetOverrideEquipped(bool overrideEquipped) => IsEquipped = overrideEquipped;

    /// <param name="item">The instance id of the equipped gear.</param>
    public void InventoryEquippedGearHandler(string item)
    {
        if (!string.IsNullOrWhiteSpace(item))
            IsEquipped = item == ItemInstance?.InstanceId;
    }

    public override void OnPoolableSpawned() => DataStore.AddListener<string>(DataPaths.InventoryEquippedGear, InventoryEquippedGearHandler);

    public override void OnPoolableDespawn() => DataStore.RemoveListener<string>(DataPaths.InventoryEquippedGear, InventoryEquippedGearHandler);

    protected override void OnDestroy()
    {
        OnPoolableDespawn();
        base.OnDestroy();
    }
}
