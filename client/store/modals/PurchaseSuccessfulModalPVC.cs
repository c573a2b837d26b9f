using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Shows that an item was bought. The caller pops it.</summary>
public class PurchaseSuccessfulModalPVC : KelvadiPVCModalBehaviour<PurchaseSuccessfulModalPV, bool>
{
    private BaseItem baseItem = null!;

    /// <summary>Call before each push.</summary>
    public void SetupDetails(BaseItem baseItem) => this.baseItem = baseItem;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        View!.Setup(baseItem);
    }

    /// <summary>Waits until the modal is closed. Always returns true.</summary>
    public override async FrameTask<bool> WaitForModalCompletedOrCancelled()
    {
        if (View is { } view)
            await view.WaitForModalCompleteOrCancelled();
        return true;
    }
}
