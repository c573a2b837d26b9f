/*
 * Draws a store card from its item and starts the purchase when it is tapped. Initialize runs on
 * each redraw of the store: it keeps the panel for later taps and starts SetUI, which loads the
 * sprites and then writes stock, texts and colours. A tap goes through OnSelected to the store
 * view's purchase and ends in another SetUI.
 */
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>A card that sells one item: its picture, name, price and the player's remaining stock.</summary>
public partial class StoreItem : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(StoreItem));

    internal BaseItem item = null!;
    internal bool onSale;

    private Image mainImage = null!;
    private Label headerText = null!;
    private Label priceText = null!;
    private FigmaSwatch activeSwatch = null!;
    private FigmaSwatch disabledSwatch = null!;
    private FigmaSwatch darkGraySwatch = null!;
    private Image priceImage = null!;
    private Image stockLimitBadge = null!;
    private Label stockLimitText = null!;
    private SceneObject saleDisplay = null!;
    /// <summary>
    /// Its active state doubles as the sold-out flag: ShowStock sets it, and SetUI and OnSelected
    /// read it.
    /// </summary>
    private SceneObject soldOutOverlay = null!;
    private ToastPanelType outOfStockToast = null!;
    private StorePVC storePanel = null!;

    public void Initialize(StorePVC storePanel)
    {
        this.storePanel = storePanel;
        SetUI().Forget();
    }

    public async FrameTask SetUI()
    {
        var (icon, picture) = await FrameTask.WhenAll(item.SpriteAssetReference.LoadIfAny(), item.ImageReference.LoadIfAny());
        // The card can be destroyed while the sprites load, and its parts must not be touched
        // after that.
        if (!this.Exists())
            return;
        if (!item.IsBuyableWithVirtualCurrency)
        {
            log.Error($"The store shows {item.DisplayName}, which cannot be bought.");
            return;
        }

        // A limit of 0 means unlimited stock, so the sold-out layer is left alone and the badge is
        // hidden.
        if (item.StockLimit != 0)
            ShowStock(PlayerCustomDataController.Instance.StorePurchaseHistory.RemainingStockOf(item));
        stockLimitBadge.SceneObject.SetActive(item.StockLimit != 0);
        // Must follow ShowStock, which decides whether the sold-out layer hides the sale tag.
        saleDisplay.SetActive(onSale && !soldOutOverlay.ActiveSelf);

        var currencyIcon = await item.VirtualCurrency!.SpriteAssetReference.LoadIfAny();
        headerText.ShowWithIcon(item.DisplayName ?? "", icon);
        mainImage.Sprite = picture;
        priceText.ShowWithIcon($"{item.VirtualCurrencyPrice}", currencyIcon);
        // Having exactly the price is enough: 50 coins for a price of 50 gives the active colour,
        // 49 the disabled one. The card can still be tapped, and the purchase flow then reports
        // the shortage.
        priceImage.Color = PlayerController.Instance.Coins < item.VirtualCurrencyPrice ? disabledSwatch : activeSwatch;
    }

    public async FrameTask OnSelected()
    {
        if (soldOutOverlay.ActiveSelf)
        {
            ToastController.Instance.TryPushToast(outOfStockToast);
            return;
        }

        await storePanel.View!.InternalPurchaseAsync(item);
        // Redraws whatever the outcome, since even a refused purchase can change the recorded
        // stock.
        await SetUI();
    }

    private void ShowStock(int remaining)
    {
        stockLimitText.Text = $"{remaining}/{item.StockLimit}";
        stockLimitText.Color = remaining > 0 ? darkGraySwatch : disabledSwatch;
        stockLimitBadge.Color = remaining > 0 ? activeSwatch : darkGraySwatch;
        soldOutOverlay.SetActive(remaining == 0);
    }
}
