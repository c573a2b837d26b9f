namespace Trailvex.Client;

/// <summary>Lets the player type the baseline pace.</summary>
public partial class ManualPaceConfigurationPVC
    : KelvadiPVCModalBehaviour<ManualPaceConfigurationPV, (ManualPaceConfigurationPVC.EManualPaceConfigurationResult, PaceValue)>
{
    private bool isFtueModal;
    private bool isLobbyModal;

    /// <summary>Chooses the variant that appears next.</summary>
    public void SetupDetails(bool isFtue, bool isLobby) => (isFtueModal, isLobbyModal) = (isFtue, isLobby);

    public override async FrameTask<(EManualPaceConfigurationResult, PaceValue)> WaitForModalCompletedOrCancelled()
    {
        var view = View!;
        return await view.WaitForModalCompleteOrCancelled() ? view.LastResult : (EManualPaceConfigurationResult.Cancelled, default);
    }

    public enum EManualPaceConfigurationResult
    {
        None = 0,
        Accept = 1,
        AcceptAndTest = 2,
        Cancelled = 3,
    }
}
