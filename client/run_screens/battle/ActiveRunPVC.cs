using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>Base of the controllers of a run's screens: refreshes time, speed and distance, and opens the pause screen.</summary>
[SuppressMessage("Design", "CA1001", Justification = "The token source is disposed when the header stops updating.")]
public abstract class ActiveRunPVC<T> : PanelViewControllerBehaviour<T> where T : ActiveRunPV
{
    private const int RefreshMilliseconds = 500;

    protected PanelPusher pausePanelPusher = null!;
    protected ActiveRunController activeRunController = null!;
    private CancellationTokenSource? updateCancelationTokenSource;

    public override FrameTask ViewWillAppear()
    {
        View!.StepsModeBanner?.Alpha = PlayerCustomDataController.Instance.EnableIndoorMode ? 1 : 0;
        return base.ViewWillAppear();
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        if (View!.StepsModeBanner is { } banner)
            (banner.Interactable, banner.BlocksRaycasts, banner.Alpha) = (false, false, 0);
        StopHeader();
        updateCancelationTokenSource = new();
        UpdateHeaderDisplay(updateCancelationTokenSource.Token).Forget();
    }

    public override void ViewDidDisappear()
    {
        base.ViewDidDisappear();
        StopHeader();
    }

    /// <summary>Opens the pause screen. The run's clock keeps going.</summary>
    public void PauseRun()
    {
        if (!activeRunController.IsRunning)
            return; // the run has ended, but this screen stays until the next one has loaded
        activeRunController.PauseRun();
        pausePanelPusher.Push();
    }

    /// <summary>Refreshes time, speed and distance until it is cancelled, the view unloads or the run ends.</summary>
    protected virtual async FrameTask UpdateHeaderDisplay(CancellationToken cancellationToken)
    {
        while (IsViewLoaded && activeRunController is { IsRunning: true, CurrentRun: { } run } && !cancellationToken.IsCancellationRequested)
        {
            ShowHeader(View!, run);
            await FrameTask.Delay(RefreshMilliseconds, token: cancellationToken);
        }
    }

    protected override void OnEnable() => activeRunController = ActiveRunController.Instance;

    private void ShowHeader(ActiveRunPV view, ActiveRun run)
    {
        var gauge = new DistanceGauge(run.Speedometer);
        view.CurrentSpeed?.Text = PlayerCustomDataController.Instance.EnableIndoorMode
            ? $"{activeRunController.GetStepsPerMinute(run.Speedometer.DisplaySpeed)} SPM"
            : gauge.DisplayPaceWithQuotes;
        view.Distance?.Text = gauge.DistanceWithSuffix;
        view.Time?.Text = run.TimeElapsed.ToString(@"h\:mm\:ss");
    }

    private void StopHeader()
    {
        updateCancelationTokenSource?.Cancel();
        updateCancelationTokenSource?.Dispose();
        updateCancelationTokenSource = null;
    }
}
