/*
 * Reads typed values from the string data of owned items and works out how far gear has
 * progressed. The readers for level, rarity, NFT, experience and progress come in pairs: the form
 * for an instance passes its data on to the form for a dictionary, which holds the rule. Level,
 * rarity and the NFT mark all go through GetCustomValueOrDefault. Experience isn't in the data but
 * is counted from the player's inventory, so progress needs both.
 */
namespace OskelShared.Package.Model.Economy;

/// <summary>Reads the data of owned items.</summary>
public static class InventoryItemInstanceExtensions
{
    /// <summary>
    /// Null data, a missing key and text that is no whole number all give the default. Example with
    /// default 1: "7" gives 7, "7.5" gives 1.
    /// </summary>
    public static int GetCustomValueOrDefault(this IReadOnlyDictionary<string, string>? data, string key, int defaultValue) =>
        data != null && int.TryParse(data.GetValueOrDefault(key), out var number) ? number : defaultValue;

    /// <summary>
    /// The type of the default picks between this overload and the one for numbers.
    /// </summary>
    public static bool GetCustomValueOrDefault(this IReadOnlyDictionary<string, string>? data, string key, bool defaultValue) =>
        data != null && bool.TryParse(data.GetValueOrDefault(key), out var flag) ? flag : defaultValue;

    /// <summary>
    /// A null instance is passed on as null data and so counts as level 1.
    /// </summary>
    public static int GetGearLevelOrOne(this InventoryItemInstance? instance) => GetGearLevelOrOne(instance?.Data);
    public static int GetGearLevelOrOne(this IReadOnlyDictionary<string, string>? data) =>
        data.GetCustomValueOrDefault(InventoryItemInstance.GearLevelKey, 1);

    public static int GetItemRarityOrZero(this InventoryItemInstance? instance) => GetItemRarityOrZero(instance?.Data);
    public static int GetItemRarityOrZero(this IReadOnlyDictionary<string, string>? data) =>
        data.GetCustomValueOrDefault(InventoryItemInstance.RarityKey, 0);

    /// <summary>
    /// Only a stored value that parses as true counts, so a null instance or a missing mark gives
    /// false.
    /// </summary>
    public static bool IsNft(this InventoryItemInstance? instance) => IsNftOrFalse(instance?.Data);
    public static bool IsNftOrFalse(this IReadOnlyDictionary<string, string>? data) =>
        data.GetCustomValueOrDefault(InventoryItemInstance.IsNftItemKey, false);

    /// <summary>Null unless the item is marked as an NFT.</summary>
    public static GearNftDetails? GetGearNftDetails(this InventoryItemInstance? instance) => GetGearNftDetails(instance?.Data);

    /// <inheritdoc cref="GetGearNftDetails(InventoryItemInstance?)"/>
    public static GearNftDetails? GetGearNftDetails(this IReadOnlyDictionary<string, string>? data) =>
        data.IsNftOrFalse() ? GearNftDetails.FromDictionary(data!) : null;

    /// <summary>The total quantity; an instance without a count counts as one.</summary>
    public static int GetTotalQuantity(this IEnumerable<InventoryItemInstance> instances) => instances.Sum(instance => instance.Quantity ?? 1);

    /// <summary>The gear's experience: the number of its sparks that the player has.</summary>
    public static int GetGearExpOrZero(this InventoryItemInstance instance, IPlayerInventory inventory) =>
        GetGearExpOrZero((Gear)instance.Item!, instance.Data, inventory);

    /// <inheritdoc cref="GetGearExpOrZero(InventoryItemInstance, IPlayerInventory)"/>
    public static int GetGearExpOrZero(this Gear gear, IReadOnlyDictionary<string, string>? data, IPlayerInventory inventory) =>
        gear.SparksItem is { } sparks ? inventory.GetItemInstances(sparks).GetTotalQuantity() : 0;

    /// <summary>How far the gear is on its way to the next level, from 0 to 1 and beyond.</summary>
    public static float GetGearLevelUpProgress(this InventoryItemInstance instance, IPlayerInventory inventory) =>
        GetGearLevelUpProgress(instance.Item as Gear, instance.Data, inventory);

    /// <inheritdoc cref="GetGearLevelUpProgress(InventoryItemInstance, IPlayerInventory)"/>
    public static float GetGearLevelUpProgress(this Gear? gear, IReadOnlyDictionary<string, string>? data, IPlayerInventory inventory)
    {
        // Also covers a null gear, which the form for an instance passes on when its item is no
        // gear.
        if (gear?.GearLevels is not { Count: > 0 } levels)
            return 0;

        var level = data.GetGearLevelOrOne();
        // Level n uses entry n - 1, the experience that leads to the next level. Example with
        // three entries, the first at 40 points: level 1 with 30 sparks gives 30 / 40 = 0.75, and
        // level 4 is past the table and gives 0. The cast to float keeps the fraction.
        return level > levels.Count ? 0 : (float)gear.GetGearExpOrZero(data, inventory) / levels[level - 1].ExperiencePoints;
    }
}
