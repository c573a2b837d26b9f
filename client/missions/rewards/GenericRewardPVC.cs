using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>Base of the controllers that show one reward. The answer is true when the player continued; the pusher pops the page.</summary>
public abstract class GenericRewardPVC<Tpv> : KelvadiPVCModalBehaviour<Tpv, bool> where Tpv : PanelViewBase, IModalPanelView
{
    /// <summary>Each push shows the pages below it again, and those must not repeat their sound and count-up.</summary>
    private bool needsFill = true;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        if (!needsFill)
            return;
        needsFill = false;
        await Fill(View!);
    }

    public override void ViewWillDisappear() => needsFill = true;

    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();

    /// <summary>Fills the view with the reward's data.</summary>
    protected abstract FrameTask Fill(Tpv view);

    /// <summary>Stores an input, so that the next show fills the view again.</summary>
    protected void SetInput<T>(ref T input, T value) => (input, needsFill) = (value, true);
}
