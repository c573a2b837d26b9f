using Trailvex.Client.Host;

namespace Trailvex.Client.Store;

/// <summary>Buys catalog items at the backend, which checks price, balance and stock.</summary>
public class StoreController : GameController<StoreController>
{
    /// <summary>A backend error is returned in the result, not thrown.</summary>
    public FrameTask<PlayFabResult<PurchaseItemResult>> PurchaseWithVirtualCurrency(BaseItem item) => KelvadiPlayFabAPI.ActOnce(new PurchaseItemRequest
    {
        ItemId = item.Id,
        Price = (int)item.VirtualCurrencyPrice,
        VirtualCurrency = item.VirtualCurrency!.CurrencyCode,
    }, request => KelvadiPlayFabAPI.PurchaseItem(request));
}
