/*
 * Hands the chosen variant to the view and turns the closing of the modal into a result and a
 * pace. SetupDetails has to be called before the view appears, because ViewWillAppear copies the
 * two flags. The caller then awaits the pair, and gets the pace from the slider even after a
 * cancel.
 */
using Trailvex.Client.Services;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Lets the player enter the baseline pace. The caller saves the pace and pops the modal.</summary>
public class ManualPaceConfigurationPVC
    : KelvadiPVCModalBehaviour<ManualPaceConfigurationPV, (ManualPaceConfigurationPVC.EManualPaceConfigurationResult, PaceValue)>
{
    private bool isFtueModal;
    private bool isLobbyModal;

    /// <summary>Chooses the variant that appears next.</summary>
    public void SetupDetails(bool isFtue, bool isLobby) => (isFtueModal, isLobbyModal) = (isFtue, isLobby);

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        (View!.IsFtueModal, View.IsLobbyModal) = (isFtueModal, isLobbyModal);
        // Must follow the flags, which decide the gauge and slider that Prepare shows.
        View.Prepare();
    }

    public override async FrameTask<(EManualPaceConfigurationResult, PaceValue)> WaitForModalCompletedOrCancelled()
    {
        var view = View!;
        var completed = await view.WaitForModalCompleteOrCancelled();
        var pace = view.CurrentPaceValue;
        Report(completed, view, pace);
        // LastResult can still hold a button from an earlier showing, so it counts only when the
        // modal was completed. A modal accepted once and later dismissed gives Cancelled, not
        // Accept.
        return (completed ? view.LastResult : EManualPaceConfigurationResult.Cancelled, pace);
    }

    private static void Report(bool completed, ManualPaceConfigurationPV view, PaceValue pace)
    {
        var analytics = ClientAnalyticsController.Instance;
        if (!completed)
            analytics.ClosePaceSettingPanelNoLockin();
        else if (pace == view.DefaultBaselineAsPaceValue)
            analytics.ClosePaceSettingsDefault();
        else
            analytics.ClosePaceSettings(pace.KilometersPerHour);
        if (view.LastResult == EManualPaceConfigurationResult.AcceptAndTest)
            analytics.TestPaceSettings(pace.KilometersPerHour);
    }

    public enum EManualPaceConfigurationResult
    {
        None = 0,
        Accept = 1,
        AcceptAndTest = 2,
        Cancelled = 3,
    }
}
