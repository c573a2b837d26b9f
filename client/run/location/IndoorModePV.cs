/*
 * Passes the popup's clicks to its controller, counting a start in analytics first, and keeps the
 * popper that closes the popup.
 */
using Trailvex.Client.Services;
using Trailvex.Client.UI;

namespace Trailvex.Client.Run;

public partial class IndoorModePV : PanelViewSelfController<IndoorModePVC>
{
    internal PanelPopper ClosePanelPopper = null!;

    public void StartIndoorMission()
    {
        ClientAnalyticsController.Instance.StartIndoorTest();
        controller.StartIndoorMission();
    }

    public void ChangePace() => controller.OpenManualCalibrationModal();
}
