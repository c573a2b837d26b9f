using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>The advice shown before a player's first run; home waits until it is closed.</summary>
public class PreRunTutorialPanelPVC : KelvadiPVCBehaviour<PreRunTutorialPanelPV>
{
    /// <summary>Set when the player closes the panel.</summary>
    public bool complete;

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        complete = false;
    }

    public void Close()
    {
        complete = true;
        View!.ClosePanelPopper.Pop();
    }
}
