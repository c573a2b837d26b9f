/*
 * Passes the panel's close action to its controller, which pops the view's popper.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

public partial class PreRunTutorialPanelPV : PanelViewSelfController<PreRunTutorialPanelPVC>
{
    internal PanelPopper ClosePanelPopper = null!;

    public void ClosePanel() => controller.Close();
}
