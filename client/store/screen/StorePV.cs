using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>The player's coins, and sections of cards that each sell one item.</summary>
public partial class StorePV : PanelViewSelfController<StorePVC>
{
    internal CurrencyMeter coinsMeter = null!;

    /// <summary>Disabled during a purchase.</summary>
    internal Button[] NavButtons = [];

    internal StoreSection[] storeSections = [];

    public bool IsPurchasingSomething { get; private set; }

    public void BackButtonPressed() => controller.ExitPanel().Forget();

    public void InitializeSections()
    {
        foreach (var section in storeSections)
            section.Initialize(controller);
    }

    /// <summary>True when the item was bought; false at once while another purchase runs.</summary>
    public async FrameTask<bool> InternalPurchaseAsync(BaseItem item)
    {
        if (IsPurchasingSomething)
            return false;
        SetPurchasing(true);
        try
        {
            return await controller.PurchaseItemAsync(item);
        }
        finally
        {
            SetPurchasing(false);
        }
    }

    private void SetPurchasing(bool isPurchasing)
    {
        IsPurchasingSomething = isPurchasing;
        foreach (var button in NavButtons)
            button.Interactable = !isPurchasing;
    }
}
