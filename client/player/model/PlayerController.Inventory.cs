using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

// The cached inventory and wallet.
public partial class PlayerController
{
    private Dictionary<BaseItem, InventoryItemInstance?>? itemCatalogue;
    private Dictionary<string, InventoryItemInstance>? inventory;
    private Dictionary<VirtualCurrency, int>? wallet;

    /// <summary>Raised after the inventory has changed, with every item of the game and the player's instance of it, or null.</summary>
    public event Action<Dictionary<BaseItem, InventoryItemInstance?>?>? InventoryUpdated;

    /// <summary>Everything the player owns; null until the first lookup.</summary>
    public InventoryItemInstance[]? InventoryItemInstances => inventory?.Values.ToArray();

    public int Coins => GetCurrencyAmount(coinsRef.Cached);

    private List<InventoryItemInstance> CachedInventoryItems => CachedLocalPlayerProfileResponse?.Assets?.InventoryItems ?? [];

    public static int CountOfAllitemStatic(BaseItem item) => Instance.CountOfAllItem(item);

    /// <summary>Replaces the cached inventory with the backend's.</summary>
    public void SetupInventory(PlayerAssetsDetail? playerAssets)
    {
        var items = playerAssets?.InventoryItems ?? [];
        var representatives = items
            .Where(instance => !instance.IsNft() && instance.ItemId != null)
            .DistinctBy(instance => instance.ItemId)
            .ToDictionary(instance => instance.ItemId!);
        itemCatalogue = GameDataController.Instance.GetAllOfType<BaseItem>().ToDictionary(item => item, item => representatives.GetValueOrDefault(item.Id));
        inventory = items.ToDictionary(instance => instance.InstanceId!);
        wallet = (playerAssets?.Wallet ?? []).Where(IsKnownCurrency).ToDictionary(entry => entry.Currency!, entry => entry.Quantity);
        craftingRecipes = (playerAssets?.CraftingRecipes ?? []).ToDictionary(recipe => recipe.RecipeId!);
        log.Info($"Fetched {itemCatalogue.Count} catalog items, {inventory.Count} item instances, "
            + $"{wallet.Count} types of currency, and {craftingRecipes.Count} crafting recipes.");
        InventoryUpdated?.Invoke(itemCatalogue);
        UpdateEquippedGearInstance();
        UpdateDataStoreAfterInventoryUpdate();
    }

    /// <summary>Applies the changes of a map action to the cached inventory.</summary>
    public void UpdateCachedInventory(List<string>? revokedItemInstances, List<InventoryItemInstance>? modifiedItemInstances)
    {
        var revoked = revokedItemInstances ?? [];
        var modified = modifiedItemInstances ?? [];
        if (revoked.Count == 0 && modified.Count == 0)
            return;

        foreach (var instance in modified)
        {
            inventory?[instance.InstanceId!] = instance;
            if (instance.Item is { } item)
                itemCatalogue?[item] = instance;
        }

        foreach (var id in revoked)
            inventory?.Remove(id);
        foreach (var (item, instance) in itemCatalogue ?? [])
        {
            if (instance?.InstanceId is { } id && revoked.Contains(id))
                itemCatalogue!.Remove(item);
        }

        InventoryUpdated?.Invoke(itemCatalogue);
        UpdateDataStoreAfterInventoryUpdate();
    }

    /// <summary>Updates the data store's flags for upgradable and craftable gear.</summary>
    public void UpdateDataStoreAfterInventoryUpdate()
    {
        DataStore.Set(DataPaths.InventoryHasUpgradeableGear, (itemCatalogue ?? []).Keys.OfType<Gear>().Any(HasSparksForNextLevel));
        DataStore.Set(DataPaths.InventoryHasCraftableGear, CachedCraftingRecipes.Exists(recipe => HasAllInputsFor(recipe) && !HasResultOf(recipe)));
    }

    /// <summary>The player's instance of the item; null when the player owns none, or only NFTs.</summary>
    public InventoryItemInstance? GetItemInstanceFromItemCatalogue(BaseItem? item) => item == null ? null : itemCatalogue?.GetValueOrDefault(item);

    /// <summary>The player's instance of the gear, also when it is a collectible; null when the player has none.</summary>
    public InventoryItemInstance? GetGearInstance(Gear? gear) =>
        GetItemInstanceFromItemCatalogue(gear) ?? inventory?.Values.FirstOrDefault(instance => instance.IsNft() && instance.Item == gear);

    public InventoryItemInstance? GetItemInstanceFromInstanceId(string? itemInstanceId) =>
        itemInstanceId == null ? null : inventory?.GetValueOrDefault(itemInstanceId);

    public int GetCurrencyAmount(VirtualCurrency? currency) => currency == null ? 0 : wallet?.GetValueOrDefault(currency) ?? 0;

    /// <summary>Takes a paid price off the cached wallet, which the next refresh replaces.</summary>
    public void Spend(VirtualCurrency currency, int price) => wallet?[currency] = GetCurrencyAmount(currency) - price;

    public int CountOfAllItem(BaseItem? item) =>
        (inventory?.Values ?? Enumerable.Empty<InventoryItemInstance>()).Where(instance => instance.Item == item).GetTotalQuantity();

    /// <summary>The quantity at the last lookup. It doesn't reflect a gear upgrade since then.</summary>
    public int GetItemQuantityInInventory(BaseItem? item) => CachedInventoryItems.Where(instance => instance.Item == item).GetTotalQuantity();

    /// <summary>The id of the item's first instance in the last lookup.</summary>
    public string? GetItemInstanceIdFromBaseItem(BaseItem? item) => CachedInventoryItems.Find(instance => instance.Item == item)?.InstanceId;

    public bool IsGearLockedForPlayer(Gear gear) => inventory?.Values.Any(instance => instance.Item == gear) != true;

    /// <summary>Loads the pictures of the player's NFTs, one after the other.</summary>
    public async FrameTask LoadAllNftSpritesInInventory()
    {
        foreach (var instance in (InventoryItemInstances ?? []).Where(instance => instance.IsNft()))
            await ImageCacheController.Instance.GetSprite(instance);
    }

    private bool HasSparksForNextLevel(Gear gear) =>
        GetGearInstance(gear) is { } instance && !gear.IsMaxLevel(instance) && gear.IsUpgradableWithExp(instance);

    private static bool IsKnownCurrency(CurrencyQuantityDetail entry)
    {
        if (entry.Currency != null)
            return true;

        log.Warn($"The wallet holds the unknown currency {entry.CurrencyId}. Skipping it.");
        return false;
    }
}
