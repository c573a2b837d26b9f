using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Asks whether the player wants to buy an item. The caller pops it.</summary>
public class PurchaseConfirmationModalPVC : KelvadiPVCModalBehaviour<PurchaseConfirmationModalPV, bool>
{
    private BaseItem baseItem = null!;

    /// <summary>Call before each push.</summary>
    public void SetupDetails(BaseItem baseItem) => this.baseItem = baseItem;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        View!.Setup(baseItem);
    }

    /// <summary>True only if the player confirmed this time: a modal that is popped before it appears still holds the previous answer.</summary>
    public override async FrameTask<bool> WaitForModalCompletedOrCancelled() =>
        View is { } view && await view.WaitForModalCompleteOrCancelled() && view.confirmedPurchase;
}
