namespace Trailvex.Client;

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
