/*
 * Takes an item through stock check, confirmation, payment and result, and keeps the local coins
 * and purchase history in step with the backend. StorePV enters at PurchaseItemAsync and lets one
 * purchase run at a time. DisambiguatePurchaseType asks the player and PurchaseWithVirtualCurrency
 * pays; each awaits its modals, so a result travels back only after the player has closed them.
 * The history is written for items with a stock limit, and the cards read their remaining stock
 * from it.
 */
using Newtonsoft.Json;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

// The purchase flow, from the tap on a card to the result modal. Each step returns whether the item was bought.
public partial class StorePVC
{
    private const string PurchaseFailed = "Purchase Failed";

    internal StoreController StoreController = Assets.Get<StoreController>("controllers/StoreController");
    internal PanelTypeAssetReference ErrorModalPanel = new(WidgetPanels.ThreeButtonPopup);
    internal PanelTypeAssetReference SuccessfulPurchasePanel = new(StorePanels.PurchaseSuccessful);
    internal PanelTypeAssetReference ConfirmPurchasePanel = new(StorePanels.PurchaseConfirmation);

    /// <summary>Enforces the item's stock limit, and records the purchase once the player has closed the success modal.</summary>
    public async FrameTask<bool> PurchaseItemAsync(BaseItem item)
    {
        // A limit of 0 means unlimited, so such a purchase is neither checked against the history
        // nor recorded in it.
        if (item.StockLimit == 0)
            return await DisambiguatePurchaseType(item);

        var history = playerCustomDataController.StorePurchaseHistory ??= [];
        // A sold-out card answers a tap with a toast and never gets here, which is why this case
        // is logged as an error and shows no modal.
        if (history.RemainingStockOf(item) == 0)
        {
            log.Error($"User attempted to purchase: {item.DisplayName} while at the item's stock limit! "
                + "This should not be possible and is a strong indication of a user attempting to bypass the item's stock limit.");
            return false;
        }

        if (!await DisambiguatePurchaseType(item))
            return false;
        // Adds one to the recorded count: after 1 earlier purchase, 2 is saved.
        SavePurchases(item, history.PurchasesOf(item) + 1);
        return true;
    }

    public async FrameTask<bool> DisambiguatePurchaseType(BaseItem item)
    {
        // When the player cancels, the second call is skipped and the result is false, with no
        // error modal.
        if (item.IsBuyableWithVirtualCurrency)
            return await DisplayPurchaseConfirmationModal(item) && await PurchaseWithVirtualCurrency(item);
        await DisplayPurchaseHadUnexpectedErrorModal();
        return false;
    }

    /// <summary>Compares the price with the player's coins, whatever its currency: the store sells for coins only.</summary>
    public async FrameTask<bool> PurchaseWithVirtualCurrency(BaseItem item)
    {
        // Uses the local balance, so a purchase that is too dear sends no request to the backend.
        // A balance equal to the price passes.
        if (playerController.Coins < item.VirtualCurrencyPrice)
        {
            await DisplayNotEnoughCurrencyErrorModal(item.VirtualCurrency!);
            return false;
        }

        var result = await pvcHelper.CoverUntil(StoreController.PurchaseWithVirtualCurrency(item));
        // Lowers the local balance before the redraw below, whose first pass comes ahead of the
        // backend's figures and would otherwise show the old amount.
        if (result.Error == null)
            playerController.Spend(item.VirtualCurrency!, (int)item.VirtualCurrencyPrice);
        // Not awaited, so the result modal does not wait for the refresh. It also runs after a
        // failure, when the local figures may be out of date.
        UpdateDisplayedCurrencyAmount(refresh: true).Forget();
        if (!result.TrySuccess(out _, out var error))
        {
            // Saving the limit itself as the count, such as 3 of 3, leaves no stock, and the card
            // shows as sold out on its next redraw. Returning false keeps PurchaseItemAsync from
            // adding one more to it.
            if (error.Error == PlayFabErrorCode.ItemSoldOut)
            {
                // An earlier purchase was not recorded: the game was closed before its success modal.
                SavePurchases(item, item.StockLimit);
                await DisplayPurchaseErrorModal("Sold out", "You have bought all there was.");
                return false;
            }

            log.Error(error.ToString());
            await DisplayPurchaseHadUnexpectedErrorModal();
            return false;
        }

        await DisplayPurchaseSuccessfulModal(item);
        return true;
    }

    /// <summary>
    /// Replaces the item's entry, so count is the new total and not an increase. It must fit a
    /// ushort, 0 to 65535.
    /// </summary>
    private void SavePurchases(BaseItem item, int count)
    {
        var history = playerCustomDataController.StorePurchaseHistory ??= [];
        history[item.Id!] = new((ushort)count, item.StockResetVersion);
        // Sends the whole history, not just this entry, under the property's own name, so renaming
        // the property changes the key of the stored data. The local history is already up to
        // date, so callers need not wait.
        playerCustomDataController.UpdateUserData(nameof(playerCustomDataController.StorePurchaseHistory), JsonConvert.SerializeObject(history)).Forget();
    }

    /// <summary>True when the player confirms.</summary>
    public async FrameTask<bool> DisplayPurchaseConfirmationModal(BaseItem baseItem) =>
        await pvcHelper.PushMainModal<PurchaseConfirmationModalPVC, PurchaseConfirmationModalPV, bool>(
            ConfirmPurchasePanel, modal => modal.SetupDetails(baseItem)) is (true, true);

    /// <summary>
    /// The modal's result is dropped: the purchase is already made, and closing the modal is all
    /// that is awaited.
    /// </summary>
    public async FrameTask DisplayPurchaseSuccessfulModal(BaseItem baseItem) =>
        await pvcHelper.PushMainModal<PurchaseSuccessfulModalPVC, PurchaseSuccessfulModalPV, bool>(
            SuccessfulPurchasePanel, modal => modal.SetupDetails(baseItem));

    public async FrameTask DisplayPurchaseErrorModal(string headerText, string errorMessage) =>
        await pvcHelper.PushMainModal<GenericThreeButtonModalPopupPVC, GenericThreeButtonModalPopupPV, EGenericThreeButtonModalResult>(
            ErrorModalPanel,
            popup => popup.SetupQuestion(
                headerText,
                errorMessage,
                null,
                new("Back To Shop", EGenericThreeButtonModalResult.Button1)));

    /// <summary>
    /// Builds the plural by adding an "s", so the display name must be singular: "Coin" gives "Not
    /// enough coins!".
    /// </summary>
    public FrameTask DisplayNotEnoughCurrencyErrorModal(VirtualCurrency currency) =>
        DisplayPurchaseErrorModal(PurchaseFailed, $"Not enough {currency.DisplayName?.ToLowerInvariant()}s!");

    public FrameTask DisplayPurchaseHadUnexpectedErrorModal() =>
        DisplayPurchaseErrorModal(PurchaseFailed, "There was an error completing your purchase.\nPlease try again.");
}
