using RaduruvUvava.NativeStepTracking;
using Trailvex.Client.Events;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Services;

/// <summary>Asks for the player's consent to notifications and to step counting, and remembers the answers.</summary>
public class PermissionsRequestPVC : KelvadiPVCBehaviour<PermissionsRequestPV>
{
    /// <summary>Up to this Android API level steps are counted without asking.</summary>
    private const int LastLevelWithoutMotionPermission = 28;

    /// <summary>The panel is closed or closing; the home screen waits for it.</summary>
    public bool complete;

    /// <summary>Before the transition, so that no answered question shows during it and a Close during it is not forgotten.</summary>
    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        complete = false;
        View!.ConfirmMessagePush.SceneObject.SetActive(false);
        View.ConfirmMessageSpatial.SceneObject.SetActive(false);
        View.PushNotificationPrompts.SetActive(!OskelPlayerPrefs.PushNotificationConfirmation);
        var asksForMotion = !OskelPlayerPrefs.SpatialNotificationConfirmation && StepCounterController.GetAndroidSDKLevel() > LastLevelWithoutMotionPermission;
        View.SpatialNotificationPrompts.SetActive(asksForMotion);
        View.SpatialSection.SetActive(asksForMotion);
    }

    public void RequestPushNotification() => RequestPushNotificationAuthorization_Android().Forget();

    public async FrameTask RequestPushNotificationAuthorization_Android()
    {
        localNotificationController.RequestPushNotificationsPermission();
        PushNotificationController.Instance.RequestPushNotificationsPermission();
        View!.ConfirmMessagePush.SceneObject.SetActive(true);
        View.ConfirmMessagePush.Text = "Note: Go to your phone <b>Settings</b> to change Push Notifications settings.";
        OskelPlayerPrefs.PushNotificationConfirmation = true;
        View.PushNotificationPrompts.SetActive(false);
        if (OskelPlayerPrefs.SpatialNotificationConfirmation)
            DontShowAgain();
        await FrameTask.NextFrame();
    }

    /// <summary>Asks for motion tracking. The panel stays open afterwards.</summary>
    public async FrameTask RequestSpatialAudio()
    {
        await StepCounterController.RequestActivityPermission();
        NativeStepTrackingController.TryInitialize();
        OskelPlayerPrefs.SpatialNotificationConfirmation = true;
        if (!View.Exists())
            return;

        View.ConfirmMessageSpatial.SceneObject.SetActive(true);
        View.SpatialNotificationPrompts.SetActive(false);
        View.ConfirmMessageSpatial.Text = "Note: You can go to your phone <b>Settings</b> to turn Motion Tracking on or off.";
    }

    public void DontShowAgain()
    {
        OskelPlayerPrefs.PushNotificationConfirmation = true;
        OskelPlayerPrefs.SpatialNotificationConfirmation = true;
        Close();
    }

    public void Close()
    {
        // A second click would pop the panel that follows this one.
        if (complete)
            return;

        complete = true;
        View!.ClosePanelPopper.Pop();
    }
}
