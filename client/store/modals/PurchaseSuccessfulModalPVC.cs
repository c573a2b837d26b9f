using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Tells that an item was bought. Whoever pushes it takes it away again.</summary>
public class PurchaseSuccessfulModalPVC : KelvadiPVCModalBehaviour<PurchaseSuccessfulModalPV, bool>
{
    private BaseItem baseItem = null!;

    /// <summary>To be called before the modal is pushed.</summary>
    public void SetupDetails(BaseItem baseItem) => this.baseItem = baseItem;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        View!.Setup(baseItem);
    }

    /// <summary>Always true.</summary>
    public override async FrameTask<bool> WaitForModalCompletedOrCancelled()
    {
        if (View is { } view)
            await view.WaitForModalCompleteOrCancelled();
        return true;
    }
}
