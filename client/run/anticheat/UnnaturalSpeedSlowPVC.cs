/*
 * Drives the standing-still popup from three events: moving too slow pushes it, moving again pops
 * it, and the end of the run either turns it into the expired notice or removes it. Handlers are
 * attached in Awake and detached in OnDestroy. The view calls back into ReturnHome from its
 * button.
 */
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>Warns a player who stands still, counts down, and says so when the run is over.</summary>
public class UnnaturalSpeedSlowPVC : KelvadiPVCBehaviour<UnnaturalSpeedSlowPV>
{
    private PanelPusher homePusher = null!;
    private PanelPusher selfPusher = null!;
    private PanelPopper selfPopper = null!;
    private SoundEvent noMovementSfx = null!;
    private SoundEvent missionResumedSfx = null!;
    private SoundEvent missionEndedSfx = null!;

    public override void ViewDidAppear()
    {
        // Comes first so that the countdown is the active column, even if this view was last left
        // on the expired notice.
        View!.Initialize();
        Device.Phone.Vibrate(Vibration.Standard);
        ClientAnalyticsController.Instance.AnticheatPlayerWarned();
        WWiseHelper.PostEventWithoutCallback(noMovementSfx);
    }

    public void ReturnHome()
    {
        // The popup is on the critical stack and home on the main one, so each stack needs its own
        // call.
        selfPopper.Pop();
        homePusher.ClearAndPush();
    }

    protected override void Awake()
    {
        base.Awake();
        homePusher = SceneObject.AddPusher(StackName.Main, HomePanels.Home);
        selfPusher = SceneObject.AddPusher(StackName.Critical, RunPanels.UnnaturalSpeedSlow);
        selfPopper = SceneObject.AddPopper(StackName.Critical);
        noMovementSfx = Parts.Sound("Too_Slow");
        missionResumedSfx = Parts.Sound("Moving_Again");
        missionEndedSfx = Parts.Sound("Sent_Home");

        activeRunController.RunEnded += OnRunEnded;
        AntiCheatController.Instance.OnMovingTooSlow += MovingTooSlow;
        AntiCheatController.Instance.OnBeganMovingAgain += BeganMovingAgain;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Mirrors the subscriptions in Awake; a handler left attached would still be called after
        // this object is destroyed.
        activeRunController.RunEnded -= OnRunEnded;
        AntiCheatController.Instance.OnMovingTooSlow -= MovingTooSlow;
        AntiCheatController.Instance.OnBeganMovingAgain -= BeganMovingAgain;
    }

    /// <summary>
    /// Only pushes the panel; vibration, analytics and sound wait for ViewDidAppear.
    /// </summary>
    private void MovingTooSlow() => selfPusher.Push();

    private void BeganMovingAgain()
    {
        Device.Phone.Vibrate(Vibration.Light);
        ClientAnalyticsController.Instance.AnticheatPlayerResume();
        selfPopper.Pop();
        WWiseHelper.PostEventWithoutCallback(missionResumedSfx);
    }

    private void OnRunEnded(ActiveRun run)
    {
        // The negated pattern also matches null details, so a run without them takes this branch
        // too.
        if (activeRunController.LastRunDetails is not { RunEndReason: RunEndReason.Cheating_UnnaturalSpeedSlow })
        {
            // The warning has no button, and would cover the screens that follow the run.
            PVCHelper.Instance.CriticalStack.LoadAndThen(stack => stack.PopSpecificAsync(this).Forget());
            return;
        }

        // Needs the warning to have been pushed, so that there is a view. The popup stays open
        // until the player presses the button.
        View!.SetAsTimerExpired();
        ClientAnalyticsController.Instance.AnticheatPlayerKicked();
        Device.Phone.Vibrate(Vibration.Refusal);
        WWiseHelper.PostEventWithoutCallback(missionEndedSfx);
    }
}
