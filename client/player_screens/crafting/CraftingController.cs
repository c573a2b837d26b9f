/*
 * Runs a craft through the service and brings the local player's cached assets in line with the
 * response. After a successful call it fills in missing lists, marks the quests as dirty, and then
 * either merges the response into the cached inventory and wallet or, with no cached assets,
 * starts a reload. A failed request leaves the cache unmerged: the error code picks a toast and
 * the exception goes on to the caller. The two Combine methods are pure list merges that build on
 * instance and currency ids.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Crafts items and applies the result to the cached inventory and wallet.</summary>
public class CraftingController : GameController<CraftingController>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(CraftingController));

    public PlayerController PlayerController = null!;
    public ToastController ToastController = null!;
    public CraftingService CraftingService = null!;
    public ToastPanelTypeAssetReference RecipeUnavailableErrorToast = null!;
    public ToastPanelTypeAssetReference InsufficientResourcesErrorToast = null!;
    public ToastPanelTypeAssetReference UnknownCraftingErrorToast = null!;

    /// <summary>The inventory after a craft: consumed instances are updated or removed, crafted ones added or replaced.</summary>
    public static List<InventoryItemInstance> CombineInventoryItems(
        List<InventoryItemInstance> cached, List<InventoryItemInstance> consumed, List<InventoryItemInstance> crafted)
    {
        var craftedIds = crafted.Select(instance => instance.InstanceId).ToHashSet();
        // An id in either response list replaces the cached entry, so the old copy must be dropped
        // before the new one is added.
        var changedIds = consumed.Select(instance => instance.InstanceId).Concat(craftedIds).ToHashSet();
        // Cached A x5 and B x1, with A consumed down to 3 and C crafted, gives B x1, A x3, C. An
        // instance both consumed and crafted appears once, in its crafted form.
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
        // Consumed entries hold the remaining balance, so they replace and are not subtracted:
        // cached 100 coins and 5 gems with a consumed entry of 70 coins gives 5 gems and 70 coins.
        var changedIds = consumed.Select(entry => entry.CurrencyId).ToHashSet();
        return [.. cached.Where(entry => !changedIds.Contains(entry.CurrencyId)), .. consumed];
    }

    /// <summary>Crafts and returns the crafted instances. A request error is shown in a toast and rethrown.</summary>
    /// <inheritdoc cref="CraftingService.CraftItemAsync"/>
    public async FrameTask<List<InventoryItemInstance>> CraftItemAsync(
        CraftingRecipe recipe, List<InventoryItemInstance>? inputItemInstances, bool serverAutoselectInputItems)
    {
        var label = $"{recipe.Name} (ID=\"{recipe.Id}\")";
        log.Info($"Attempting to craft item(s) using recipe {label}");
        CraftingResponse response;
        try
        {
            // Only a RequestErrorException leads to a toast; other exceptions pass straight to the
            // caller.
            response = await CraftingService.CraftItemAsync(recipe, inputItemInstances, serverAutoselectInputItems);
        }
        catch (RequestErrorException e)
        {
            HandleCraftError(e);
            throw;
        }

        // Missing lists become empty ones, so the caller gets a list even when nothing was
        // crafted.
        response.CraftedItemInstances ??= [];
        response.ConsumedInventoryItemInstances ??= [];
        response.ConsumedCurrencies ??= [];
        log.Info($"Successfully executed crafting recipe {label}");
        QuestController.Instance.DidPlayerActionDirtiedQuests = true;
        // A merge is applied before the caller resumes, but a reload only starts here and may
        // finish later.
        ReloadOrUpdateLocalPlayerCacheFromCraftingResponse(response);
        return response.CraftedItemInstances;
    }

    /// <summary>Applies a craft to the cached inventory and wallet, or reloads them when nothing is cached.</summary>
    public void ReloadOrUpdateLocalPlayerCacheFromCraftingResponse(CraftingResponse response)
    {
        // A merge needs a full base to work on. Merging into nothing would leave an inventory of
        // just the items this craft touched.
        if (PlayerController.CachedLocalPlayerProfileResponse?.Assets is not { } assets)
        {
            log.Info("A refresh of the player's assets and crafting recipes will be triggered because nothing seems to be cached right now.");
            ReloadPlayerAssetsAndCraftingRecipes();
            return;
        }

        log.Info("Performing targeted update of local player's cached assets from the crafting response.");
        // The recipes are carried over from the cache because the merge covers only items and
        // currencies.
        PlayerController.SetupInventory(new()
        {
            InventoryItems =
                CombineInventoryItems(assets.InventoryItems ?? [], response.ConsumedInventoryItemInstances ?? [], response.CraftedItemInstances ?? []),
            Wallet = CombineCurrencies(assets.Wallet, response.ConsumedCurrencies ?? []),
            CraftingRecipes = assets.CraftingRecipes,
        });
    }

    /// <summary>Refreshes the inventory from the backend in the background.</summary>
    public void ReloadPlayerAssetsAndCraftingRecipes()
    {
        // Not awaited, so the cache may still hold the old assets when this returns.
        PlayerController.RefreshLocalPlayerInventory().Forget();
        log.Info("Triggered reload of cached player assets.");
    }

    /// <summary>
    /// A non-stackable instance is used up whatever its quantity says; others are gone once the
    /// quantity falls below 1. An instance without item data is judged by quantity alone.
    /// </summary>
    private static bool IsLeft(InventoryItemInstance consumed) => consumed.Item is not { Stackable: false } && consumed.Quantity is not < 1;

    private void HandleCraftError(RequestErrorException e)
    {
        switch (e.ErrorCode)
        {
            // The backend's refusal suggests that the cached amounts are out of step, so they are
            // reloaded.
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
            // Other codes say nothing about the cached assets, so no reload is started.
            default:
                ToastController.TryPushToast(UnknownCraftingErrorToast);
                log.Error($"{e.ErrorCode} Failed to craft due to an unexpected fatal error while attempting to execute the recipe.");
                break;
        }
    }
}
