/*
 * Hands the close request to the controller, which pops `ClosePanelPopper`.
 */
namespace Trailvex.Client;

public partial class PreRunTutorialPanelPV : PanelViewSelfController<PreRunTutorialPanelPVC>
{
    internal PanelPopper ClosePanelPopper = null!;

    public void ClosePanel() => controller.Close();
}
