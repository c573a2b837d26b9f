/*
 * Passes the panel's clicks on to the controller, after reporting each to the analytics. Layout
 * sets the fields, so they can't be used before it has run.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Services;

public partial class PermissionsRequestPV : PanelViewSelfController<PermissionsRequestPVC>
{
    internal SceneObject PushNotificationPrompts = null!;

    /// <summary>The question about motion tracking.</summary>
    internal SceneObject SpatialNotificationPrompts = null!;

    /// <summary>The room for that question and its note.</summary>
    internal SceneObject SpatialSection = null!;

    internal Label ConfirmMessagePush = null!;
    internal Label ConfirmMessageSpatial = null!;
    internal PanelPopper ClosePanelPopper = null!;

    public void RequestPushNotification()
    {
        ClientAnalyticsController.Instance.AcceptPushNotificationsPermissions();
        controller.RequestPushNotification();
    }

    /// <summary>
    /// A click handler can't await, so the request runs on by itself and the panel stays open.
    /// </summary>
    public void RequestSpatialAudio()
    {
        ClientAnalyticsController.Instance.AcceptStepTrackingPermissions();
        controller.RequestSpatialAudio().Forget();
    }

    /// <summary>
    /// Marks both questions as answered and closes the panel.
    /// </summary>
    public void DontShowPermissions()
    {
        ClientAnalyticsController.Instance.DontShowAgainStepTrackingPermissions();
        controller.DontShowAgain();
    }

    /// <summary>
    /// Leaves the stored answers alone, so an open question can be asked again.
    /// </summary>
    public void ClosePanel()
    {
        ClientAnalyticsController.Instance.ClosedWithCancelStepTrackingPermissions();
        controller.Close();
    }
}
