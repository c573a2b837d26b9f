/*
 * Measures the seconds between a pace that the user indicates and the tracker's change to that
 * pace. UserHeldSpeed starts the press timer, Update turns a long enough press into paceToMonitor
 * and starts the lag timer, and OnPacePhaseChanged stops that timer on a match and adds the lag to
 * the totals of the run summary. A release before the hold time cancels the press, while a later
 * one leaves the monitoring in place.
 */
namespace Trailvex.Client.Run;

// Users hold a button for the pace that they think they have, and the log tells how long the tracker took to agree.
public partial class SpeedLogController
{
    private int previousIndicatedPace = NoButton;
    private RunPace? paceToMonitor;
    private Timer? buttonPressTimer;
    private Timer? paceChangeTimer;

    /// <summary>Seconds until a held button counts.</summary>
    public float ButtonPressTime
    {
        get => buttonPressTime;
        set => buttonPressTime = value;
    }

    /// <param name="speed">0 is slow, 1 normal, 2 fast.</param>
    public void UserHeldSpeed(int speed)
    {
        if (speed == previousIndicatedPace)
            return;
        previousIndicatedPace = speed;
        buttonPressTimer = new(true);
    }

    public void UserReleasedSpeed(int speed)
    {
        if (speed != previousIndicatedPace)
            return;
        buttonPressTimer?.Stop();
        previousIndicatedPace = NoButton;
    }

    public void Update()
    {
        paceChangeTimer?.Tick();
        if (previousIndicatedPace == NoButton || buttonPressTimer is not { IsRunningTimer: true } held || held.Time >= buttonPressTime)
            return;
        if (held.Tick().Time < buttonPressTime)
            return;

        // Other numbers give null, which equals no pace, so OnPacePhaseChanged finds no match for
        // them.
        paceToMonitor = previousIndicatedPace switch
        {
            0 => RunPace.Slow,
            1 => RunPace.Normal,
            2 => RunPace.Fast,
            _ => null,
        };
        Log(
            $"event: userIndicatedPace;initiatedBy: SpeedLogController;indicatedPace: {paceToMonitor};timestamp: {Now}",
            ControlledLogTypes.UserInitiatedLogging);
        // With the press timer stopped, the first check returns in later frames, so one press is
        // logged once however long it lasts.
        held.Stop();
        paceChangeTimer = new(true);
    }

    private void OnPacePhaseChanged(RunPace newPace)
    {
        Log($"Event: paceReporterPaceChanged;initiatedBy: PacePhaseController;pace: {newPace};timestamp: {Now}", ControlledLogTypes.Speedometer);
        if (paceToMonitor != newPace)
            return;

        paceToMonitor = null;
        // Not null here, since Update sets paceToMonitor and creates this timer in the same call.
        var lag = paceChangeTimer!.Time;
        Log(
            $"Event: userIndicatedPaceMatched;initiatedBy: SpeedLogController;pace: {newPace};timestamp: {Now};lagSeconds: {lag}",
            ControlledLogTypes.UserInitiatedLogging);
        timeToPaceMatch += lag;
        pacesMatched++;
        paceChangeTimer.Stop();
    }
}
