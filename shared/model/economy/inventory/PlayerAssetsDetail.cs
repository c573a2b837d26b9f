namespace OskelShared.Package.Model.Economy;

/// <summary>Everything a player owns, as the backend sends it.</summary>
public class PlayerAssetsDetail : BaseJsonObject
{
    /// <summary>The custodial wallet that holds the player's NFT gear.</summary>
    public string? CustodialWalletAddress;

    public List<InventoryItemInstance>? InventoryItems;
    public List<CurrencyQuantityDetail>? Wallet;
    public List<CraftingRecipeDetail>? CraftingRecipes;
}
