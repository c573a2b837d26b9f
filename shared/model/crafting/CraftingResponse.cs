/*
 * Reports the outcome of a craft: the recipe, the item instances and currencies used up, and the
 * instances made.
 */
namespace OskelShared.Package.Model.Economy.Crafting;

public class CraftingResponse : BaseJsonObject
{
    public string? RecipeId { get; set; }
    public List<InventoryItemInstance>? ConsumedInventoryItemInstances { get; set; }
    public List<CurrencyQuantityDetail>? ConsumedCurrencies { get; set; }
    public List<InventoryItemInstance>? CraftedItemInstances { get; set; }
}
