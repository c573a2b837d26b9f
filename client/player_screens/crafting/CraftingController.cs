using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Makes things of what the player owns, and keeps the player's inventory and wallet up to date with it.</summary>
public class CraftingController : GameController<CraftingController>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(CraftingController));

    public PlayerController PlayerController = null!;
    public ToastController ToastController = null!;
    public CraftingService CraftingService = null!;
    public ToastPanelTypeAssetReference RecipeUnavailableErrorToast = null!;
    public ToastPanelTypeAssetReference InsufficientResourcesErrorToast = null!;
    public ToastPanelTypeAssetReference UnknownCraftingErrorToast = null!;

    /// <summary>What the player owns after a craft: the rest of what was used up and what was made take the place of their old states.</summary>
    public static List<InventoryItemInstance> CombineInventoryItems(
        List<InventoryItemInstance> cached, List<InventoryItemInstance> consumed, List<InventoryItemInstance> crafted)
    {
        var craftedIds = crafted.Select(instance => instance.InstanceId).ToHashSet();
        var changedIds = consumed.Select(instance => instance.InstanceId).Concat(craftedIds).ToHashSet();
        return
        [
            .. cached.Where(instance => !changedIds.Contains(instance.InstanceId)),
            .. consumed.Where(instance => IsLeft(instance) && !craftedIds.Contains(instance.InstanceId)),
            .. crafted,
        ];
    }

    /// <summary>The wallet after a craft.</summary>
    /// <param name="consumed">What is left of each currency that was spent.</param>
    public static List<CurrencyQuantityDetail> CombineCurrencies(List<CurrencyQuantityDetail>? cached, List<CurrencyQuantityDetail> consumed)
    {
        if (cached is not { Count: > 0 })
            return consumed;
        var changedIds = consumed.Select(entry => entry.CurrencyId).ToHashSet();
        return [.. cached.Where(entry => !changedIds.Contains(entry.CurrencyId)), .. consumed];
    }

    /// <summary>Gives what was made. A refusal is told in a toast and thrown.</summary>
    /// <inheritdoc cref="CraftingService.CraftItemAsync"/>
    public async FrameTask<List<InventoryItemInstance>> CraftItemAsync(
        CraftingRecipe recipe, List<InventoryItemInstance>? inputItemInstances, bool serverAutoselectInputItems)
    {
        var label = $"{recipe.Name} (ID=\"{recipe.Id}\")";
        log.Info($"Attempting to craft item(s) using recipe {label}");
        CraftingResponse response;
        try
        {
            response = await CraftingService.CraftItemAsync(recipe, inputItemInstances, serverAutoselectInputItems);
        }
        catch (RequestErrorException e)
        {
            ExplainRefusal(e);
            throw;
        }

        response.CraftedItemInstances ??= [];
        response.ConsumedInventoryItemInstances ??= [];
        response.ConsumedCurrencies ??= [];
        log.Info($"Successfully executed crafting recipe {label}");
        ReloadOrUpdateLocalPlayerCacheFromCraftingResponse(response);
        return response.CraftedItemInstances;
    }

    /// <summary>Takes over what a craft has changed.</summary>
    public void ReloadOrUpdateLocalPlayerCacheFromCraftingResponse(CraftingResponse response)
    {
        if (PlayerController.CachedLocalPlayerProfileResponse?.Assets is not { } assets)
        {
            log.Info("A refresh of the player's assets and crafting recipes will be triggered because nothing seems to be cached right now.");
            ReloadPlayerAssetsAndCraftingRecipes();
            return;
        }

        log.Info("Performing targeted update of local player's cached assets from the crafting response.");
        PlayerController.SetupInventory(new()
        {
            InventoryItems =
                CombineInventoryItems(assets.InventoryItems ?? [], response.ConsumedInventoryItemInstances ?? [], response.CraftedItemInstances ?? []),
            Wallet = CombineCurrencies(assets.Wallet, response.ConsumedCurrencies ?? []),
            CraftingRecipes = assets.CraftingRecipes,
        });
    }

    /// <summary>Asks the backend what the player owns; returns at once.</summary>
    public void ReloadPlayerAssetsAndCraftingRecipes()
    {
        PlayerController.RefreshLocalPlayerInventory().Forget();
        log.Info("Triggered reload of cached player assets.");
    }

    private static bool IsLeft(InventoryItemInstance consumed) => consumed.Item is not { Stackable: false } && consumed.Quantity is not < 1;

    private void ExplainRefusal(RequestErrorException e)
    {
        switch (e.ErrorCode)
        {
            case PlayFabErrorCode.ItemNotAffordable or PlayFabErrorCode.InsufficientFunds:
                ToastController.TryPushToast(InsufficientResourcesErrorToast);
                log.Warn($"{e.ErrorCode} Failed to craft item because player did not have the required resources.");
                ReloadPlayerAssetsAndCraftingRecipes();
                break;
            case PlayFabErrorCode.EconomyServiceUnavailable:
                ToastController.TryPushToast(RecipeUnavailableErrorToast);
                log.Warn($"{e.ErrorCode} Failed to craft because the recipe is no longer available for the player to use.");
                ReloadPlayerAssetsAndCraftingRecipes();
                break;
            default:
                ToastController.TryPushToast(UnknownCraftingErrorToast);
                log.Error($"{e.ErrorCode} Failed to craft due to an unexpected fatal error while attempting to execute the recipe.");
                break;
        }
    }
}
