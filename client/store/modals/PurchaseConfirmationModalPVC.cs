using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Asks whether the player wants to buy an item. Whoever pushes it takes it away again.</summary>
public class PurchaseConfirmationModalPVC : KelvadiPVCModalBehaviour<PurchaseConfirmationModalPV, bool>
{
    private BaseItem baseItem = null!;

    /// <summary>To be called before the modal is pushed.</summary>
    public void SetupDetails(BaseItem baseItem) => this.baseItem = baseItem;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        View!.Setup(baseItem);
    }

    /// <summary>A modal that is taken away before it has appeared still holds the previous answer, which must not count.</summary>
    public override async FrameTask<bool> WaitForModalCompletedOrCancelled() =>
        View is { } view && await view.WaitForModalCompleteOrCancelled() && view.confirmedPurchase;
}
