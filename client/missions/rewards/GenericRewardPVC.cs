using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>Base of the controllers that show one reward. True when the player went on; whoever pushes one takes it away again.</summary>
public abstract class GenericRewardPVC<Tpv> : KelvadiPVCModalBehaviour<Tpv, bool> where Tpv : PanelViewBase, IModalPanelView
{
    /// <summary>Gathers what the view has to show.</summary>
    protected abstract FrameTask Fill(Tpv view);

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        await Fill(View!);
    }

    public override FrameTask<bool> WaitForModalCompletedOrCancelled() => View!.WaitForModalCompleteOrCancelled();
}
